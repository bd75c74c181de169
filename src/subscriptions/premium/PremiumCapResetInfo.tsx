import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import counselling from '@/assets/images/subscriptions/counselling.svg';
import { go } from '@/core/navigation/go';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** Tells patients that advice from their physiotherapist is free now, and leads to the chat. */
export default function PremiumCapResetInfo() {
  const navigation = useNavigation();
  return (
    <StickyFooterLayout
      header={<WidePicture source={counselling} />}
      footer={
        <CTAButton
          translationKey="TRANSLATION.PREMIUM.CAP_RESET_INFO.CTA_GO_TO_MESSAGES"
          onPress={() => go(navigation, 'Messages')}
          style={styles.button}
        />
      }
    >
      <View style={styles.texts}>
        <H3 translate="TRANSLATION.PREMIUM.CAP_RESET_INFO.TITLE" />
        <Body translate="TRANSLATION.PREMIUM.CAP_RESET_INFO.BODY" />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  texts: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  button: { alignSelf: 'center' },
});
