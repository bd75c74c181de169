import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { go, push } from '@/core/navigation/go';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useDates } from '@/localisation/useDates';

/** Closes the account, after a question. It is hidden while the patient has a plan that has not been cancelled. */
export function CloseAccountButton() {
  const navigation = useNavigation();
  const { selfCareSubscription: plan } = useSelfCareContext();
  const { unixLocalizedDateFormatCompact } = useDates();
  if (plan?.status === 'active' && !plan.cancel_at_period_end) return null;

  const message = plan?.cancel_at_period_end
    ? ({
        translateMessage: 'TRANSLATION.PROFILE.ACCOUNT.TERMINATE_ACCOUNT_ACTIVE_SUBSCRIPTION_CONFIRM_BODY',
        translateMessageParams: { periodEndDate: unixLocalizedDateFormatCompact(plan.current_period_end) },
      } as const)
    : ({ translateMessage: 'TRANSLATION.PROFILE.ACCOUNT.TERMINATE_ACCOUNT_CONFIRM_BODY' } as const);

  const ask = () =>
    push(navigation, 'GenericDialog', {
      analyticsScreenName: AnalyticScreens.ACCOUNT.CLOSE_ACCOUNT_CONFIRMATION_MODAL,
      component: () => (
        <ConfirmationDialog
          translateHeader="TRANSLATION.PROFILE.ACCOUNT.TERMINATE_ACCOUNT_CONFIRM_HEADER"
          {...message}
          onConfirm={() => go(navigation, 'Settings', { screen: 'CloseAccount' })}
        />
      ),
    });

  return (
    <BaseButton
      testID="closeAccount"
      translate="TRANSLATION.PROFILE.ACCOUNT.TERMINATE_ACCOUNT"
      variant={TypographyType.OVERLINE2}
      uppercase
      onPress={ask}
      style={styles.button}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44 },
  label: { textDecorationLine: 'underline' },
});
