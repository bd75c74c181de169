import { Image } from 'expo-image';
import { Animated, StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';

import { drawings } from '../parts/drawings';
import { reactionTypes, type GroupPost } from '../post';
import { GroupReactions } from './GroupReactions';
import { reactions } from './reactions';
import { useGlide } from './useGlide';
import { useOwnReaction } from './useOwnReaction';

const duration = 300;

interface GroupPostLikeCommentProps {
  post: GroupPost;
  /** Called by the comment button and by a press on what others have given and written. */
  openComments: () => void;
}

/** How the members like a post, how much they wrote to it, and the buttons to join in. */
export function GroupPostLikeComment({ post, openComments }: GroupPostLikeCommentProps) {
  const { own, choose } = useOwnReaction(post);
  const given = reactionTypes.filter(type => type === own || post.reactions.some(({ reactionType }) => reactionType === type));
  const isOpen = given.length > 0 || post.commentsCount > 0;
  const unfolded = useGlide(isOpen ? 1 : 0, duration, false);
  const opacity = useGlide(given.length > 0 ? 1 : 0, duration, false);

  return (
    <View style={styles.bar}>
      <Animated.View
        style={{
          maxHeight: unfolded.interpolate({ inputRange: [0, 1], outputRange: [0.01, 100] }),
          transform: [{ rotateX: unfolded.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '0deg'] }) }],
        }}
      >
        <KeyboardDismissingPressable aria-hidden={!isOpen} disabled={!isOpen} onPress={openComments} style={styles.summary}>
          <Animated.View style={[styles.given, { opacity }]}>
            {given.map((type, index) => (
              <Image
                key={type}
                source={reactions[type].picture}
                contentFit="contain"
                aria-hidden
                style={[styles.small, index > 0 && styles.next]}
              />
            ))}
            {given.length > 0 && <BodySmall style={styles.count}>{post.reactions.length || 1}</BodySmall>}
          </Animated.View>
          {post.commentsCount > 0 && (
            <BodySmall translate="TRANSLATION.GROUP_POST.NUMBER_OF_COMMENTS" translateParams={{ count: post.commentsCount }} />
          )}
        </KeyboardDismissingPressable>
      </Animated.View>
      <View style={styles.buttons}>
        <GroupReactions own={own} onChoose={choose} />
        <KeyboardDismissingPressable onPress={openComments} style={styles.comment}>
          <LineDrawing path={drawings.comment} color={Colors.tipColor} />
          <BodySmallBold translate="TRANSLATION.GROUP_POST.COMMENT" color={Colors.tipColor} />
        </KeyboardDismissingPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: SpacingScale.sm },
  summary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  given: { flexDirection: 'row', alignItems: 'center' },
  small: { width: 24, height: 24 },
  next: { marginLeft: -8 },
  count: { marginLeft: SpacingScale.md },
  buttons: { flexDirection: 'row', borderTopWidth: 1.5, borderColor: dark_blue._10 },
  comment: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 48 },
});
