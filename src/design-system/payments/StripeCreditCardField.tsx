import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { CardField } from '@/platform/cards';

import { LockedContext } from '../forms/Locked';
import { dark_blue, red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { H5 } from '../typography/H5';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';
import { AcceptedCards } from './AcceptedCards';
import { cardFont } from './cardFont';
import { useIsFrontCardField } from './frontCardField';

/** What is known of the typed card; its number never leaves the field. */
export interface CardDetails {
  /** Number, expiry and security code are there and valid. */
  complete: boolean;
  brand?: string;
}

interface StripeCreditCardFieldProps {
  setCreditCardDetails(details: CardDetails): void;
  headerTitle?: TranslationKey;
  /** Shows which cards are taken. */
  showIcons?: boolean;
  style?: StyleProp<ViewStyle>;
}

const frame = { borderWidth: 1, borderRadius: 8, borderColor: dark_blue._30 };
const cardStyle = {
  ...frame,
  fontFamily: cardFont,
  fontSize: TypographyStyles[TypographyType.BODY].fontSize,
  textColor: dark_blue._80,
  placeholderColor: dark_blue._50,
  textErrorColor: red._100,
  backgroundColor: dark_blue._5,
};

/**
 * The field in which patients type a card, always within a `CardScreen`. There is only one at a time: when a screen above has a card field,
 * the one below is removed, and is empty when the patient comes back.
 */
export function StripeCreditCardField({ setCreditCardDetails, headerTitle, showIcons = false, style }: StripeCreditCardFieldProps) {
  const isLocked = use(LockedContext);
  const isFront = useIsFrontCardField();
  const forget = useEffectEvent(() => setCreditCardDetails({ complete: false }));
  useEffect(() => {
    if (isFront) return () => forget();
    return undefined;
  }, [isFront]);

  return (
    <>
      {headerTitle && <H5 translate={headerTitle} />}
      {showIcons && <AcceptedCards style={styles.icons} />}
      {isFront && (
        <CardField
          testID="cardFieldInput"
          numberPlaceholder="0000 0000 0000 0000"
          cardStyle={cardStyle}
          style={[styles.field, style]}
          disabled={isLocked}
          onChange={setCreditCardDetails}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  icons: { marginTop: SpacingScale.sm },
  field: { ...frame, minHeight: 52, marginVertical: SpacingScale.sm },
});
