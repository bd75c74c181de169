import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { held, useHeld, type Held } from '@/platform/held';

import type { Entry } from './Catalogue';
import { NavigatorScreen } from './fixtures/NavigatorScreen';
import { KnobControl } from './KnobControl';
import { told } from './log';

type Values = Readonly<Record<string, unknown>>;

/** One story with its panels below it. */
export function StoryPage({ entry, onClose }: { entry: Entry; onClose: () => void }) {
  const { kind, name, story, wrappers } = entry;
  const { knobs, Story } = 'knobs' in story ? story : { knobs: {}, Story: story };
  const controls = Object.entries(knobs);
  const [values] = useState(() => held<Values>(Object.fromEntries(controls.map(([field, { start }]) => [field, start]))));
  const [panel, setPanel] = useState<'Knobs' | 'Log'>();
  const tab = (title: 'Knobs' | 'Log') => (
    <TextButton color={title === panel ? dark_blue._80 : blue._100} onPress={() => setPanel(title === panel ? undefined : title)}>
      {title}
    </TextButton>
  );

  return (
    <View style={styles.page}>
      <View testID="story" style={styles.stage}>
        <NavigatorScreen>
          {wrappers.reduceRight<ReactNode>(
            (inner, Wrapper) => (
              <Wrapper>{inner}</Wrapper>
            ),
            <Shown Story={Story} values={values} />,
          )}
        </NavigatorScreen>
      </View>
      <View style={styles.bar}>
        <TextButton onPress={onClose}>Stories</TextButton>
        <Caption numberOfLines={1} style={styles.name}>{`${kind} / ${name}`}</Caption>
        {controls.length > 0 && tab('Knobs')}
        {tab('Log')}
      </View>
      {panel && (
        <ScrollView style={styles.panel} contentContainerStyle={styles.controls}>
          {panel === 'Log' ? (
            <Log />
          ) : (
            controls.map(([field, knob]) => (
              <KnobControl
                key={field}
                knob={knob}
                value={values.get()[field]}
                onChange={value => values.set({ ...values.get(), [field]: value })}
              />
            ))
          )}
        </ScrollView>
      )}
    </View>
  );
}

/** It alone follows the knobs. */
const Shown = ({ Story, values }: { Story: React.ComponentType; values: Held<Values> }) => <Story {...useHeld(values)} />;

const Log = () => useHeld(told).map((line, index) => <Caption key={index}>{line}</Caption>);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  stage: { flex: 1, overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.md,
    minHeight: 48,
    paddingHorizontal: SpacingScale.md,
    borderTopWidth: 1,
    borderColor: dark_blue._30,
  },
  name: { flex: 1 },
  panel: { flexGrow: 0, maxHeight: 260, backgroundColor: dark_blue._5 },
  controls: { gap: SpacingScale.sm, padding: SpacingScale.md },
});
