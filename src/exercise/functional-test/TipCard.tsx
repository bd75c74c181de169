import { StyleSheet, View } from 'react-native';

import type { FunctionalTestActivity } from '@/core/activities/activity';
import { dark_blue, yellow } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { Overline } from '@/design-system/typography/Overline';

/** What makes the test safe and its result comparable. */
export function TipCard({ activity }: { activity: FunctionalTestActivity }) {
  const { tip_title, tip_description } = activity.functional_test;
  return (
    <View style={styles.card}>
      <Overline color={dark_blue._70}>{tip_title}</Overline>
      <Body>{tip_description}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SpacingScale.md,
    marginBottom: SpacingScale.md2,
    padding: SpacingScale.md,
    borderRadius: 16,
    backgroundColor: yellow._10,
  },
});
