import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { BaseButton } from '@/design-system/buttons/BaseButton';
import { blue, Colors, green } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

/** What the service promises, in minutes. */
const waitsAtMost = 10;

const ClockPicture = () => (
  <Svg width={24} height={25} viewBox="0 0 24 25" fill="none" aria-hidden>
    <Circle cx={12} cy={12.5} r={12} fill={green._100} />
    <Path d="M12 6v6.5l4.5 3" stroke={Colors.white} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** Asks for the call, and says how soon it comes. */
export function DropInCallButton({ onPress }: { onPress: () => unknown }) {
  const translate = useTranslate();
  const yes = translate('TRANSLATION.DROPIN.INTRO.YES');
  const time = translate('TRANSLATION.DROPIN.CALL.MESSAGE', { time: waitsAtMost });
  return (
    <BaseButton
      variant={TypographyType.BODYBOLD}
      aria-label={`${yes}, ${time}`}
      rightIcon={
        <View style={styles.time}>
          <ClockPicture />
          <Body allowFontScaling={false} color={Colors.white}>
            {time}
          </Body>
        </View>
      }
      onPress={onPress}
      style={styles.button}
      textStyle={styles.label}
      pressedStyle={styles.pressed}
    >
      {yes}
    </BaseButton>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 48,
    borderRadius: 28,
    paddingLeft: '5%',
    paddingRight: '7%',
    paddingVertical: SpacingScale.sm,
    // On narrow phones the time stands below the words.
    flexWrap: 'wrap-reverse',
    alignContent: 'center',
    backgroundColor: blue._100,
  },
  pressed: { backgroundColor: blue._70 },
  label: { flexGrow: 1, paddingLeft: SpacingScale.sm, textAlign: 'left', color: Colors.white },
  time: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.xsm, marginRight: 'auto' },
});
