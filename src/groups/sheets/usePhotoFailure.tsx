import { useNavigation } from '@react-navigation/native';

import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';
import { openSettings } from '@/design-system/links/linking';

import { ImagePickerError } from '../errors';

/** Tells why no picture came, and leads those who have not let the app use the camera to the settings. */
export function usePhotoFailure() {
  const navigation = useNavigation();
  const { escalateError } = useApi();

  return (error: unknown) => {
    if (!(error instanceof ImagePickerError) || error.code !== 'permission') return escalateError(error);
    return push(navigation, 'GenericDialog', {
      component: () => (
        <ConfirmationDialog
          translateHeader="TRANSLATION.GROUP_UPLOAD_PICTURE_ERROR.HEADER"
          translateMessage="TRANSLATION.GROUP_UPLOAD_PICTURE_ERROR.BODY"
          buttonsStyle={{ flexDirection: 'column' }}
          onDenyLabel="TRANSLATION.CANCEL"
          onConfirmLabel="TRANSLATION.GROUP_UPLOAD_PICTURE_ERROR.OPEN_SETTINGS"
          onConfirm={() => openSettings().catch(escalateError)}
          shouldPopOnConfirm
        />
      ),
    });
  };
}
