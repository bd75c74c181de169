import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { CheckmarkBulletList } from '../content/CheckmarkBulletList';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import type { BaseTextProps } from '../typography/BaseText';
import { BodyBold } from '../typography/BodyBold';
import { BodySmall } from '../typography/BodySmall';
import { H5 } from '../typography/H5';

/** For a card that is one of several to choose from. */
export interface PlanChoice {
  isSelected: boolean;
  onSelect: () => void;
}

interface PlanCardProps {
  picture?: number;
  heading: TranslationKey;
  /** Stands before a price that is lower than others of the plan. */
  from?: TranslationKey;
  price: Pick<BaseTextProps, 'translate' | 'translateParams' | 'children'>;
  subtitle?: TranslationKey;
  bullets?: readonly TranslationKey[];
  choice?: PlanChoice;
  pill?: ReactNode;
  testID: string;
}

/** Something to buy, with its price and what it includes. */
export function PlanCard({ picture, heading, from, price, subtitle, bullets, choice, pill, testID }: PlanCardProps) {
  const content = (
    <>
      {pill}
      <View style={styles.top}>
        <View style={styles.name}>
          {picture && <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />}
          <H5 role={choice && 'presentation'} translate={heading} style={styles.heading} />
        </View>
        <View style={styles.price}>
          {from && <BodySmall translate={from} />}
          <BodyBold {...price} />
        </View>
      </View>
      {subtitle && <BodySmall translate={subtitle} color={dark_blue._70} />}
      {bullets && <CheckmarkBulletList bullets={bullets} />}
    </>
  );

  if (!choice) {
    return (
      <View testID={testID} style={[styles.card, styles.selected]}>
        {content}
      </View>
    );
  }
  return (
    <KeyboardDismissingPressable
      role="radio"
      aria-checked={choice.isSelected}
      testID={testID}
      onPress={choice.onSelect}
      style={[styles.card, choice.isSelected && styles.selected]}
    >
      {content}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.sm2,
    padding: SpacingScale.md,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: dark_blue._20,
    backgroundColor: Colors.white,
  },
  selected: { borderColor: blue._100, backgroundColor: blue._10 },
  // In large type the price moves below the name.
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: SpacingScale.md },
  name: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, flexShrink: 1 },
  picture: { width: 44, height: 33 },
  heading: { flexShrink: 1 },
  price: { marginLeft: 'auto', alignItems: 'flex-end' },
});
