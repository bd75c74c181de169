import { useNow } from '@/core/device/useNow';
import { useAppConfig } from '@/core/root/contexts';
import { getSubscriptionExpiryDate, isDateExpired } from '@/core/subscriptions/dates';
import { GenericDialog, type GenericDialogProps } from '@/design-system/dialogs/GenericDialog';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { teal } from '@/design-system/tokens/colors';

interface ReactivateSubscriptionModalProps extends GenericDialogProps {
  /** The end of what is paid: a day, or an instant as ISO text. */
  subscriptionExpiryDate: string;
  onPressYes: () => unknown;
}

/** Asks whether a cancelled plan is to go on, and says from when it costs again. */
export function ReactivateSubscriptionModal({ subscriptionExpiryDate, onPressYes, ...dialog }: ReactivateSubscriptionModalProps) {
  const { market } = useAppConfig();
  const isExpired = isDateExpired(subscriptionExpiryDate, useNow());
  return (
    <GenericDialog
      headerColor={teal._10}
      iconCenter={<CheckmarkBadge />}
      translateHeader="TRANSLATION.REACTIVATE_SUB.TITLE"
      translateMessage={isExpired ? 'TRANSLATION.REACTIVATE_SUB.BODY_EXPIRED' : 'TRANSLATION.REACTIVATE_SUB.BODY'}
      translateMessageParams={{ date: getSubscriptionExpiryDate(subscriptionExpiryDate, market) }}
      buttons={[
        { translateLabel: 'TRANSLATION.REACTIVATE_SUB.NO' },
        { translateLabel: 'TRANSLATION.REACTIVATE_SUB.REACTIVATE', onPress: onPressYes },
      ]}
      {...dialog}
    />
  );
}
