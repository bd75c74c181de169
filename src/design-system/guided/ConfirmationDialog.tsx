import type { TranslationKey } from '@/localisation/textKeys';

import { GenericDialog, type GenericDialogProps } from '../dialogs/GenericDialog';
import { ExclamationIcon } from '../icons/ExclamationIcon';
import { red } from '../tokens/colors';

interface ConfirmationDialogProps extends Omit<GenericDialogProps, 'buttons'> {
  onConfirm?: () => unknown;
  onDeny?: () => unknown;
  onConfirmLabel?: TranslationKey;
  onDenyLabel?: TranslationKey;
  /** Closes the dialog after a yes, too; otherwise `onConfirm` leads on. */
  shouldPopOnConfirm?: boolean;
}

/** Asks before something is lost or changed for good. */
export function ConfirmationDialog({
  onConfirm,
  onDeny,
  onConfirmLabel = 'TRANSLATION.YES',
  onDenyLabel = 'TRANSLATION.NO',
  shouldPopOnConfirm = false,
  ...dialog
}: ConfirmationDialogProps) {
  return (
    <GenericDialog
      testID="confirmationModal"
      headerColor={red._10}
      iconCenter={<ExclamationIcon />}
      {...dialog}
      buttons={[
        { translateLabel: onDenyLabel, onPress: onDeny },
        { translateLabel: onConfirmLabel, onPress: onConfirm, shouldPop: shouldPopOnConfirm },
      ]}
    />
  );
}
