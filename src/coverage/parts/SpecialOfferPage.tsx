import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import celebration from '@/assets/images/coverage/celebration.svg';
import type { Insurer } from '@/core/insurance/insurers';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { CheckmarkBulletList } from '@/design-system/content/CheckmarkBulletList';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { H3 } from '@/design-system/typography/H3';
import { H4 } from '@/design-system/typography/H4';
import { Subtitle } from '@/design-system/typography/Subtitle';

import { InsurerSign } from './InsurerSign';

interface SpecialOfferPageProps {
  insurance: Insurer;
  freeTrialDays: number;
  onBack: () => void;
  /** Where the page has a way out beside the way back. */
  onClose?: () => void;
  onStart: () => void;
}

const bullets = [
  'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_BULLET_1',
  'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_BULLET_2',
  'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_BULLET_3',
  'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_BULLET_4',
] as const;

/** What a patient pays whose insurer does not cover the treatment: nothing at first, and then a price that is said at once. */
export function SpecialOfferPage({ insurance, freeTrialDays, onBack, onClose, onStart }: SpecialOfferPageProps) {
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavigationBar
        leftButton={{ icon: 'back', onPress: onBack, testID: 'backButton' }}
        rightButton={onClose && { icon: 'close', onPress: onClose, testID: 'closeButton' }}
      />
      <StickyFooterLayout
        edges={['bottom']}
        footer={
          <StandardButton
            translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_START_TRIAL"
            onPress={onStart}
            style={Shadows.button}
            testID="startTrial"
          />
        }
      >
        <View style={styles.content}>
          <Image source={celebration} aria-hidden style={styles.picture} />
          <InsurerSign insurerId={insurance.id} />
          <View>
            <H3
              aria-level={1}
              translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_SPECIAL_OFFER"
              translateParams={{ name: insurance.name }}
            />
            <H3
              aria-level={2}
              translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_X_DAY"
              translateParams={{ days: freeTrialDays }}
              color={blue._100}
            />
            <H3
              aria-level={2}
              translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_NO_CREDIT_CARD"
              color={Colors.secondary}
            />
          </View>
          <View style={styles.price}>
            <BodySmallBold translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_MONTH_THEREAFTER" color={dark_blue._90} />
          </View>
          <Subtitle translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_NO_SURPRISES" />
          <H4 aria-level={2} translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_BULLET_TITLE" style={styles.apart} />
          <CheckmarkBulletList bullets={bullets} />
        </View>
      </StickyFooterLayout>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.sm2, paddingHorizontal: SpacingScale.sm },
  picture: { width: 276, height: 162, alignSelf: 'center' },
  price: {
    alignSelf: 'flex-start',
    paddingVertical: SpacingScale.xsm,
    paddingHorizontal: SpacingScale.sm2,
    borderRadius: 16,
    backgroundColor: blue._20,
  },
  apart: { marginTop: SpacingScale.sm },
});
