import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { push } from '@/core/navigation/go';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupComment, GroupPost } from '../post';

interface PostMenuButtonProps {
  post: GroupPost | GroupComment;
  onDelete?: () => void;
}

/** Opens what can be done with a post or comment: change or delete one's own, report another's. */
export function PostMenuButton({ post, onDelete }: PostMenuButtonProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable
      aria-label={translate(post.myPost ? 'TRANSLATION.GROUP_EDIT_POSTS.EDIT' : 'TRANSLATION.GROUP_FLAG_POSTS.FLAG')}
      onPress={() => (post.myPost ? push(navigation, 'MyPostActions', { post, onDelete }) : push(navigation, 'NotMyPostActions', { post }))}
      style={styles.button}
    >
      <Glyph name="ellipsis" solid />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({ button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
