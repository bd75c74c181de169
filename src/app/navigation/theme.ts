import { DefaultTheme } from '@react-navigation/native';

import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';

export const navigationTheme: typeof DefaultTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: blue._100, background: Colors.white, card: Colors.white, text: dark_blue._100 },
};
