import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormattedText } from '@/design-system/content/FormattedText';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';
import type { TranslationKey } from '@/localisation/textKeys';

interface GetStartedContentContainerProps {
  illustration?: ReactNode;
  title?: TranslationKey;
  text?: TranslationKey;
  testID?: string;
}

export const GetStartedContentContainer = ({ illustration, title, text, testID }: GetStartedContentContainerProps) => (
  <View testID={testID} style={styles.card}>
    {illustration && <View style={styles.illustration}>{illustration}</View>}
    {title && <H5 role="heading" aria-level={2} translate={title} />}
    {text && <FormattedText translate={text} />}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.md,
    marginHorizontal: SpacingScale.md,
    padding: SpacingScale.lg,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  illustration: { alignItems: 'center' },
});
