import { useNavigation, type StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View, type TextInput, type TextStyle } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { isBlank } from '@/core/links/universalLinks';
import { push } from '@/core/navigation/go';
import type { TopScreens } from '@/core/navigation/routes';
import { useClosing } from '@/core/navigation/useClosing';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { timeout } from '@/core/timeout';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { showToast } from '@/design-system/dialogs/toast';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { TagIcon } from '@/design-system/icons/TagIcon';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';
import type { Photo } from '@/platform/photos/types';

import { useFeedActions } from '../feed/useFeedActions';
import { drawings } from '../parts/drawings';
import { isComment, type GroupComment, type GroupPost } from '../post';
import { useGroup } from '../useGroup';
import { EditorButton } from './EditorButton';
import { MentionSuggestions } from './MentionSuggestions';
import { SelectedImage } from './SelectedImage';
import { useMentions } from './useMentions';

const events = AnalyticEvents.GROUPS;
/** Milliseconds until this screen has closed, and the feed can show the message. */
const closing = 500;

/** Where patients write to their group, and change what they have written. It all stays until the server has it. */
export default function GroupsCreatePostScreen({ route }: StaticScreenProps<TopScreens['GroupsCreatePost']>) {
  const { post, presentation = false, variant = '', shouldOpenImagePicker = false } = route.params;
  const navigation = useNavigation();
  const translate = useTranslate();
  const { escalateError } = useApi();
  const { createPost, editPost, hidePresentationPrompt } = useFeedActions();
  const { data: group } = useGroup();
  const close = usePopOwnRoute();
  const form = post ? `post ${post.id}` : `new ${presentation ? 'presentation' : 'post'} in group ${group?.groupId}`;
  const [text, setText, forgetText] = useKeptState(form, post?.text ?? '');
  /** Null: the patient has removed the picture. */
  const [photo, setPhoto, forgetPhoto] = useKeptState<Photo | null | undefined>(`picture of ${form}`, undefined);
  const stored = photo === undefined && post && !isComment(post) ? post.attachments : [];
  const { whileSending, isSending } = useStaysWhileSending();
  const [hasFailed, setHasFailed, forgetFailure] = useKeptState(`failure of ${form}`, false);
  const input = useRef<TextInput>(null);
  const { setScrollRef, ScrollTargetView, scrollTo } = useScrollTracker();
  const members = group?.members ?? [];
  const mentions = useMentions({ text, onChangeText: setText, members, input });
  const canPost = !isBlank(text) || Boolean(photo);
  // An edit that the patient gives up is forgotten. One that could not be saved is kept for another try.
  useClosing(() => post && !isSending && !hasFailed && forget());

  function changePhoto(next: Photo | null) {
    analytics.track(next ? events.PHOTO_ATTACHED : events.PHOTO_SELECTION_REMOVED);
    setPhoto(next);
  }
  const askForPhoto = () => push(navigation, 'PostPhotoActions', { onSelectedImage: changePhoto });
  const begin = useEffectEvent(() => shouldOpenImagePicker && askForPhoto());
  useEffect(() => void begin(), []);

  async function create() {
    if (presentation) analytics.track(events.PRESENTATION_CREATED, { variant });
    analytics.track(events.POST_CREATED, { label: 'organic', subtype: photo ? (text ? 'text_photo' : 'photo') : 'text' });
    await createPost({ form, text: text || undefined, photos: photo ? [photo] : undefined });
    if (presentation) void hidePresentationPrompt();
  }

  function change(edited: GroupPost | GroupComment) {
    analytics.track(isComment(edited) ? events.COMMENT_EDITED : events.POST_EDITED, { label: edited.postType });
    return editPost(edited.id, text, photo ? [photo] : stored);
  }

  function forget() {
    forgetText();
    forgetPhoto();
    forgetFailure();
  }

  async function submit() {
    if (!canPost) return;
    try {
      await whileSending(() => (post ? change(post) : create()));
    } catch (error) {
      setHasFailed(true);
      return escalateError(error);
    }
    forget();
    close();
    if (!post) return undefined;
    await timeout(closing);
    return showToast({ type: 'success', text2: translate('TRANSLATION.GROUP_EDIT_POSTS.BODY') });
  }

  const pictures = photo ? [photo.uri] : stored.map(({ urls }) => urls.original);
  return (
    <SafeAreaView style={styles.page}>
      <TransparentStatusBar />
      <View style={styles.header}>
        <CloseButton onPress={close} />
        <BaseButton
          translate="TRANSLATION.GROUP_WRITE.CTA_CONFIRM"
          variant={TypographyType.OVERLINE1}
          uppercase
          inactive={!canPost}
          onPress={submit}
          style={styles.confirm}
          textStyle={styles.ready}
          disableTextStyle={styles.notReady}
        />
      </View>
      <KeyboardAvoidingView>
        <ScrollView ref={setScrollRef} keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
          <ScrollTargetView id="input" style={styles.writing}>
            <H2
              aria-level={1}
              translate={
                post
                  ? 'TRANSLATION.GROUP_EDIT_POSTS.UPDATE_POST'
                  : presentation
                    ? 'TRANSLATION.GROUP_EDIT_POSTS.CREATE_PRESENTATION'
                    : 'TRANSLATION.GROUP_EDIT_POSTS.CREATE_POST'
              }
            />
            <BaseTextInput
              {...mentions.field}
              testID="inputField"
              multiline
              scrollEnabled={false}
              editable={!isSending}
              onFocus={() => text || scrollTo('input')} // not within a text: it would move away from the finger
              textAlignVertical="top"
              translatePlaceholder="TRANSLATION.GROUP_NOINTEREST.FREE_TEXT_INPUT_PLACEHOLDER"
              inputStyle={styles.words}
            />
          </ScrollTargetView>
          {pictures.map(uri => (
            <SelectedImage key={uri} uri={uri} disabled={isSending} onRemove={() => changePhoto(null)} />
          ))}
          <View>
            {members.length > 0 && (
              <EditorButton
                translate="TRANSLATION.GROUP_MENTION.TAG_GROUP_MEMBER"
                icon={<TagIcon size={20} color={blue._100} />}
                disabled={isSending}
                onPress={() => push(navigation, 'GroupsMembersTag', { members, postStatus: text, setText })}
              />
            )}
            {!(post && isComment(post)) && (
              <EditorButton
                translate="TRANSLATION.GROUP_UPLOAD_PICTURE.CTA"
                icon={<LineDrawing path={drawings.picture} size={20} color={blue._100} />}
                disabled={isSending}
                onPress={() => {
                  analytics.track(events.POST_PHOTO_BUTTON_PRESSED);
                  askForPhoto();
                }}
              />
            )}
          </View>
        </ScrollView>
        <MentionSuggestions {...mentions.suggestions} />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: { ...readingColumn, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  confirm: { minHeight: 44, paddingHorizontal: SpacingScale.md },
  ready: { color: blue._100 },
  notReady: { color: Colors.secondary },
  content: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.md },
  writing: { gap: SpacingScale.md },
  words: { minHeight: 140, lineHeight: 24 } satisfies TextStyle,
});
