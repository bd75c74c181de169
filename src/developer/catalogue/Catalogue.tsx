import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';

import { StoryPage } from './StoryPage';
import { storyModules } from './storyModules';

/** Every story with its module, by the kinds in the order in which they first come. */
const entries = storyModules.flatMap(({ kind, stories, wrappers = [] }) =>
  Object.entries(stories).map(([name, story]) => ({ kind, name, story, wrappers })),
);
export type Entry = (typeof entries)[number];
const kinds = [...new Set(entries.map(({ kind }) => kind))];

/** All components by themselves, to look at and to try out. */
export default function Catalogue() {
  const [shown, setShown] = useState<Entry>();
  if (shown) return <StoryPage entry={shown} onClose={() => setShown(undefined)} />;
  return (
    <ScrollView testID="catalogue" style={styles.page} contentContainerStyle={styles.list}>
      {kinds.flatMap(kind => [
        <H3 key={kind} role="heading" style={styles.kind}>
          {kind}
        </H3>,
        ...entries
          .filter(entry => entry.kind === kind)
          .map(entry => (
            <TextButton key={`${kind}/${entry.name}`} uppercase={false} onPress={() => setShown(entry)} style={styles.story}>
              {entry.name}
            </TextButton>
          )),
      ])}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { ...readingColumn, padding: SpacingScale.md },
  kind: { marginTop: SpacingScale.md },
  story: { alignSelf: 'flex-start', paddingVertical: SpacingScale.sm2 },
});
