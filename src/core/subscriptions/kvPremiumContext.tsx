import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import type { PromotionCode } from '../payments/promotionCode';
import { namedContext, useRequiredContext } from '../root/contexts';

interface KvPremium {
  /** The code that the patient has redeemed. It counts for every purchase until the sign-out, or until it is refused. */
  promo?: PromotionCode;
  setPromo(promo: PromotionCode | undefined): void;
  /** A code is being checked: the price may change with the answer. */
  isCheckingPromo: boolean;
  setCheckingPromo(isChecking: boolean): void;
  /** The server has the answers about another joint, and the treatment changes to it once the plan is paid. */
  healthReportSubmitted: boolean;
  setHealthReportSubmitted(submitted: boolean): void;
  /** Calls `finish` after the time it takes to read the thanks, even if the patient has left that page by then. */
  afterPurchase(finish: () => unknown): void;
}

const KvPremiumContext = namedContext<KvPremium | null>('KvPremiumContext', null);
export const useKvPremiumContext = () => useRequiredContext(KvPremiumContext);

const readingTime = 4_000;

/** What must outlive the screens on which a plan is bought. */
export function KvPremiumProvider({ children }: { children: ReactNode }) {
  const [promo, setPromo] = useState<PromotionCode>();
  const [isCheckingPromo, setCheckingPromo] = useState(false);
  const [healthReportSubmitted, setHealthReportSubmitted] = useState(false);
  const purchases = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => {
    const { current } = purchases;
    return () => current.forEach(clearTimeout); // signed out
  }, []);

  const value = useMemo(
    () => ({
      promo,
      setPromo,
      isCheckingPromo,
      setCheckingPromo,
      healthReportSubmitted,
      setHealthReportSubmitted,
      afterPurchase: (finish: () => unknown) => void purchases.current.push(setTimeout(finish, readingTime)),
    }),
    [promo, isCheckingPromo, healthReportSubmitted],
  );
  return <KvPremiumContext value={value}>{children}</KvPremiumContext>;
}
