import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect } from 'react';

import type { TopScreens } from '@/core/navigation/routes';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

import { MenuSheet } from './MenuSheet';
import { pickImage, takePhoto } from './photoSources';
import { SheetButton } from './SheetButton';
import { usePhotoFailure } from './usePhotoFailure';

const size = { maxWidth: 1920, maxHeight: 1080, quality: 0.5 };

/** Where the picture of a post comes from. */
export default function PostPhotoActions({ route }: StaticScreenProps<TopScreens['PostPhotoActions']>) {
  const close = usePopOwnRoute();
  const tellFailure = usePhotoFailure();
  useEffect(() => analytics.track('GroupsActions', { label: 'post photo' }), []);

  async function attach(source: typeof takePhoto) {
    trace('groups', source === takePhoto ? 'take picture for post' : 'selecting post image from library');
    try {
      const photo = await source(size);
      if (photo) route.params.onSelectedImage(photo);
      else {
        trace('groups', 'image selection cancelled');
        analytics.track(AnalyticEvents.GROUPS.PHOTO_SELECTION_CANCELLED);
      }
      close();
    } catch (error) {
      tellFailure(error);
    }
  }

  return (
    <MenuSheet label="TRANSLATION.GROUP_UPLOAD_PICTURE.CTA" onClose={close}>
      <SheetButton atTop icon="camera" translate="TRANSLATION.GROUP_UPLOAD_PICTURE.SOURCE_CAMERA" onPress={() => attach(takePhoto)} />
      <SheetButton icon="picture" translate="TRANSLATION.GROUP_UPLOAD_PICTURE.SOURCE_LIBRARY" onPress={() => attach(pickImage)} />
    </MenuSheet>
  );
}
