import { GenericDialog, type GenericDialogProps } from '@/design-system/dialogs/GenericDialog';
import { SuccessIcon } from '@/design-system/icons/SuccessIcon';
import { green } from '@/design-system/tokens/colors';

/** Says that something has worked. */
export const SuccessModal = (props: GenericDialogProps) => (
  <GenericDialog
    buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
    headerColor={green._20}
    iconCenter={<SuccessIcon width={40} height={40} />}
    {...props}
  />
);
