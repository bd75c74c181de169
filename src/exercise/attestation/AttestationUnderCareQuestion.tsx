import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { SelectButton } from '@/design-system/choices/SelectButton';
import { CardPage } from '@/design-system/layout/CardPage';
import { H4 } from '@/design-system/typography/H4';

import { useAttestationContext, type AttestationStack } from './attestationContext';

/** The patient sees the choice before it takes effect. */
const takesEffectAfter = 400;

/** Does somebody else treat the same symptoms? */
export function AttestationUnderCareQuestion({ navigation }: NativeStackScreenProps<AttestationStack, 'UnderCareQuestion'>) {
  const { activityConfiguration, loading, setHasProvider, completeAttestation } = useAttestationContext();
  const [choice, setChoice] = useState<'yes' | 'no'>();
  const busy = choice !== undefined || loading;

  const carryOut = useEffectEvent(async (chosen: 'yes' | 'no') => {
    const hasProvider = chosen === 'yes';
    setHasProvider(hasProvider);
    if (hasProvider) navigation.navigate('ProviderInfo');
    else if (activityConfiguration.needsReferral) navigation.navigate('ConsentWithoutProvider');
    else await completeAttestation(hasProvider);
    setChoice(undefined);
  });
  useEffect(() => {
    if (!choice) return;
    const timer = setTimeout(() => void carryOut(choice), takesEffectAfter);
    return () => clearTimeout(timer);
  }, [choice]);

  return (
    <CardPage>
      <H4 aria-level={2} translate={activityConfiguration.layout.question.body} />
      <View role="radiogroup" style={{ gap: 12 }}>
        <SelectButton
          role="radio"
          translate="TRANSLATION.ATTESTATION.UNDER_CARE_QUESTION.YES"
          selected={choice === 'yes'}
          disabled={busy}
          onPress={() => setChoice('yes')}
        />
        <SelectButton
          role="radio"
          translate="TRANSLATION.ATTESTATION.UNDER_CARE_QUESTION.NO"
          selected={choice === 'no'}
          disabled={busy}
          onPress={() => setChoice('no')}
        />
      </View>
    </CardPage>
  );
}
