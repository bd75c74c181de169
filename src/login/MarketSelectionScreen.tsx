import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { getCountryNameFromSelectableMarket, SelectableMarkets, type SelectableMarket } from '@/core/config/markets';
import { useAppActions } from '@/core/root/contexts';

import { ChoiceRow } from './parts/ChoiceRow';
import { MarketFlag } from './parts/MarketFlag';
import { SelectionLayout } from './parts/SelectionLayout';

/** Chooses the country, and with it the language and the way of signing in. */
export default function MarketSelectionScreen() {
  const navigation = useNavigation();
  const { changeMarket } = useAppActions();
  const [disabled, setDisabled] = useState(false);

  async function choose(market: SelectableMarket) {
    setDisabled(true);
    await changeMarket(market);
    navigation.goBack();
  }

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
