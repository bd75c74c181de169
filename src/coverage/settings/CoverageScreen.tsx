import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { goToFirstTab } from '@/core/navigation/firstHomeTab';
import { push } from '@/core/navigation/go';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { useUser } from '@/core/user/useUser';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { Card } from '@/design-system/layout/Card';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { BillingAlert } from './BillingAlert';
import { InsuranceCard } from './InsuranceCard';
import { useCoverage } from './useCoverage';

/** What the service knows of a US patient's insurance, and whether it pays. */
export default function CoverageScreen() {
  const navigation = useNavigation();
  const user = useUser();
  const close = usePopOwnRoute();
  const coverage = useCoverage();
  const { paddingBottom } = useScreenPadding();
  useRefetchOnFocus(coverage);
  const { data, isPending, isError } = coverage;

  const giveUp = useEffectEvent(() =>
    push(navigation, 'Error', {
      translateHeader: 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER',
      translateMessage: 'TRANSLATION.ERROR_MESSAGES.DEFAULT',
      onClose: close,
    }),
  );
  useEffect(() => {
    if (isError) giveUp();
  }, [isError]);

  return (
    <SafeAreaView edges={['left', 'right']} testID="coverageScreen" style={styles.page}>
      <LoadingView loading={isPending} message="TRANSLATION.LOADING.SHORTER_DELAY">
        {data && !isError && (
          <KeyboardAwareScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
            <Card shouldHaveShadows={false} style={styles.card}>
              <H3 aria-level={2} translate="TRANSLATION.PROFILE.COVERAGE.BILLING.HEADER" />
              <BillingAlert isEligible={data.eligible} hasCopay={data.copay_consent} onNavigate={() => goToFirstTab(navigation, user)} />
            </Card>
            <Card shouldHaveShadows={false} style={styles.card}>
              <H3 aria-level={2} translate="TRANSLATION.PROFILE.COVERAGE.INFO.HEADER" />
              <InsuranceCard
                title="TRANSLATION.PROFILE.COVERAGE.INFO.PRIMARY"
                noInsuranceText="TRANSLATION.PROFILE.COVERAGE.INFO.NO_PRIMARY"
                insurance={data.insurance}
              />
              <InsuranceCard
                title="TRANSLATION.PROFILE.COVERAGE.INFO.SECONDARY"
                noInsuranceText="TRANSLATION.PROFILE.COVERAGE.INFO.NO_SECONDARY"
                insurance={data.insurance?.secondary_payer}
              />
              <TextButton
                translate="TRANSLATION.PROFILE.COVERAGE.INFO.CHANGE_HEALTH_PLAN"
                variant={TypographyType.OVERLINE1}
                onPress={() => push(navigation, 'Coverage', { screen: 'CoverageIntro', params: {} })}
                style={styles.change}
              />
            </Card>
          </KeyboardAwareScrollView>
        )}
      </LoadingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.md },
  card: { gap: SpacingScale.md, padding: SpacingScale.md },
  change: { alignSelf: 'flex-end' },
});
