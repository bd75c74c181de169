import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { verifyUSHealthPlan, type Insurer } from '@/core/insurance/insurers';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';
import { TextButton } from '@/design-system/buttons/TextButton';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';
import type { OnboardingNavigation } from '@/onboarding/routes';

import { InsurerList } from '../parts/InsurerList';
import { useInsurers } from '../parts/useInsurers';
import { InsuranceBottomSheet } from './InsuranceBottomSheet';
import { noHealthPlan, useSelectPrimaryInsurance } from './useSelectPrimaryInsurance';

/** Asks a new patient in the US who insures them, which decides what the treatment costs. */
export default function PrimaryInsuranceScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const { id, patient_profile } = useUser();
  const zipCode = patient_profile.zip_code ?? undefined;
  const selectPrimaryInsurance = useSelectPrimaryInsurance();
  const recommended = useInsurers(zipCode);
  const all = useInsurers();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [search, setSearch] = useState('');
  const { whileSending, isSending } = useStaysWhileSending();

  useEffect(() => {
    if (recommended.error) escalateError(recommended.error);
  }, [recommended.error, escalateError]);

  async function verifyAndGoOn(insurance: Insurer) {
    const verdict = await verifyUSHealthPlan({ api, patientId: id, payerId: insurance.id });
    const { supported, eligible_for_free_trial, free_trial_days: freeTrialDays } = verdict;
    if (supported) navigation.push('SupportedFlow', { insurance });
    else if (!insurance.medicare && eligible_for_free_trial && freeTrialDays > 0)
      navigation.push('ConfirmUnsupported', { insurance, freeTrialDays });
    else await selectPrimaryInsurance(insurance.id, false, true); // without a trial the plan waits, as for members of Medicare
  }

  async function choose(choice: Insurer | typeof noHealthPlan) {
    setIsSheetOpen(false);
    try {
      await whileSending(() => (choice === noHealthPlan ? selectPrimaryInsurance(choice, false, false) : verifyAndGoOn(choice)));
    } catch (error) {
      if (choice !== noHealthPlan) analytics.track(AnalyticEvents.COVERAGE.VERIFY_PAYER_ERROR, { payerId: choice.id, zipCode });
      escalateError(error);
    }
  }

  return (
    <View testID="primaryInsurance" style={styles.page}>
      <View aria-hidden={isSheetOpen} style={styles.fill}>
        <LoadingView loading={recommended.isPending || isSending}>
          <SafeAreaView edges={['top', 'bottom']} style={styles.fill}>
            <NavigationBar rightButton={{ icon: 'close', onPress: () => push(navigation, 'Logout'), testID: 'closeButton' }} />
            <InsurerList
              insurers={recommended.data ?? []}
              header={
                <View style={styles.header}>
                  <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_TITLE" style={styles.centred} />
                  {Boolean(recommended.data?.length) && (
                    <Overline translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_MOST_POPULAR" color={Colors.secondary} />
                  )}
                </View>
              }
              onPress={choose}
            />
            <View style={styles.others}>
              <SelectButton
                translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_SEE_ALL"
                multiline
                onPress={() => setIsSheetOpen(true)}
                style={styles.all}
                testID="seeAllInsurers"
              />
              <TextButton
                translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_NO_INSURANCE"
                onPress={() => choose(noHealthPlan)}
                style={styles.none}
                textStyle={styles.centred}
              />
            </View>
          </SafeAreaView>
        </LoadingView>
      </View>
      {isSheetOpen && (
        <InsuranceBottomSheet
          insurers={all}
          search={search}
          onSearch={setSearch}
          onItemPress={choose}
          onSheetClose={() => setIsSheetOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  header: { ...readingColumn, gap: SpacingScale.lg },
  others: { ...readingColumn, gap: SpacingScale.lg, padding: SpacingScale.md, paddingBottom: SpacingScale.lg },
  centred: { textAlign: 'center' },
  all: { width: '100%', maxWidth: 500 },
  none: { alignSelf: 'center' },
});
