import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { push } from '@/core/navigation/go';
import { FloatingNavigationBarButton } from '@/design-system/buttons/FloatingNavigationBarButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

interface OnboardingPageProps {
  /** Across the top, from edge to edge. */
  picture: ReactNode;
  children: ReactNode;
  /** What leads on. */
  footer?: ReactNode;
  testID: string;
}

/** A page without a header. Its close button lies over the picture, and does not scroll with it. */
export function OnboardingPage({ picture, children, footer, testID }: OnboardingPageProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View testID={testID} style={styles.page}>
      <FloatingNavigationBarButton
        alignment="right"
        icon="close"
        onPress={() => push(navigation, 'Logout')}
        style={[styles.close, { top: top + SpacingScale.md }]}
      />
      <StickyFooterLayout header={picture} headerSafeArea footer={footer}>
        <View style={styles.content}>{children}</View>
      </StickyFooterLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { zIndex: 1 },
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
});
