import { View, StyleSheet } from 'react-native';

import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import type { TranslationKey } from '@/localisation/textKeys';

interface EquipmentInfoProps {
  header: TranslationKey;
  text: TranslationKey;
  picture: number;
  onClose: () => void;
}

/** Says what to have at hand for the exercises to come. */
export const EquipmentInfo = ({ header, text, picture, onClose }: EquipmentInfoProps) => (
  <StickyFooterLayout
    edges={['top', 'bottom']}
    includeContentMargin={false}
    footer={<CTAButton translationKey="TRANSLATION.OK" testID="ok" onPress={onClose} style={styles.button} />}
  >
    <WidePicture source={picture} />
    <View style={styles.content}>
      <H2 role="heading" aria-level={1} translate={header} />
      <Body translate={text} />
    </View>
  </StickyFooterLayout>
);

const styles = StyleSheet.create({
  content: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.lg },
  button: { alignSelf: 'center' },
});
