import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useKvPremiumContext } from '@/core/subscriptions/kvPremiumContext';
import { usePromoCode } from '@/core/subscriptions/usePromoCode';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { useTranslate } from '@/localisation/useTranslate';

const ticket =
  'M5 6h14a1.500 1.500 0 0 1 1.500 1.500v2.300a2.300 2.300 0 0 0 0 4.400v2.300A1.500 1.500 0 0 1 19 18H5a1.500 1.500 0 0 1-1.500-1.500v-2.300a2.300 2.300 0 0 0 0-4.400V7.500A1.500 1.500 0 0 1 5 6ZM14 10v.1M14 14v.1';

/** A link that opens a field for a promotion code. */
export function InlinePromoCode() {
  const errorId = useId();
  const { promo } = useKvPremiumContext();
  const { loading, submit, setPromoCode, errorMessage, isValid } = usePromoCode();
  const translate = useTranslate();
  const [isOpen, setOpen] = useState(false);

  if (!isOpen) {
    return (
      <KeyboardDismissingPressable onPress={() => setOpen(true)} style={styles.link}>
        <LineDrawing path={ticket} color={blue._100} />
        <BodyBold translate={promo ? 'TRANSLATION.SELFCARE.PROMO.CHANGE_CODE' : 'TRANSLATION.SELFCARE.PROMO.REDEEM'} color={blue._100} />
      </KeyboardDismissingPressable>
    );
  }

  async function apply() {
    if (await submit()) setOpen(false);
  }

  return (
    <View>
      <View style={styles.entry}>
        <View style={styles.field}>
          <StandardTextInput
            validationVisible
            autoFocus
            editable={!loading}
            autoCapitalize="characters"
            aria-label={translate('TRANSLATION.SELFCARE.PROMO.TITLE')}
            translatePlaceholder="TRANSLATION.SELFCARE.PROMO.PLACEHOLDER"
            aria-describedby={errorId}
            onChangeText={setPromoCode}
          />
        </View>
        <TextButton translate="TRANSLATION.SELFCARE.PROMO.SUBMIT" disabled={!isValid} onPress={apply} />
      </View>
      <ErrorMessage id={errorId} visible={errorMessage !== undefined} translateMessage={errorMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 48 },
  entry: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SpacingScale.md, rowGap: SpacingScale.sm },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 120 }, // in large type the button goes below
});
