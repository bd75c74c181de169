import { useEffect } from 'react';

import analytics from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { timeout } from '@/core/timeout';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

import { useSaveProfilePicture } from '../useProfilePicture';
import { MenuSheet } from './MenuSheet';
import { pickImage, takePhoto } from './photoSources';
import { SheetButton } from './SheetButton';
import { usePhotoFailure } from './usePhotoFailure';

const size = { maxWidth: 400, maxHeight: 400, frontCamera: true };
/** Milliseconds until the sheet has closed: on iPhones the picture library would close with it. */
const leaving = 500;

/** Where the patient's own picture comes from. It is uploaded while they go on. */
export default function GroupUploadProfilePictureMenu() {
  const close = usePopOwnRoute();
  const savePicture = useSaveProfilePicture();
  const tellFailure = usePhotoFailure();
  useEffect(() => analytics.track('Select profile source'), []);

  async function save(source: typeof takePhoto) {
    trace('groups-profile', source === takePhoto ? 'take profile image' : 'selecting profile image from library');
    try {
      const photo = await source(size);
      if (photo) savePicture(photo);
    } catch (error) {
      close();
      tellFailure(error);
    }
  }
  async function choose() {
    close();
    await timeout(leaving);
    await save(pickImage);
  }

  return (
    <MenuSheet label="TRANSLATION.GROUP_UPLOAD_PICTURE.HEADER" onClose={close}>
      <SheetButton atTop icon="camera" translate="TRANSLATION.GROUP_UPLOAD_PICTURE.SOURCE_CAMERA" onPress={() => save(takePhoto)} />
      <SheetButton icon="picture" translate="TRANSLATION.GROUP_UPLOAD_PICTURE.SOURCE_LIBRARY" onPress={choose} />
    </MenuSheet>
  );
}
