import { ScrollView, StyleSheet, View } from 'react-native';

import { timeout } from '@/core/timeout';
import { Center } from '@/developer/catalogue/fixtures/Center';
import { log } from '@/developer/catalogue/log';
import { choice, onOff, oneOf, text, withKnobs, type StoryModule } from '@/developer/catalogue/story';
import { showAlert } from '@/platform/alert';

import { SelectButton } from '../choices/SelectButton';
import { Glyph } from '../icons/Glyph';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { H3 } from '../typography/H3';
import { H4 } from '../typography/H4';
import { H5 } from '../typography/H5';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { CTAButton } from './CTAButton';
import { FloatingNavigationBarButton } from './FloatingNavigationBarButton';
import { StandardButton } from './StandardButton';
import { TextButton } from './TextButton';

const nothing = () => undefined;
const picture = <Glyph name="heart" size={16} color={Colors.white} />;
const types = ['primary', 'secondary', 'tertiary'] as const;

async function pressSlowly() {
  await timeout(1000);
  log('I feel pressed.');
}

const cells = [
  { title: 'enabled' },
  { title: 'enabled + loading', loading: true },
  { title: 'disabled + loading', disabled: true, loading: true },
  { title: 'disabled', disabled: true, pressDuration: 2000 },
];

async function press(duration?: number) {
  log('pressed');
  if (duration) await timeout(duration);
  showAlert('I feel pressed.');
}

const Combinations = () => (
  <ScrollView horizontal contentContainerStyle={styles.columns}>
    {[undefined, 'arrow' as const].flatMap(icon =>
      types.map(type => (
        <View key={`${icon} ${type}`} style={styles.column}>
          <H3>{type}</H3>
          <H4>{`Icon: ${icon ?? ''}`}</H4>
          {cells.map(({ title, pressDuration, ...state }) => (
            <View key={title}>
              <H5>{title}</H5>
              <CTAButton {...state} type={type} icon={icon} translationKey="TRANSLATION.OK" onPress={() => press(pressDuration)} />
            </View>
          ))}
        </View>
      )),
    )}
  </ScrollView>
);

export const buttonStories: StoryModule = {
  kind: 'Buttons',
  wrappers: [Center],
  stories: {
    BackButton: withKnobs({ disabled: onOff('Disabled') }, props => <BackButton {...props} onPress={nothing} />),
    CloseButton: () => <CloseButton />,
    CTAButton: withKnobs(
      {
        disabled: onOff('Disabled'),
        type: oneOf('type', ...types),
        icon: choice('icon', { None: undefined, Arrow: 'arrow', BankID: 'bankId', Check: 'check', Timer: 'timer' } as const),
      },
      props => <CTAButton {...props} translationKey="TRANSLATION.OK" onPress={pressSlowly} />,
    ),
    'CTAButton Combinations': Combinations,
    FloatingNavigationBarButton: withKnobs(
      { alignment: choice('Allignment', { alignment_left: 'left', alignment_right: 'right' } as const) },
      props => (
        <View style={styles.bar}>
          <FloatingNavigationBarButton {...props} icon="close" onPress={nothing} />
        </View>
      ),
    ),
    SelectButton: withKnobs(
      { dirty: onOff('Dirty'), multiline: onOff('Multiline'), disabled: onOff('Disabled'), selected: onOff('Selected') },
      props => (
        <SelectButton {...props} translate={props.multiline ? '' : 'TRANSLATION.OK'} onPress={nothing}>
          This is a longer text that takes up several lines
        </SelectButton>
      ),
    ),
    StandardButton: withKnobs(
      {
        disabled: onOff('Disabled'),
        inactive: onOff('Inactive'),
        loading: onOff('Loading'),
        left: onOff('Left icon'),
        right: onOff('Right icon'),
        label: text('Label', 'Hello World!'),
      },
      ({ left, right, label, ...props }) => (
        <StandardButton {...props} leftIcon={left && picture} rightIcon={right && picture} onPress={() => showAlert('Button pressed!')}>
          {label}
        </StandardButton>
      ),
    ),
    TextButton: () => <TextButton translate="TRANSLATION.OK" onPress={nothing} />,
  },
};

const styles = StyleSheet.create({
  columns: { gap: SpacingScale.md, padding: SpacingScale.md },
  column: { gap: SpacingScale.sm2 },
  bar: { alignSelf: 'stretch', flexGrow: 1 },
});
