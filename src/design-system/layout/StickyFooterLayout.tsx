import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';
import { allEdges, SafeAreaView, type Edge } from './SafeAreaView';
import { fadeTo } from './fadeTo';

interface StickyFooterLayoutProps extends KeyboardAwareScrollViewProps {
  header?: ReactNode;
  /** Stays at the bottom; the content fades out under it and can always be scrolled clear of it. */
  footer?: ReactNode;
  /** Whether the header keeps clear of the display's edges as the content does. Else it does so by itself. */
  headerSafeArea?: boolean;
  edges?: readonly Edge[];
  includeContentMargin?: boolean;
  backgroundColor?: string;
}

const FADE = 55;

/** Browsers scroll a focused field into view. This keeps it from ending up under the footer. */
const clearOf = (height: number): object => ({ scrollPaddingBottom: height });

/** A scrolling page with its buttons at the bottom. */
export function StickyFooterLayout({
  children,
  header,
  footer,
  headerSafeArea = false,
  edges = allEdges,
  includeContentMargin = true,
  backgroundColor = Colors.white,
  bounces = false,
  style,
  contentContainerStyle,
  ...rest
}: StickyFooterLayoutProps) {
  const [measured, setMeasured] = useState(0);
  const footerHeight = footer ? measured : 0;
  const { bottom } = useSafeAreaInsets();
  const reached = edges.filter(edge => !(edge === 'top' && header && !headerSafeArea) && !(edge === 'bottom' && footer));

  return (
    <>
      <KeyboardAwareScrollView
        bounces={bounces}
        {...rest}
        style={[styles.fill, { backgroundColor }, clearOf(footerHeight), style]}
        contentContainerStyle={[styles.grow, contentContainerStyle]}
      >
        {!headerSafeArea && header}
        <SafeAreaView edges={reached} style={styles.grow}>
          {headerSafeArea && header}
          <View style={[styles.grow, includeContentMargin && styles.margin, { marginBottom: footerHeight }]}>{children}</View>
        </SafeAreaView>
      </KeyboardAwareScrollView>
      {footer && (
        <View
          style={[styles.footer, { paddingBottom: Math.max(SpacingScale.xl, bottom) }]}
          onLayout={event => setMeasured(event.nativeEvent.layout.height)}
        >
          <LinearGradient colors={fadeTo(backgroundColor)} style={styles.fade} />
          <View style={[styles.ground, { backgroundColor, height: Math.max(0, footerHeight - FADE) }]} />
          {footer}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  margin: { marginHorizontal: SpacingScale.md },
  footer: {
    position: 'absolute',
    bottom: 0,
    left: SpacingScale.lg,
    right: SpacingScale.lg,
    paddingTop: SpacingScale.xxxl,
    pointerEvents: 'box-none',
  },
  // Both reach the page's edges, so that nothing of the content shows beside the footer.
  fade: { position: 'absolute', top: 0, left: -SpacingScale.lg, right: -SpacingScale.lg, height: FADE, pointerEvents: 'none' },
  ground: { position: 'absolute', top: FADE, left: -SpacingScale.lg, right: -SpacingScale.lg, pointerEvents: 'none' },
});
