import { timeout } from '@/core/timeout';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';

import { Control, Sample } from './Sample';

const nothing = () => undefined;
const aSecond = () => timeout(1000);
async function failAfterASecond() {
  await timeout(1000);
  throw new Error('A sample failure');
}

export function Buttons() {
  return (
    <>
      <Control name="StandardButton">
        <Sample state="idle">
          <StandardButton translate="TRANSLATION.SAVE" onPress={nothing} />
        </Sample>
        <Sample state="busy for a second once pressed">
          <StandardButton translate="TRANSLATION.SEND" onPress={aSecond} testID="slowButton" />
        </Sample>
        <Sample state="busy for a second once pressed, then fails">
          <StandardButton translate="TRANSLATION.TRY_AGAIN" onPress={failAfterASecond} testID="failingButton" />
        </Sample>
        <Sample state="busy">
          <StandardButton translate="TRANSLATION.SAVE" onPress={nothing} loading />
        </Sample>
        <Sample state="disabled">
          <StandardButton translate="TRANSLATION.SAVE" onPress={nothing} disabled />
        </Sample>
        <Sample state="inactive">
          <StandardButton translate="TRANSLATION.SAVE" onPress={nothing} inactive />
        </Sample>
      </Control>

      <Control name="CTAButton icons">
        {(['bankId', 'check', 'timer', 'signOut'] as const).map(icon => (
          <Sample key={icon} state={icon}>
            <CTAButton translationKey="TRANSLATION.START" icon={icon} onPress={nothing} />
          </Sample>
        ))}
      </Control>

      <Control name="TextButton">
        <Sample state="idle">
          <TextButton translate="TRANSLATION.CANCEL" onPress={nothing} />
        </Sample>
        <Sample state="dangerous">
          <TextButton translate="TRANSLATION.PROFILE.ACCOUNT.TERMINATE_ACCOUNT" onPress={nothing} dangerous />
        </Sample>
        <Sample state="disabled">
          <TextButton translate="TRANSLATION.CANCEL" onPress={nothing} disabled />
        </Sample>
      </Control>
    </>
  );
}
