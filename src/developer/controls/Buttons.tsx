import { View } from 'react-native';

import { timeout } from '@/core/timeout';
import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { FloatingNavigationBarButton } from '@/design-system/buttons/FloatingNavigationBarButton';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { Control, Sample } from './Sample';

const nothing = () => undefined;
const aSecond = () => timeout(1000);
async function failAfterASecond() {
  await timeout(1000);
  throw new Error('A sample failure');
}

const types = ['primary', 'secondary', 'tertiary'] as const;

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

      {types.map(type => (
        <Control key={type} name={`CTAButton ${type}`}>
          <Sample state="idle">
            <CTAButton type={type} translationKey="TRANSLATION.NEXT" icon="arrow" onPress={nothing} />
          </Sample>
          <Sample state="busy">
            <CTAButton type={type} translationKey="TRANSLATION.NEXT" onPress={nothing} loading />
          </Sample>
          <Sample state="disabled">
            <CTAButton type={type} translationKey="TRANSLATION.NEXT" icon="arrow" onPress={nothing} disabled />
          </Sample>
        </Control>
      ))}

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

      <Control name="BackButton, CloseButton">
        <View style={{ flexDirection: 'row' }}>
          <BackButton onPress={nothing} />
          <CloseButton onPress={nothing} />
        </View>
      </Control>

      <Control name="FloatingNavigationBarButton">
        <View style={{ height: 76, backgroundColor: dark_blue._20 }}>
          <FloatingNavigationBarButton alignment="left" icon="close" onPress={nothing} />
          <FloatingNavigationBarButton alignment="right" icon="close" onPress={nothing} />
        </View>
      </Control>

      <Control name="ActivityIndicator">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: SpacingScale.lg }}>
          <ActivityIndicator size="small" />
          <ActivityIndicator size="medium" />
          <ActivityIndicator size="large" />
          <View style={{ padding: SpacingScale.sm, backgroundColor: dark_blue._70 }}>
            <ActivityIndicator variant="light" />
          </View>
        </View>
      </Control>
    </>
  );
}
