import { useNavigation } from '@react-navigation/native';

import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { immediate } from '@/core/timeout';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';
import type { TranslationKey } from '@/localisation/textKeys';

interface Question {
  analyticsScreenName: string;
  /** For the analytics: what would be done, and to what. */
  label?: string;
  header: TranslationKey;
  confirm: TranslationKey;
  onConfirm: () => unknown;
}

/** Closes a sheet, and asks whether the patient is sure of what they have chosen in it. */
export function useConfirmation(closeSheet: () => void) {
  const navigation = useNavigation();

  return async ({ analyticsScreenName, label, header, confirm, onConfirm }: Question) => {
    const analyticsParams = label ? { label } : undefined;
    closeSheet();
    await immediate(); // until the sheet has gone
    push(navigation, 'GenericDialog', {
      analyticsScreenName,
      analyticsParams,
      component: () => (
        <ConfirmationDialog
          translateHeader={header}
          onDenyLabel="TRANSLATION.CANCEL"
          onDeny={() => analytics.track(AnalyticEvents.GENERAL.DIALOG_CANCELLED, analyticsParams)}
          onConfirmLabel={confirm}
          onConfirm={onConfirm}
          shouldPopOnConfirm
        />
      ),
    });
  };
}
