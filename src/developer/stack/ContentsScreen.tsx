import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { IconListItem } from '@/design-system/content/IconListItem';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import type { DebugStack } from './debugStack';

const pages: [name: Exclude<keyof DebugStack, 'Contents'>, picture: string][] = [
  ['Miscellaneous', 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM12 11.5v5M12 7.6v.1'],
  ['Backend', 'M4 4.5h16v6H4ZM4 13.5h16v6H4ZM7.5 7.5v.1M7.5 16.5v.1M11 7.5h5M11 16.5h5'],
  ['FeatureFlags', 'M5.5 21V4M5.5 4.5h13l-3 4 3 4h-13'],
  [
    'QuickOnboarding',
    'M15 3.5a1.3 1.3 0 1 0 0 2.6 1.3 1.3 0 0 0 0-2.6ZM6 9.5l3.5-2 3.5 1-2.5 5 3.5 2.5-1 5M10.5 13.5 9 17l-4.5.5M13 8.5l2 3h3.5',
  ],
  ['Performance', 'M4 4v16h16M8 16v-3M12 16V9.5M16 16V6.5'],
  ['Locale', 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM3 12h18M12 3c-5.5 5-5.5 13 0 18M12 3c5.5 5 5.5 13 0 18'],
  ['Catalogue', 'M4 4h4v16H4ZM8 4h4v16H8ZM13 5.5l3.8-1 4 15-3.8 1Z'],
];

export function ContentsScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<DebugStack>>();
  return (
    <ScreenLayout>
      {pages.map(([name, picture]) => (
        <IconListItem
          key={name}
          icon={<LineDrawing path={picture} color={blue._100} />}
          onPress={() => navigation.navigate(name)}
          style={styles.row}
        >
          {name}
        </IconListItem>
      ))}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: SpacingScale.sm } });
