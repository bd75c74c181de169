import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { useScrollTracker } from '@/core/device/useScrollTracker';
import { push } from '@/core/navigation/go';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import type { SavedCard } from '@/core/payments/customer';
import { inKronor } from '@/core/payments/money';
import type { StripePrice } from '@/core/payments/prices';
import { useSavedCard } from '@/core/payments/queries';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { LoadingView } from '@/design-system/content/LoadingView';
import { Locked } from '@/design-system/forms/Locked';
import { Divider } from '@/design-system/layout/Divider';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { PrefilledCreditCard } from '@/design-system/payments/PrefilledCreditCard';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H3 } from '@/design-system/typography/H3';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { CardScreen } from '@/platform/cards';
import { takeFocus } from '@/platform/focus';

import type { ProductToBuy } from './purchaseStack';
import { useOneTimePayment } from './useOneTimePayment';
import { usePTOnDemandPrice } from './usePTOnDemandPrice';

const texts = {
  pt_on_demand: { title: 'TRANSLATION.PT_ON_DEMAND.PRICE.TITLE', body: 'TRANSLATION.PT_ON_DEMAND.PRICE.BODY_2' },
} as const;

interface PaymentItemProps {
  productToBuy: ProductToBuy;
  /** The price, if the step before has loaded it. */
  price?: StripePrice;
  onPaid: () => void;
}

/** Pays for something once, with the saved card or another one. */
export function PaymentItem({ productToBuy, price, onPaid }: PaymentItemProps) {
  const loadedPrice = usePTOnDemandPrice({ enabled: !price });
  const savedCard = useSavedCard();
  // Kept as it was when the form opened: a later fetch must not replace the form, nor a card that is being typed.
  const [opened, setOpened] = useState<{ price: StripePrice; savedCard?: SavedCard }>();

  useEffect(() => {
    analytics.track(AnalyticEvents.PAYMENT.PRODUCT_VIEWED, { product: productToBuy });
  }, [productToBuy]);

  const known = price ?? loadedPrice.data;
  if (!opened && known && !savedCard.isLoading && !savedCard.isLoadingError)
    setOpened({ price: known, savedCard: savedCard.data ?? undefined });

  if (opened) return <PaymentForm {...opened} productToBuy={productToBuy} onPaid={onPaid} />;
  const failed = [loadedPrice, savedCard].filter(({ isLoadingError }) => isLoadingError);
  if (failed.length > 0) return <LoadFailed onRetry={() => Promise.all(failed.map(({ refetch }) => refetch()))} />;
  return <LoadingView loading />;
}

interface PaymentFormProps extends PaymentItemProps {
  price: StripePrice;
  savedCard?: SavedCard;
}

function PaymentForm({ productToBuy, price, savedCard, onPaid }: PaymentFormProps) {
  const navigation = useNavigation();
  const appConfig = useAppConfig();
  const { api, escalateError } = useApi();
  const user = useUser();
  const { confirmPayment } = useOneTimePayment();
  const { whileSending, isSending } = useStaysWhileSending();
  const { setScrollRef, ScrollTargetView, scrollTo, scrollToEnd } = useScrollTracker();
  const [usesSavedCard, setUsesSavedCard] = useState(savedCard !== undefined);
  const [isTyped, setTyped] = useState(false);
  const { title, body } = texts[productToBuy];

  async function pay() {
    const currentPaymentMethodId = usesSavedCard ? savedCard?.id : undefined;
    try {
      await whileSending(() => confirmPayment({ api, user, priceId: price.id, currentPaymentMethodId }));
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
      return;
    }
    onPaid();
  }

  function openSupport() {
    const url = getAppContactSupportUrl(appConfig);
    const analyticsParams = { title: 'PaymentItem', productToBuy, url };
    push(navigation, 'WebView', { url, title: '', showCloseButton: true, showBackButton: false, analyticsParams });
  }

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
        <KeyboardAwareScrollView
          testID="paymentContainer"
          ref={setScrollRef}
          onKeyboardShown={() => scrollTo('card')}
          contentContainerStyle={styles.content}
        >
          <View style={styles.words}>
            <H3 ref={takeFocus} translate={title} />
            <Body translate={body} />
          </View>
          <View style={styles.cost}>
            <Body translate="TRANSLATION.PAYMENT.NON_TRIAL_PAYMENT.COST" />
            <BodyBold
              translate="TRANSLATION.PAYMENT.AMOUNT_WITH_CURRENCY"
              translateParams={{ amount: price.unit_amount ? inKronor(price.unit_amount) : '-' }}
            />
          </View>
          <Divider style={styles.line} />
          <H3 translate="TRANSLATION.PAYMENT.TITLE" />
          <ScrollTargetView id="card">
            <Locked when={isSending}>
              <PrefilledCreditCard
                customer={savedCard && { provider: savedCard.card.brand, last_four: savedCard.card.last4 }}
                usesSavedCard={usesSavedCard}
                setUsesSavedCard={setUsesSavedCard}
                setCreditCardDetails={({ complete }) => {
                  setTyped(complete);
                  if (complete) scrollToEnd(); // the button may lie below the keyboard
                }}
              />
            </Locked>
          </ScrollTargetView>
          <FormattedText
            translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.SUPPORT"
            variant={TypographyType.CAPTION}
            textStyle={styles.centred}
            onLinkPress={openSupport}
          />
          <CTAButton
            testID="confirmButton"
            translationKey="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.CONFIRM"
            icon="arrow"
            disabled={!usesSavedCard && !isTyped}
            onPress={pay}
            style={styles.button}
          />
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, padding: DefaultScreenPadding },
  words: { gap: SpacingScale.xsm },
  cost: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: SpacingScale.md },
  line: { height: 2, marginHorizontal: 0, marginVertical: 0, backgroundColor: dark_blue._10 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
