import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';

/** Stands in place of the day's activities while they can't be loaded. Without `onRetry`, "Try again" starts the app anew. */
export const ActivitiesOffline = ({ onRetry }: { onRetry?: () => unknown }) => (
  <GenericOfflineMessage
    translateHeader="TRANSLATION.OFFLINE.ACTIVITIES.HEADER"
    translateMessage="TRANSLATION.OFFLINE.ACTIVITIES.MESSAGE"
    onRetry={onRetry}
  />
);
