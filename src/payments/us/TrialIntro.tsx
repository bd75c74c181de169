import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import treatedPatients from '@/assets/images/payments/treated-patients.svg';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { OfferBadge } from '@/design-system/payments/OfferBadge';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H2 } from '@/design-system/typography/H2';

import { SocialProof } from './parts/SocialProof';
import { TrialIntroHeader } from './parts/TrialIntroHeader';

const bodies = {
  /** The patient has none. */
  NO_HEALTH_PLAN: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.BODY.NO_HEALTH_PLAN',
  /** It covers others, but not this patient. */
  INCORRECT_GROUPER: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.BODY.INCORRECT_GROUPER',
  NOT_SUPPORTED: 'TRANSLATION.COVERAGE_ACTIVITY.TRIAL.BODY.NOT_SUPPORTED',
} as const;

export interface TrialIntroProps {
  /** Why no health plan pays. */
  healthPlan: { state: keyof typeof bodies; name?: string };
  onContinue: () => void;
}

/** Offers a free trial to a patient whose insurance does not pay. A whole screen with its own header, which leads back. */
export default function TrialIntro({ healthPlan: { state, name = '' }, onContinue }: TrialIntroProps) {
  const { goBack } = useNavigation();
  useEffect(() => analytics.track(AnalyticEvents.TRIAL.TRIAL_OFFERED, { label: 'FreeTrial' }), []);

  return (
    <View testID="trialIntroScreen" style={styles.page}>
      <TrialIntroHeader onClose={goBack} />
      <StickyFooterLayout
        edges={['left', 'right', 'bottom']}
        header={<WidePicture source={treatedPatients} />}
        footer={<StandardButton translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.CTA" onPress={onContinue} />}
      >
        <View style={styles.content}>
          <OfferBadge translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.HEADER" />
          <H2 aria-level={1} translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.TITLE" style={styles.centred} />
          <BodyBold translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.SUBTITLE" style={styles.centred} />
          <Body testID={state} translate={bodies[state]} translateParams={{ healthPlan: name }} style={styles.centred} />
          <View style={styles.proof}>
            <SocialProof />
          </View>
        </View>
      </StickyFooterLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, gap: SpacingScale.md, paddingTop: SpacingScale.lg },
  centred: { textAlign: 'center' },
  proof: { marginTop: SpacingScale.md },
});
