import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import selfCare from '@/assets/images/guided/slide-self-care.svg';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import type { TranslationKey } from '@/localisation/textKeys';

import { PremiumBenefitsCard } from './PremiumBenefitsCard';

interface AboutPremiumProps {
  title: TranslationKey;
  body: TranslationKey;
  onPress: Action;
}

/** Describes self-care. */
export const AboutPremium = ({ title, body, onPress }: AboutPremiumProps) => (
  <StickyFooterLayout
    footer={
      <CTAButton
        translationKey="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CONTINUE_BUTTON"
        icon="arrow"
        onPress={onPress}
        style={styles.button}
      />
    }
  >
    <View style={styles.page}>
      <Image source={selfCare} contentFit="contain" aria-hidden style={styles.picture} />
      <H3 translate={title} style={styles.centred} />
      <Body translate={body} style={styles.centred} />
      <PremiumBenefitsCard />
    </View>
  </StickyFooterLayout>
);

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.md, paddingBottom: SpacingScale.md },
  picture: { alignSelf: 'center', width: 210, height: 158 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
