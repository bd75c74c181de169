import { View, type ViewProps } from 'react-native';

/** A screen reader says what stands in it as soon as that comes or changes. */
export const LiveMessage = (props: ViewProps) => <View role="alert" aria-live="polite" {...props} />;
