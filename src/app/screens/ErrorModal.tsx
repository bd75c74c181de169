import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { RootRoutes } from '@/core/navigation/routes';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { red } from '@/design-system/tokens/colors';

/** Tells that something went wrong, in its own words or the caller's. */
export default function ErrorModal({ route }: NativeStackScreenProps<RootRoutes, 'Error'>) {
  const { actions = [], onPressOk, onClose, analyticsParams: _analyticsParams, header, message, ...dialog } = route.params;
  return (
    <GenericDialog
      headerColor={red._10}
      iconCenter={<ExclamationIcon />}
      onModalHide={onClose}
      buttons={[
        { translateLabel: 'TRANSLATION.OK', onPress: onPressOk },
        ...actions.map(({ translateLabel, onPress }) => ({ translateLabel, onPress: () => onPress() })),
      ]}
      {...dialog}
      {...(header !== undefined && { header, translateHeader: undefined })}
      {...(message !== undefined && { message, translateMessage: undefined })}
    />
  );
}
