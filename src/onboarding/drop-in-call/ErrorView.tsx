import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import callLater from '@/assets/images/onboarding/call-later.svg';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

/** The call cannot come now. The patient books one instead. */
export const ErrorView = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.page}>
    <StickyFooterLayout
      backgroundColor={Colors.whiteTemp}
      footer={<CTAButton translationKey="TRANSLATION.DROPIN.ERROR.CTA" onPress={onPress} />}
    >
      <View style={styles.content}>
        <Image source={callLater} aria-hidden style={styles.picture} />
        <H2 aria-level={1} translate="TRANSLATION.DROPIN.ERROR.HEADER" style={styles.text} />
        <Body translate="TRANSLATION.DROPIN.ERROR.BODY" style={styles.text} />
      </View>
    </StickyFooterLayout>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...readingColumn, alignItems: 'center', gap: SpacingScale.md, paddingTop: 80, paddingBottom: SpacingScale.lg },
  picture: { width: 240, height: 180 },
  text: { textAlign: 'center' },
});
