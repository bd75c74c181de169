import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import background from '@/assets/images/profile/header.svg';
import { go } from '@/core/navigation/go';
import { useVersionInformation } from '@/core/root/contexts';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { blue, Colors, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn, widestPhone } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';

const cogwheel =
  'M12 8.800a3.200 3.200 0 1 0 0 6.400 3.200 3.200 0 0 0 0-6.400ZM10.200 3h3.600l.6 2.600 1.900 1.100 2.500-.8 1.800 3.100-1.900 1.800v2.300l1.900 1.800-1.800 3.100-2.500-.8-1.900 1.100-.6 2.700h-3.600l-.6-2.700-1.900-1.100-2.500.8-1.800-3.100 1.900-1.800v-2.300L3.400 9l1.800-3.100 2.500.8 1.900-1.100Z';

/** Leads to the settings. A dot tells of a newer app. */
function SettingsButton() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const version = useVersionInformation();
  return (
    <KeyboardDismissingPressable
      aria-label={translate('TRANSLATION.PROFILE.MY_ACCOUNT')}
      testID="settingsButton"
      onPress={() => go(navigation, 'Settings', { screen: 'ProfileSettings' })}
      style={({ pressed }) => [styles.settings, pressed && styles.pressed]}
    >
      <LineDrawing path={cogwheel} />
      {version?.needsUpdate && <View style={styles.dot} />}
    </KeyboardDismissingPressable>
  );
}

/** How much of the picture its hills, sun and flag take. */
const landscape = 0.53;

export function ProfileHeader() {
  const { first_name, preferred_name } = useUser();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const height = Math.min(width, widestPhone) / 1.25;
  return (
    <View style={[styles.header, { minHeight: height, paddingTop: top + SpacingScale.lg, paddingBottom: height * landscape }]}>
      <Image source={background} contentFit="fill" aria-hidden style={StyleSheet.absoluteFill} />
      <View style={styles.words}>
        <View style={styles.row}>
          <H2
            role="heading"
            aria-level={1}
            translate="TRANSLATION.HELLO_NAME"
            translateParams={{ name: preferred_name || first_name }}
            style={styles.greeting}
          />
          <SettingsButton />
        </View>
        <Body translate="TRANSLATION.PROFILE.ME.HEADER_SUBTITLE" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: blue._15 },
  words: { ...readingColumn, gap: SpacingScale.sm, paddingHorizontal: SpacingScale.md },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SpacingScale.md },
  greeting: { flex: 1, minWidth: 0 }, // browsers would keep it as wide as a long name, and push the button off the page
  settings: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.6 },
  dot: { position: 'absolute', top: 8, left: 8, width: 10, height: 10, borderRadius: 5, backgroundColor: red._80 },
});
