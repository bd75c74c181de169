import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useConversation, useIsChatOpening } from '@/care-team/queries';
import { useStoreEnabled } from '@/core/config/useStoreEnabled';
import { go } from '@/core/navigation/go';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { timeout } from '@/core/timeout';
import { useUser } from '@/core/user/useUser';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { Skeleton, shortTextLine, textLine } from '@/design-system/content/Skeleton';
import { Card } from '@/design-system/layout/Card';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { PaymentBottomSheet } from '@/payments/routes';

import { useAvailableJoints } from '../useAvailableJoints';
import { PtOnDemandCard } from './PtOnDemandCard';
import { StoreCard } from './StoreCard';
import { TreatmentCard } from './TreatmentCard';

/** For so many milliseconds the sheet says that the payment went well. */
const thanksLast = 2000;

/** Stands in the place of Today for patients without a treatment: what the service can do for them. */
export default function ExploreScreen() {
  const navigation = useNavigation();
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { readLatestUnreadMessage, getConversation } = useConversation();
  const isChatOpening = useIsChatOpening();
  const { first_name, preferred_name, patient_profile } = useUser();
  const storeEnabled = useStoreEnabled();
  const joints = useAvailableJoints();
  useRefetchOnFocus(joints);
  const [isBuying, setIsBuying] = useState(false);
  const hasCall = patient_profile.pt_on_demand_enabled || isChatOpening;

  async function onSheetClose(hasPaid: boolean) {
    if (hasPaid) {
      await timeout(thanksLast);
      // The call is paid for, even if the patient's record cannot be read now.
      const refreshed = refreshUser(api).catch((error: unknown) => escalateError(error, null));
      await Promise.all([refreshed, readLatestUnreadMessage(), getConversation()]);
      go(navigation, 'Messages');
    }
    setIsBuying(false);
  }

  function treatment() {
    if (joints.data) return <TreatmentCard availableJoints={joints.data} />;
    return (
      <Card style={styles.card}>
        {joints.isError ? (
          <LoadFailed onRetry={joints.refetch} />
        ) : (
          <Skeleton rows={[{ height: 160 }, textLine, shortTextLine, shortTextLine]} />
        )}
      </Card>
    );
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TransparentStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <H2
            role="heading"
            aria-level={1}
            translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.WELCOME.TITLE"
            translateParams={{ name: preferred_name || first_name }}
            style={styles.centred}
          />
          <Body translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.WELCOME.SUBTITLE" style={styles.centred} />
        </View>
        <PtOnDemandCard ptOnDemandEnabled={hasCall} onPress={() => (hasCall ? go(navigation, 'Messages') : setIsBuying(true))} />
        {treatment()}
        {storeEnabled && <StoreCard />}
      </ScrollView>
      {(!hasCall || isBuying) && (
        <PaymentBottomSheet
          open={isBuying}
          productToBuy="pt_on_demand"
          initialRouteName="PtOnDemandInfo"
          onSheetClose={success => void onSheetClose(success)}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, paddingBottom: SpacingScale.md },
  header: { gap: SpacingScale.sm, padding: SpacingScale.lg },
  centred: { textAlign: 'center' },
  card: { marginHorizontal: SpacingScale.md, marginBottom: SpacingScale.md, padding: SpacingScale.md },
});
