import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

interface CancelPageProps {
  header?: ReactNode;
  picture: number;
  children: ReactNode;
  buttons: ReactNode;
}

/** A page of the cancellation: a picture and centred texts, with the buttons at their end. */
export function CancelPage({ header, picture, children, buttons }: CancelPageProps) {
  const height = Math.min(200, useWindowDimensions().height / 4); // so that small phones show that buttons follow
  return (
    <StickyFooterLayout header={header} headerSafeArea>
      <View style={styles.page}>
        <View style={styles.message}>
          <Image source={picture} contentFit="contain" aria-hidden style={[styles.picture, { height }]} />
          {children}
        </View>
        <View style={styles.buttons}>{buttons}</View>
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, flexGrow: 1, paddingTop: SpacingScale.md, paddingBottom: SpacingScale.xl },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.md },
  picture: { width: '100%' },
  buttons: { alignItems: 'center', gap: SpacingScale.lg, marginTop: SpacingScale.xl },
});
