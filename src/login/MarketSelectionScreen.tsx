import { getCountryNameFromSelectableMarket, SelectableMarkets } from '@/core/config/markets';
import { useAppActions } from '@/core/root/contexts';

import { ChoiceRow } from './parts/ChoiceRow';
import { MarketFlag } from './parts/MarketFlag';
import { SelectionLayout } from './parts/SelectionLayout';
import { useChoice } from './parts/useChoice';

/** Chooses the country, and with it the language and the way of signing in. */
export default function MarketSelectionScreen() {
  const { changeMarket } = useAppActions();
  const { disabled, choose } = useChoice(changeMarket);

  return (
    <SelectionLayout title="TRANSLATION.MARKET_SELECTION.TITLE">
      {SelectableMarkets.map(market => (
        <ChoiceRow key={market} picture={<MarketFlag market={market} />} disabled={disabled} onPress={() => choose(market)}>
          {getCountryNameFromSelectableMarket(market)}
        </ChoiceRow>
      ))}
    </SelectionLayout>
  );
}
