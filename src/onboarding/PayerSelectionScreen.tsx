import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { patientOnboardingSetPayer } from '@/core/onboarding/requests';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import type { Payer } from '@/core/user/user';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { H2 } from '@/design-system/typography/H2';

import { toWelcome, type OnboardingNavigation } from './onboardingStack';
import { FormPage } from './parts/FormPage';
import { fetchPayers, sortPayersByCategory } from './payers';

export const WENDREL_PAYER_NAME = 'NHS Wendrel';

const triesAgainAfter = 5000;

/** Asks who has invited the patient, and therefore pays. Patients who already have one of these payers are not asked. */
export default function PayerSelectionScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { market, locale } = useAppConfig();
  const [ownPayer] = useState(useUser().payer?.id); // as it was before the choice
  const [chosen, setChosen] = useState<Payer>();
  const { whileSending, isSending } = useStaysWhileSending();

  const payers = useQuery({
    queryKey: ['payers'],
    queryFn: () => fetchPayers(api),
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
    refetchInterval: ({ state }) => (state.status === 'error' ? triesAgainAfter : false),
  });
  const isSkipped = payers.data && (payers.data.length === 0 || payers.data.some(({ id }) => id === ownPayer));

  useEffect(() => {
    if (isSkipped) navigation.reset(toWelcome);
  }, [isSkipped, navigation]);

  if (payers.isError) return <LoadFailed onRetry={payers.refetch} />;
  if (!payers.data || isSkipped) return <ActivityIndicator size="large" style={styles.waiting} />;

  async function choose(payer: Payer) {
    if (isSending) return;
    setChosen(payer);
    try {
      await whileSending(async () => {
        await patientOnboardingSetPayer(api, market, locale, payer.id);
        await refreshUser(api);
      });
      analytics.track(AnalyticEvents.ONBOARDING.PAYER_SELECTED, { ...payer });
      if (payer.name === WENDREL_PAYER_NAME) navigation.push('NHSScreen');
      else navigation.reset(toWelcome);
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <FormPage testID="payerSelection">
      <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.PAYER_SELECTION.HEADER" style={styles.heading} />
      {sortPayersByCategory(payers.data).map((payer, index) => (
        <SelectButton
          key={payer.id}
          selected={payer === chosen}
          dirty={chosen !== undefined}
          multiline
          onPress={() => choose(payer)}
          style={styles.payer}
          testID={`payer-${index}`}
        >
          {payer.name}
        </SelectButton>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  heading: { textAlign: 'center' },
  payer: { width: '100%' },
});
