import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';

import { useAttestationContext } from './attestationContext';

/** Sends the attestation once everything that the state asks for is ticked. */
export function CompleteButton({ ready }: { ready: boolean }) {
  const { loading, completeAttestation } = useAttestationContext();
  return (
    <StandardButton
      translate="TRANSLATION.ATTESTATION.COMPLETE"
      disabled={!ready || loading}
      loading={loading}
      rightIcon={<Glyph name="check" size={16} solid color={Colors.white} />}
      onPress={() => completeAttestation()}
    />
  );
}
