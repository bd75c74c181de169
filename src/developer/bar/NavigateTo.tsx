import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';

import { openScreen } from './openScreen';
import { routeNames } from './routeNames';

const examples = [
  { contactInformation: { email: 'anna.ek@example.com', phone_number: '012345678' } },
  { screen: 'Onboarding', params: { screen: 'PrimaryInsurance' } },
].map(params => JSON.stringify(params));
const plain = { autoCapitalize: 'none', autoCorrect: false } as const;

/** Opens a screen by its name. */
export function NavigateTo() {
  const container = useContext(NavigationContainerRefContext);
  const [screen, setScreen] = useState('');
  const [params, setParams] = useState<string>();
  const follow = (onChange: () => void) => container?.addListener('state', onChange) ?? (() => {});
  const names = useSyncExternalStore(follow, () => routeNames(container?.getRootState()).join());
  const current = useSyncExternalStore(follow, () => container?.getCurrentRoute()?.name);

  function open() {
    try {
      if (container) openScreen(container, screen, JSON.parse(params ?? '{}') as object);
    } catch (error) {
      console.error(error);
    }
  }

  return (
    <>
      <View style={styles.names}>
        {names.split(',').map(name => (
          <TextButton key={name} uppercase={false} color={name === current ? blue._100 : blue._50} onPress={() => setScreen(name)}>
            {name}
          </TextButton>
        ))}
      </View>
      <BaseTextInput {...plain} placeholder="Screen" value={screen} onChangeText={setScreen} />
      <View>
        <BaseText style={styles.example}>Example params:</BaseText>
        {examples.map(example => (
          <BaseText key={example} selectable style={styles.example}>
            {example}
          </BaseText>
        ))}
      </View>
      <BaseTextInput {...plain} placeholder="Params" value={params} onChangeText={setParams} />
      <StandardButton onPress={open}>Navigate to</StandardButton>
    </>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  example: { fontSize: 6, lineHeight: SpacingScale.sm },
});
