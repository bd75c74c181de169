import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';
import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupMember } from '../group';
import { CardButton } from '../parts/CardButton';
import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';
import { useIsSavingProfilePicture } from '../useProfilePicture';
import { card } from './feedStyles';

const events = AnalyticEvents.GROUPS;

/** Where a post begins. A press on the patient's own picture changes it. */
export function GroupsFeedActionsBox({ me }: { me?: GroupMember }) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const isOffline = useIsOffline();
  const isSavingPicture = useIsSavingProfilePicture();

  function openCreatePost(event: string, shouldOpenImagePicker: boolean) {
    if (isOffline) {
      push(navigation, 'Error', {
        translateHeader: 'TRANSLATION.OFFLINE.GENERIC_HEADER',
        translateMessage: 'TRANSLATION.OFFLINE.GENERIC_MESSAGE',
      });
    } else push(navigation, 'GroupsCreatePost', { shouldOpenImagePicker, analyticsScreenName: 'GroupsCreatePostModal' });
    analytics.track(event);
  }

  return (
    // Screen readers and keyboards skip the box, since its right button does the same.
    <KeyboardDismissingPressable
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={() => openCreatePost(events.GROUP_FEED_ACTION_BOX_PRESSED, false)}
      style={[card, styles.box]}
    >
      <View style={styles.top}>
        {me && (
          <KeyboardDismissingPressable
            aria-label={translate('TRANSLATION.GROUP_UPLOAD_PICTURE.HEADER')}
            hitSlop={SpacingScale.xsm}
            onPress={() => push(navigation, 'GroupUploadProfilePictureMenu')}
          >
            <GroupMemberAvatar member={me} uploading={isSavingPicture} />
          </KeyboardDismissingPressable>
        )}
        <H4 role="none" translate="TRANSLATION.GROUP_WRITE.BODY" color={dark_blue._70} style={styles.prompt} />
      </View>
      <View style={styles.buttons}>
        <CardButton
          icon="picture"
          translate="TRANSLATION.GROUP_WRITE.CTA_IMAGE"
          onPress={() => openCreatePost(events.GROUP_PHOTO_BUTTON_PRESSED, true)}
          style={styles.half}
        />
        <CardButton
          icon="write"
          translate="TRANSLATION.GROUP_WRITE.CTA"
          onPress={() => openCreatePost(events.GROUP_TEXT_BUTTON_PRESSED, false)}
          style={[styles.half, styles.right]}
        />
      </View>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  box: { padding: 0 },
  top: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2, padding: SpacingScale.md },
  prompt: { flex: 1 },
  buttons: { flexDirection: 'row' },
  half: { flex: 1 },
  right: { borderLeftWidth: 1 },
});
