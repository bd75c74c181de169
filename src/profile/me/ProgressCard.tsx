import { Children, isValidElement, useDeferredValue, useLayoutEffect, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { Skeleton, type SkeletonRow } from '@/design-system/content/Skeleton';
import { Card } from '@/design-system/layout/Card';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { Overline } from '@/design-system/typography/Overline';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import type { CardState } from './cardState';

interface ProgressCardProps extends Partial<CardState> {
  title: string;
  /** Of the title. */
  color?: string;
  subtitle?: string | null;
  /** Whether there is something to follow yet: it gives the subtitle more weight. */
  active?: boolean;
  /** The shape of what is still loading. */
  placeholder?: readonly SkeletonRow[];
  children?: ReactNode;
}

/** A card of My page. What it needs may still be loading, or may never have come. */
export function ProgressCard({
  title,
  color,
  subtitle,
  active = true,
  loading = false,
  onRetry,
  placeholder = [],
  children,
}: ProgressCardProps) {
  // Deferred, so that drawing the charts does not delay a press.
  const isWaiting = useDeferredValue(loading);
  useLayoutEffect(() => {
    if (loading !== isWaiting) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [loading, isWaiting]);

  function content() {
    if (onRetry) return <LoadFailed onRetry={onRetry} />;
    if (isWaiting) return <Skeleton rows={placeholder} />;
    return (
      <>
        {subtitle ? (
          <BaseText variant={active ? TypographyType.H5 : TypographyType.BODY} color={active ? undefined : Colors.secondary}>
            {subtitle}
          </BaseText>
        ) : null}
        {Children.toArray(children).some(isValidElement) && <View style={styles.content}>{children}</View>}
      </>
    );
  }

  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <View aria-hidden={loading && !onRetry} style={styles.column}>
        <Overline role="heading" aria-level={2} color={color}>
          {title}
        </Overline>
        {content()}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: SpacingScale.md },
  column: { gap: SpacingScale.sm },
  content: { gap: SpacingScale.sm, marginTop: SpacingScale.sm },
});
