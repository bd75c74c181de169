import { StyleSheet, View } from 'react-native';

import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H2 } from '@/design-system/typography/H2';

import { PhysioInfo } from '../parts/PhysioInfo';

const topics = [
  'TRANSLATION.ONBOARDING.REVIEW.BODY1',
  'TRANSLATION.ONBOARDING.REVIEW.BODY2',
  'TRANSLATION.ONBOARDING.REVIEW.BODY3',
] as const;

interface ReviewViewProps {
  assignedTherapist?: ActiveTherapist;
  onNext: () => void;
}

/** Says that the physiotherapist is reading the answers and will call soon, and what they will talk about. */
export const ReviewView = ({ assignedTherapist, onNext }: ReviewViewProps) => (
  <View style={styles.page}>
    <StickyFooterLayout
      backgroundColor={Colors.whiteTemp}
      header={<PhysioInfo assignedTherapist={assignedTherapist} reachesTop />}
      footer={<CTAButton translationKey="TRANSLATION.ONBOARDING.REVIEW.CTA" onPress={onNext} style={styles.next} />}
    >
      <View style={styles.content}>
        <H2
          aria-level={2}
          translate="TRANSLATION.DROPIN.REVIEW.HEADER"
          translateParams={{ firstName: assignedTherapist?.first_name ?? '' }}
        />
        <BodyBold translate="TRANSLATION.ONBOARDING.REVIEW.BODY" />
        <View role="list" style={styles.topics}>
          {topics.map(topic => (
            <View key={topic} role="listitem" style={styles.topic}>
              <Body aria-hidden color={dark_blue._70}>
                •
              </Body>
              <Body translate={topic} color={dark_blue._70} style={styles.words} />
            </View>
          ))}
        </View>
      </View>
    </StickyFooterLayout>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  topics: { gap: SpacingScale.sm },
  topic: { flexDirection: 'row', gap: SpacingScale.sm },
  words: { flex: 1 },
  next: { paddingHorizontal: SpacingScale.lg },
});
