import { useNavigation, type StaticScreenProps } from '@react-navigation/native';

import { push } from '@/core/navigation/go';
import type { TopScreens } from '@/core/navigation/routes';
import { useApi } from '@/core/server/useApi';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { green } from '@/design-system/tokens/colors';

import { useFeedActions } from '../feed/useFeedActions';
import { isComment } from '../post';
import { MenuSheet } from './MenuSheet';
import { SheetButton } from './SheetButton';
import { useConfirmation } from './useConfirmation';

/** What the patient can do about another member's post or comment. */
export default function NotMyPostActions({ route }: StaticScreenProps<TopScreens['NotMyPostActions']>) {
  const { post } = route.params;
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const { reportPost } = useFeedActions();
  const close = usePopOwnRoute();
  const ask = useConfirmation(close);
  const label = isComment(post) ? 'report_comment' : 'report_post';
  const thanks = isComment(post)
    ? ({ translateHeader: 'TRANSLATION.GROUP_FLAG_COMMENT.TITLE', translateMessage: 'TRANSLATION.GROUP_FLAG_COMMENT.BODY' } as const)
    : ({ translateHeader: 'TRANSLATION.GROUP_FLAG_POSTS.TITLE', translateMessage: 'TRANSLATION.GROUP_FLAG_POSTS.BODY' } as const);

  async function report() {
    try {
      await reportPost(post.id, isComment(post));
    } catch (error) {
      return escalateError(error);
    }
    return push(navigation, 'GenericDialog', {
      analyticsScreenName: 'ReportConfirmation',
      analyticsParams: { label },
      component: () => (
        <GenericDialog
          {...thanks}
          headerColor={green._10}
          iconCenter={<CheckmarkBadge />}
          buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
        />
      ),
    });
  }
  const askToReport = () =>
    ask({
      analyticsScreenName: 'ReportModal',
      label,
      header: 'TRANSLATION.GROUP_FLAG_POSTS.PROMPT',
      confirm: 'TRANSLATION.GROUP_FLAG_POSTS.FLAG',
      onConfirm: report,
    });

  return (
    <MenuSheet label="TRANSLATION.GROUP_FLAG_POSTS.FLAG" onClose={close}>
      <SheetButton atTop icon="flag" translate="TRANSLATION.GROUP_FLAG_POSTS.FLAG" onPress={askToReport} />
    </MenuSheet>
  );
}
