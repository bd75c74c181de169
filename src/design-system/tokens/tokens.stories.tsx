import { ScrollView, StyleSheet, View } from 'react-native';

import { Center } from '@/developer/catalogue/fixtures/Center';
import type { StoryModule } from '@/developer/catalogue/story';

import { BodySmall } from '../typography/BodySmall';
import { Overline } from '../typography/Overline';
import { Colors, Hues } from './colors';
import { SpacingScale } from './spacing';

const Swatches = ({ colors }: { colors: Readonly<Record<string, string>> }) =>
  Object.entries(colors).map(([name, backgroundColor]) => (
    <View key={name} style={[styles.swatch, { backgroundColor }]}>
      <BodySmall style={styles.name}>{name}</BodySmall>
    </View>
  ));

export const styleStories: StoryModule = {
  kind: 'Styles',
  wrappers: [Center],
  stories: {
    Hues: () => (
      <ScrollView style={styles.list}>
        {Object.entries(Hues).map(([name, steps]) => (
          <View key={name}>
            <Overline>{name}</Overline>
            <Swatches colors={steps} />
          </View>
        ))}
      </ScrollView>
    ),
    Colors: () => (
      <ScrollView style={styles.list}>
        <Swatches colors={Colors} />
      </ScrollView>
    ),
  },
};

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch' },
  swatch: { padding: SpacingScale.sm2 },
  name: { alignSelf: 'flex-start', paddingHorizontal: SpacingScale.sm, borderRadius: 4, backgroundColor: Colors.white },
});
