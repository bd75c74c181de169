import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import braces from '@/assets/images/profile/knee-braces.svg';
import mat from '@/assets/images/profile/exercise-mat.svg';
import { go } from '@/core/navigation/go';
import { ForwardLabel } from '@/design-system/links/ForwardLabel';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { PressableCard } from './PressableCard';

export function StoreCard() {
  const navigation = useNavigation();
  return (
    <PressableCard testID="storeCard" onPress={() => go(navigation, 'Store')}>
      <View style={styles.products}>
        {[braces, mat].map(product => (
          <Image key={String(product)} source={product} contentFit="contain" aria-hidden style={styles.product} />
        ))}
      </View>
      <BaseText variant={TypographyType.H4} translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.STORE_CARD.TITLE" />
      <BodySmall translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.STORE_CARD.BODY" />
      <ForwardLabel translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.STORE_CARD.START" />
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  products: { flexDirection: 'row', gap: SpacingScale.sm, marginBottom: SpacingScale.sm },
  product: { flex: 1, aspectRatio: 160 / 120 },
});
