import { useMemo, useState, type ReactNode } from 'react';

import type { PromotionCode } from '../payments/promotionCode';
import { namedContext, useRequiredContext } from '../root/contexts';

interface KvPremium {
  /** The code that the patient has redeemed. It counts for every purchase until the sign-out. */
  promo?: PromotionCode;
  setPromo(promo: PromotionCode): void;
}

const KvPremiumContext = namedContext<KvPremium | null>('KvPremiumContext', null);
export const useKvPremiumContext = () => useRequiredContext(KvPremiumContext);

/** What the purchase of a plan keeps beyond its screens. */
export function KvPremiumProvider({ children }: { children: ReactNode }) {
  const [promo, setPromo] = useState<PromotionCode>();
  const value = useMemo(() => ({ promo, setPromo }), [promo]);
  return <KvPremiumContext value={value}>{children}</KvPremiumContext>;
}
