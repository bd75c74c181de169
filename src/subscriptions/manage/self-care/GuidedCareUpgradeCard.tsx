import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import counselling from '@/assets/images/subscriptions/counselling.svg';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Card } from '@/design-system/layout/Card';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

/** Offers a subscriber the plan with the physiotherapist in the chat. */
export const GuidedCareUpgradeCard = ({ onPress }: { onPress: () => void }) => (
  <Card shouldHaveShadows={false} style={styles.card}>
    <Image source={counselling} contentFit="cover" aria-hidden style={styles.picture} />
    <H5 translate="TRANSLATION.GUIDED_CARE.CARD.TITLE" />
    <Body translate="TRANSLATION.GUIDED_CARE.CARD.BODY" />
    <CTAButton translationKey="TRANSLATION.GUIDED_CARE.CARD.CTA_UPGRADE" onPress={onPress} style={styles.button} />
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md },
  picture: { width: '100%', aspectRatio: 312 / 175, borderRadius: 8 },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm },
});
