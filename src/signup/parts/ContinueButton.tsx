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
export function ContinueButton({ translationKey, isComplete, loading, onPress }: ContinueButtonProps) {
  function pressGreyed() {
    Keyboard.dismiss(); // messages wait until the patient has left the field
    void onPress();
  }
  // Not `disabled` while the button works: a disabled area would call the button in it disabled as well.
  return (
    <Pressable role="presentation" focusable={false} onPress={isComplete ? undefined : pressGreyed}>
      <CTAButton translationKey={translationKey} icon="arrow" disabled={!isComplete} loading={loading} onPress={onPress} />
    </Pressable>
  );
}
