import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import promotionCode from '@/assets/images/subscriptions/promotion-code.svg';
import { usePromoCode } from '@/core/subscriptions/usePromoCode';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import type { PremiumStack } from './premiumStack';

/** Takes a promotion code, a referral code or a gift card. */
export function KvPremiumPromoCodeScreen({ navigation }: NativeStackScreenProps<PremiumStack, 'KvPremiumPromoCode'>) {
  const errorId = useId();
  const { isValid, loading, setPromoCode, errorMessage, submit } = usePromoCode();
  const translate = useTranslate();

  async function redeem() {
    if (await submit()) navigation.goBack();
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.page}>
      <NavigationBar translateTitle="TRANSLATION.SELFCARE.PROMO.TITLE" rightButton={{ icon: 'close', onPress: navigation.goBack }} />
      <StickyFooterLayout
        backgroundColor={blue._10}
        edges={['left', 'right']}
        footer={<CTAButton translationKey="TRANSLATION.SELFCARE.PROMO.SUBMIT" disabled={!isValid} onPress={redeem} style={styles.button} />}
      >
        <View style={styles.content}>
          <Image source={promotionCode} contentFit="contain" aria-hidden style={styles.picture} />
          <Body translate="TRANSLATION.SELFCARE.PROMO.BODY" style={styles.centred} />
          <View>
            <StandardTextInput
              validationVisible
              editable={!loading}
              autoCapitalize="characters"
              aria-label={translate('TRANSLATION.SELFCARE.PROMO.TITLE')}
              translatePlaceholder="TRANSLATION.SELFCARE.PROMO.PLACEHOLDER"
              aria-describedby={errorId}
              onChangeText={setPromoCode}
            />
            <ErrorMessage id={errorId} visible={errorMessage !== undefined} translateMessage={errorMessage} />
          </View>
        </View>
      </StickyFooterLayout>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.md },
  picture: { alignSelf: 'center', width: 200, height: 150 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
