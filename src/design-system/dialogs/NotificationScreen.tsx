import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { CTAButton } from '../buttons/CTAButton';
import type { Action } from '../buttons/usePressGuard';
import { VerticalSpace } from '../layout/VerticalSpace';
import { useScreenPadding } from '../layout/useScreenPadding';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { Gradients } from '../tokens/gradients';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { Body } from '../typography/Body';
import { H2 } from '../typography/H2';

interface NotificationScreenProps {
  headerImage?: ReactNode;
  headerTranslation: TranslationKey;
  bodyTranslation: TranslationKey;
  ctaTranslation: TranslationKey;
  dismissTranslation?: TranslationKey;
  showCTAButton?: boolean;
  showDismiss?: boolean;
  onCTAButton?: Action;
  onDismiss?: Action;
}

/** One message that takes the whole screen, with what to do about it at the bottom. */
export function NotificationScreen({
  headerImage,
  headerTranslation,
  bodyTranslation,
  ctaTranslation,
  dismissTranslation,
  showCTAButton = false,
  showDismiss = false,
  onCTAButton,
  onDismiss,
}: NotificationScreenProps) {
  const padding = useScreenPadding();

  return (
    <View style={[styles.page, padding]}>
      <ScrollView alwaysBounceVertical={false} style={styles.scroll}>
        <View style={styles.above} />
        {headerImage}
        <VerticalSpace size={SpacingScale.xl} />
        <View style={styles.words}>
          <H2 aria-level={1} translate={headerTranslation} />
          <Body translate={bodyTranslation} color={dark_blue._70} />
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <LinearGradient colors={Gradients.whiteGradient} style={styles.fade} />
        {showCTAButton && <CTAButton translationKey={ctaTranslation} icon="check" onPress={onCTAButton} style={styles.main} />}
        {showDismiss && dismissTranslation && <CTAButton type="tertiary" translationKey={dismissTranslation} onPress={onDismiss} />}
      </View>
    </View>
  );
}

const fade = 40;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  scroll: { overflow: 'visible' },
  // Shows when the page is pulled down past its top.
  above: { position: 'absolute', bottom: '100%', width: '100%', height: '100%', backgroundColor: blue._10 },
  words: { ...readingColumn, gap: SpacingScale.md, paddingHorizontal: '8%', paddingBottom: fade },
  buttons: { alignItems: 'center', backgroundColor: Colors.white },
  fade: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: fade, pointerEvents: 'none' },
  main: { marginBottom: SpacingScale.md },
});
