import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import ratingByPatients from '@/assets/images/payments/rating-patients.svg';
import ratingByStars from '@/assets/images/payments/rating-stars.svg';
import { CheckmarkBulletList } from '@/design-system/content/CheckmarkBulletList';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H3 } from '@/design-system/typography/H3';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';

import { Endorsements } from './Endorsements';

const ratings = {
  user: { label: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.USER_RATING', picture: ratingByPatients },
  google: { label: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.GOOGLE_RATING', picture: ratingByStars },
} as const;

function AppRating({ type, rating }: { type: keyof typeof ratings; rating: string }) {
  const { label, picture } = ratings[type];
  return (
    <View style={styles.rating}>
      <BaseText variant={TypographyType.H2}>{rating}</BaseText>
      <BodySmall translate={label} style={styles.centred} />
      <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
    </View>
  );
}

interface SocialProofProps {
  heading?: TranslationKey;
}

/** What others say of the treatment, and what it holds. Stands within the side margins of a page. */
export const SocialProof = ({ heading = 'TRANSLATION.COVERAGE_ACTIVITY.DISCLAIMER.JOIN_TREATED_PATIENTS' }: SocialProofProps) => (
  <View style={styles.block}>
    <H3 translate={heading} style={styles.centred} />
    <View style={styles.ratings}>
      <AppRating type="user" rating="96%" />
      <AppRating type="google" rating="4.8" />
    </View>
    <Endorsements />
    <CheckmarkBulletList
      overline={{ translate: 'TRANSLATION.COVERAGE_ACTIVITY.DISCLAIMER.USP_TITLE' }}
      bullets={[
        'TRANSLATION.COVERAGE_ACTIVITY.DISCLAIMER.USP_TRIAL.0',
        'TRANSLATION.COVERAGE_ACTIVITY.DISCLAIMER.USP_TRIAL.1',
        'TRANSLATION.COVERAGE_ACTIVITY.DISCLAIMER.USP_TRIAL.2',
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: SpacingScale.lg },
  centred: { textAlign: 'center' },
  ratings: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: SpacingScale.md },
  rating: { alignItems: 'center', gap: SpacingScale.xsm },
  picture: { width: 112, height: 34 },
});
