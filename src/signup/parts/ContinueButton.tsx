import { Keyboard, Pressable } from 'react-native';

import { CTAButton } from '@/design-system/buttons/CTAButton';
import type { TranslationKey } from '@/localisation/textKeys';

interface ContinueButtonProps {
  translationKey: TranslationKey;
  isComplete: boolean;
  loading?: boolean;
  onPress: () => Promise<void>;
}

/** Greyed until the form is complete. A tap on the greyed button counts too: it shows what is missing. */
export const ContinueButton = ({ translationKey, isComplete, loading, onPress }: ContinueButtonProps) => (
  <Pressable
    role="presentation"
    focusable={false}
    disabled={isComplete}
    onPress={() => {
      Keyboard.dismiss(); // messages wait until the patient has left the field
      void onPress();
    }}
  >
    <CTAButton translationKey={translationKey} icon="arrow" disabled={!isComplete} loading={loading} onPress={onPress} />
  </Pressable>
);
