import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';

/** The spinner on whatever lies behind it. */
export function ActivityIndicatorTransparent({ size }: { size?: 'small' | 'medium' | 'large' }) {
  return <ActivityIndicator size={size} />;
}
