import { useIsMutating, useMutation } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { showToast } from '@/design-system/dialogs/toast';
import { useTranslate } from '@/localisation/useTranslate';
import type { Photo } from '@/platform/photos/types';

import { feedKey, groupKey } from './keys';
import { uploadProfilePicture } from './requests';

const events = AnalyticEvents.GROUPS;
const mutationKey = ['profilePicture'];

/** Uploads the patient's picture. It shows success or failure itself, since the sheet may be closed by then. */
export function useSaveProfilePicture() {
  const { api, escalateError } = useApi();
  const translate = useTranslate();
  const { id } = useUser();

  const { mutate } = useMutation({
    mutationKey,
    scope: { id: 'profile picture' }, // one after the other, so that the last picture stands
    mutationFn: (photo: Photo) => {
      trace('groups-profile', 'saving profile image', 'debug', { fileSize: photo.fileSize });
      return uploadProfilePicture(api, photo);
    },
    onSuccess(_answer, _photo, _held, { client }) {
      analytics.track(events.PROFILE_UPLOADED);
      trace('groups-profile', 'profile image uploaded');
      showToast({
        type: 'success',
        text2: translate('TRANSLATION.GROUP_UPLOAD_PICTURE_PREVIEW.UPLOAD_CONFIRMATION'),
        atTop: true, // the sheet stays open after the camera
      });
      void client.invalidateQueries({ queryKey: groupKey(id) });
      void client.invalidateQueries({ queryKey: feedKey(id) });
    },
    onError(error) {
      trace('groups-profile', 'saving profile image failed');
      analytics.track(events.PROFILE_UPLOAD_FAILED, { reason: error.name });
      escalateError(error);
    },
  });
  return mutate;
}

export const useIsSavingProfilePicture = () => useIsMutating({ mutationKey }) > 0;
