import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { TouchRoom } from '../buttons/TouchRoom';
import { Glyph } from '../icons/Glyph';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';
import { BottomShadowBar } from './BottomShadowBar';
import { NewBadge } from './NewBadge';
import { PremiumBadge } from './PremiumBadge';

interface ActivityTitleBarProps {
  title: string;
  subtitle?: string | null;
  displayedFirstTime?: boolean;
  premium?: boolean;
  showBottomShadow?: boolean;
}

/** The top of an activity's screen: what it is, and the way out. */
export function ActivityTitleBar({
  title,
  subtitle,
  displayedFirstTime = false,
  premium = false,
  showBottomShadow = true,
}: ActivityTitleBarProps) {
  const { goBack } = useNavigation();
  const translate = useTranslate();

  return (
    <View style={styles.above}>
      <StatusBar style="dark" />
      <View style={styles.bar}>
        <View style={styles.row}>
          <View style={styles.title}>
            {title !== '' && (
              <H3 role="heading" aria-level={1}>
                {title}
              </H3>
            )}
          </View>
          <KeyboardDismissingPressable
            aria-label={translate('TRANSLATION.CLOSE')}
            testID="activityTitleBarCloseButton"
            hitSlop={SpacingScale.lg}
            onPress={() => goBack()}
            style={styles.close}
          >
            <TouchRoom x={SpacingScale.md} y={SpacingScale.md} />
            <Glyph name="close" size={20} />
          </KeyboardDismissingPressable>
        </View>
        <View style={styles.details}>
          {displayedFirstTime && <NewBadge />}
          {subtitle ? <Body color={Colors.secondary}>{subtitle}</Body> : null}
          {premium && (
            <View style={styles.premium}>
              <PremiumBadge />
            </View>
          )}
        </View>
      </View>
      {showBottomShadow && <BottomShadowBar />}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 999 },
  bar: {
    minHeight: 60,
    paddingHorizontal: SpacingScale.md,
    paddingVertical: SpacingScale.sm2,
    backgroundColor: Colors.white,
  },
  row: { ...readingColumn, flexDirection: 'row', alignItems: 'flex-start', gap: SpacingScale.md },
  title: { flex: 1 },
  close: { marginTop: 6 },
  details: { ...readingColumn, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SpacingScale.sm },
  premium: { alignSelf: 'flex-start', marginTop: SpacingScale.xsm },
});
