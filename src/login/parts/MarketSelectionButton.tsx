import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { getAppSelectableMarket } from '@/core/config/marketRules';
import { getCountryNameFromSelectableMarket } from '@/core/config/markets';
import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

import { MarketFlag } from './MarketFlag';
import { SelectionButtonLayout } from './SelectionButtonLayout';

/** Shows the country and leads to the others, in builds that serve more than one. */
export function MarketSelectionButton() {
  const navigation = useNavigation();
  const market = getAppSelectableMarket(useAppConfig());
  if (!market) return null;

  return (
    <SelectionButtonLayout onPress={() => go(navigation, 'MarketSelection')}>
      <MarketFlag market={market} />
      <Body color={dark_blue._90} style={styles.name}>
        {getCountryNameFromSelectableMarket(market)}
      </Body>
    </SelectionButtonLayout>
  );
}

const styles = StyleSheet.create({ name: { marginLeft: SpacingScale.xsm } });
