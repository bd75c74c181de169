import { ActivityIndicator } from './ActivityIndicator';

/** The spinner on whatever lies behind it. */
export function ActivityIndicatorTransparent({ size }: { size?: 'small' | 'medium' | 'large' }) {
  return <ActivityIndicator size={size} />;
}
