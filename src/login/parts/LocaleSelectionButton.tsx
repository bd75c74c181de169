import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { languageName } from '@/localisation/locales';

import { SelectionButtonLayout } from './SelectionButtonLayout';

/** Shows the language and leads to the others. */
export function LocaleSelectionButton() {
  const navigation = useNavigation();
  const { locale } = useAppConfig();
  return (
    <SelectionButtonLayout onPress={() => go(navigation, 'LocaleSelection')} style={styles.right}>
      <Body translate={languageName(locale)} color={dark_blue._90} style={styles.name} />
    </SelectionButtonLayout>
  );
}

const styles = StyleSheet.create({
  right: { marginLeft: 'auto' },
  name: { marginLeft: SpacingScale.xsm },
});
