import { useState } from 'react';

import type { TranslationKey } from '@/localisation/textKeys';

import { getCoupon, UnknownPromotionCode } from '../payments/promotionCode';
import { useApi } from '../server/useApi';
import analytics, { AnalyticEvents } from '../telemetry/analytics';
import { useKvPremiumContext } from './kvPremiumContext';

/** Checks a promotion code that the patient types, and keeps a valid one for the purchase. */
export function usePromoCode() {
  const { api, escalateError } = useApi();
  const { setPromo, isCheckingPromo, setCheckingPromo } = useKvPremiumContext();
  const [code, setPromoCode] = useState('');
  const [errorMessage, setErrorMessage] = useState<TranslationKey>();
  const isValid = code.trim() !== '';

  /** Returns whether the code is valid; if not, `errorMessage` says why. */
  async function submit(): Promise<boolean> {
    if (!isValid) return false;
    setCheckingPromo(true);
    try {
      const promo = await getCoupon(api, code);
      setPromo(promo);
      setErrorMessage(undefined);
      const { name, percent_off, amount_off, duration_in_months } = promo.coupon;
      analytics.track(AnalyticEvents.SELFCARE_MANAGEMENT.PROMO_CODE_APPLIED, {
        promo_name: name,
        promo_discount: percent_off ? `${percent_off}%` : null,
        promo_amount_off: amount_off || null,
        promo_period: duration_in_months ? `${duration_in_months} month(s)` : null,
      });
      return true;
    } catch (error) {
      const isUnknown = error instanceof UnknownPromotionCode;
      if (!isUnknown) escalateError(error, null);
      setErrorMessage(isUnknown ? 'TRANSLATION.SELFCARE.PROMO.NOT_FOUND' : 'TRANSLATION.ERROR_MESSAGES.DEFAULT');
      return false;
    } finally {
      setCheckingPromo(false);
    }
  }

  return { loading: isCheckingPromo, submit, setPromoCode, errorMessage, isValid };
}
