import type { CurrentActivities } from '@/core/activities/activity';
import { push, type Navigation } from '@/core/navigation/go';
import { isUserSelfCare } from '@/core/user/rules';
import type { User } from '@/core/user/user';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { LockPicture } from '@/design-system/icons/LockPicture';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';

/** Whether the patient was offered self-care and has let the time for it pass. */
export const hasExpiredSelfCareActivationGracePeriod = (currentActivities: CurrentActivities | null): boolean =>
  currentActivities?.activities.find(activity => activity.type === 'self_care_activation')?.grace_period_expired ?? false;

/** In self-care the library is part of what patients pay for. */
export const isLibraryLocked = (user: User, currentActivities: CurrentActivities | null): boolean =>
  (isUserSelfCare(user) && user.patient_profile.stripe_subscription_status !== 'active') ||
  hasExpiredSelfCareActivationGracePeriod(currentActivities);

export const showLibraryLocked = (navigation: Navigation) =>
  push(navigation, 'GenericDialog', {
    component: () => (
      <>
        <TransparentStatusBar />
        <GenericDialog
          headerColor={blue._10}
          iconCenter={<LockPicture />}
          translateHeader="TRANSLATION.PROFILE.ME.ACTIVITY_LIBRARY.LOCKED_TITLE"
          translateMessage="TRANSLATION.PROFILE.ME.ACTIVITY_LIBRARY.LOCKED_TEXT"
          buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
        />
      </>
    ),
  });
