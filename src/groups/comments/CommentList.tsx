import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useInPortions } from '@/core/useInPortions';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { HoldableScroll } from '@/platform/heldScroll';

import type { GroupComment } from '../post';
import { GroupPostComment } from './GroupPostComment';

interface CommentListProps {
  comments: readonly GroupComment[];
  /** The comment to scroll to. It may not have been loaded yet. */
  commentId: number | undefined;
  onShown: () => void;
  /** The post, and what stands in place of its comments. */
  children: ReactNode;
}

/** How many comments are drawn at once: more than a phone shows below a post. */
const screenful = 6;

/** A post and its comments. There are few of them, so a plain scroll view will do: it keeps their order for screen readers. */
export function CommentList({ comments: received, commentId, onShown, children }: CommentListProps) {
  const comments = useInPortions(received, screenful);
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const wanted = useRef<View>(null);
  const isFocused = useIsFocused(); // browsers cannot scroll a hidden screen
  const isThere = comments.some(({ id }) => id === commentId);

  const show = useEffectEvent(() => {
    if (content.current) wanted.current?.measureLayout(content.current, (_x, y) => page.current?.scrollTo({ y, animated: true }));
    onShown();
  });
  useEffect(() => {
    if (isThere && isFocused) show();
  }, [isThere, isFocused, commentId]);

  return (
    <HoldableScroll>
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" style={styles.page}>
        <View ref={content} style={styles.content}>
          {children}
          {comments.map(comment => (
            <View key={comment.id} ref={comment.id === commentId ? wanted : undefined}>
              <GroupPostComment comment={comment} />
            </View>
          ))}
        </View>
      </ScrollView>
    </HoldableScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...readingColumn, paddingBottom: SpacingScale.lg },
});
