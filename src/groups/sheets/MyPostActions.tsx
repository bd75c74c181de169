import { useNavigation, type StaticScreenProps } from '@react-navigation/native';

import { push } from '@/core/navigation/go';
import type { TopScreens } from '@/core/navigation/routes';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { immediate } from '@/core/timeout';
import { showToast } from '@/design-system/dialogs/toast';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { useTranslate } from '@/localisation/useTranslate';

import { useFeedActions } from '../feed/useFeedActions';
import { isComment } from '../post';
import { MenuSheet } from './MenuSheet';
import { SheetButton } from './SheetButton';
import { useConfirmation } from './useConfirmation';

const events = AnalyticEvents.GROUPS;

/** What the patient can do with their own post or comment. */
export default function MyPostActions({ route }: StaticScreenProps<TopScreens['MyPostActions']>) {
  const { post, onDelete } = route.params;
  const navigation = useNavigation();
  const translate = useTranslate();
  const { escalateError } = useApi();
  const { deletePost } = useFeedActions();
  const close = usePopOwnRoute();
  const ask = useConfirmation(close);

  async function edit() {
    close();
    await immediate();
    push(navigation, 'GroupsCreatePost', { post, analyticsScreenName: 'GroupsEditPost' });
  }

  async function remove() {
    analytics.track(isComment(post) ? events.DELETE_COMMENT_CONFIRMED : events.DELETE_POST_CONFIRMED, { label: post.postType });
    onDelete?.();
    try {
      await deletePost(post.id);
      showToast({ type: 'success', text2: translate('TRANSLATION.GROUP_DELETE_POSTS.BODY') });
    } catch (error) {
      escalateError(error);
    }
  }
  const askToDelete = () =>
    ask({
      analyticsScreenName: 'DeleteModal',
      label: isComment(post) ? 'delete_comment' : 'delete_post',
      header: 'TRANSLATION.GROUP_DELETE_POSTS.PROMPT',
      confirm: 'TRANSLATION.GROUP_DELETE_POSTS.DELETE',
      onConfirm: remove,
    });

  return (
    <MenuSheet label="TRANSLATION.GROUP_EDIT_POSTS.UPDATE_POST" onClose={close}>
      <SheetButton atTop icon="write" translate="TRANSLATION.GROUP_EDIT_POSTS.EDIT" onPress={edit} />
      <SheetButton dangerous icon="bin" translate="TRANSLATION.GROUP_DELETE_POSTS.DELETE" onPress={askToDelete} />
    </MenuSheet>
  );
}
