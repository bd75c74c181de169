import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageAddress } from '@/core/config/pages';
import { useClosing } from '@/core/navigation/useClosing';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { useExemptionCard, useUpdateExemptionCard } from '@/core/payments/exemptionCard';
import { useAppConfig } from '@/core/root/contexts';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { plainEntry } from '@/core/validation/plainEntry';
import { validate, type ValidatorRule } from '@/core/validation/rules';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { DateInputDisabled } from '@/design-system/inputs/DateInputDisabled';
import { DatePickerModal } from '@/design-system/inputs/DatePickerModal';
import { LabelledTextInput } from '@/design-system/inputs/LabelledTextInput';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { CharacterCountValidator } from '@/design-system/validators/CharacterCountValidator';
import dates from '@/localisation/dates';
import { useTranslate } from '@/localisation/useTranslate';

import { useFinishPaymentDetails } from './paymentDetailsFlow';

const longest = 10;
const numberRules: ValidatorRule[] = [
  {
    function: CharacterCountValidator.validate,
    args: { min: 5, max: longest },
    label: 'TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.ERRORS.NUMBER_RANGE',
  },
];

interface Entries {
  cardNumber: string;
  expiry: string;
  wasSent?: boolean;
}

/** Takes the card that frees the patient from fees, or its successor. */
export default function ExemptionCardScreen() {
  const { market } = useAppConfig();
  const translate = useTranslate();
  const openPage = useDocumentPage();
  const { whileSending, isSending } = useStaysWhileSending();
  const { data: card } = useExemptionCard();
  const updateExemptionCard = useUpdateExemptionCard();
  const finish = useFinishPaymentDetails();
  // Undefined until the patient changes something: until then the fields show the saved card.
  const [entered, setEntered, forget] = useKeptState<Entries | undefined>('exemption card', undefined);
  const [isPickingDate, setPickingDate] = useState(false);
  const [isRefused, setRefused] = useState(false);
  useClosing(() => entered?.wasSent || forget()); // what could not be saved is kept for another try

  const entries = entered ?? { cardNumber: card?.card_number ?? '', expiry: card?.expiration_date ?? '' };
  const { cardNumber, expiry } = entries;
  const canSave = validate(cardNumber, numberRules).valid && expiry !== '' && !isRefused;

  function pickDate(date: string | null) {
    setPickingDate(false);
    if (date) setEntered({ ...entries, expiry: date });
  }

  async function save() {
    setEntered({ ...entries, wasSent: true });
    const isTaken = await whileSending(() => updateExemptionCard(plainEntry(cardNumber), expiry));
    setRefused(!isTaken);
    if (!isTaken) return;
    forget();
    await finish();
  }

  return (
    <StickyFooterLayout
      testID="exemptionCardScreen"
      footer={
        <CTAButton
          testID="saveButton"
          translationKey="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.CONFIRM"
          disabled={!canSave}
          onPress={save}
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EDIT.TITLE" />
        <Body translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EDIT.BODY" />
        <LabelledTextInput
          testID="cardNumberInput"
          label={translate('TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.NUMBER')}
          validators={numberRules}
          value={cardNumber}
          maxLength={longest}
          returnKeyType="done" // the keyboard covers "Save", and this key closes it
          editable={!isSending}
          onFocus={() => setRefused(false)}
          onChangeText={text => setEntered({ ...entries, cardNumber: text })}
        />
        <View>
          <Subtitle translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EXPIRY" />
          <DateInputDisabled
            testID="dateInput-exemptionCard"
            aria-label={translate('TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EXPIRY')}
            translatePlaceholder="TRANSLATION.INPUT_PLACEHOLDER.DATE"
            textAlign="left"
            value={expiry}
            onPress={() => !isSending && setPickingDate(true)}
          />
        </View>
        <ErrorMessage visible={isRefused} translateMessage="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.ERRORS.GENERIC" />
        <FormattedText
          translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EDIT.LINK"
          textStyle={styles.centred}
          onLinkPress={() => openPage('', pageAddress('exemption-card', market))}
        />
      </View>
      {isPickingDate && (
        <DatePickerModal
          visible
          header="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EXPIRATION_DATE"
          value={expiry}
          dateFormat="YYYY-MM-DD"
          minDate={dates.yearsFromNow(0)}
          maxDate={dates.yearsFromNow(1)}
          dateFormatter={dates.ISODate}
          onClose={pickDate}
        />
      )}
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
