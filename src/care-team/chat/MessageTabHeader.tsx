import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { go } from '@/core/navigation/go';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Avatar } from '@/design-system/content/Avatar';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H4 } from '@/design-system/typography/H4';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

/** To whom the patient writes. A press tells more about them. */
export function MessageTabHeader() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { data: activeTherapist } = useActiveTherapistQuery();
  const { first_name = '', last_name = '', profession = '', avatars } = activeTherapist ?? {};
  const fullName = `${first_name} ${last_name}`;

  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <KeyboardDismissingPressable
        testID="togglePhysioModal"
        onPress={() => activeTherapist && go(navigation, 'PhysioBioModal', { activeTherapist })}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Avatar appearance="small" avatarUrl={avatars?.small} fullName={fullName} variant={TypographyType.H4} />
        <View style={styles.words}>
          <H4 aria-level={1}>{fullName}</H4>
          <View testID="therapistRole" style={styles.role}>
            <BodySmall translate="TRANSLATION.THERAPIST_ROLE" translateParams={{ profession }} color={dark_blue._70} />
            {activeTherapist && <Glyph name="information" size={16} color={blue._100} />}
          </View>
        </View>
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    backgroundColor: Colors.white,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    ...Shadows.titleBar,
  },
  row: {
    ...readingColumn,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    minHeight: 70,
    paddingHorizontal: SpacingScale.md,
    paddingVertical: SpacingScale.sm,
  },
  words: { flex: 1 },
  role: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.xsm },
  pressed: { opacity: 0.6 },
});
