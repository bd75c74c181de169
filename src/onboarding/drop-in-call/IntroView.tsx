import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import callNow from '@/assets/images/onboarding/call-now.svg';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { DropInCallButton } from './DropInCallButton';

interface IntroViewProps {
  /** The call is being arranged. Meanwhile the patient can neither go back nor choose a later call. */
  isCalling: boolean;
  onPressYes: () => unknown;
  onPressNo: () => void;
}

/** A physiotherapist could call within minutes. */
export function IntroView({ isCalling, onPressYes, onPressNo }: IntroViewProps) {
  const navigation = useNavigation();
  const hasWayBack = navigation.canGoBack() && !isCalling;

  return (
    <View style={styles.page}>
      <StickyFooterLayout
        backgroundColor={Colors.whiteTemp}
        headerSafeArea
        header={
          <>
            <NavigationBar leftButton={hasWayBack ? { icon: 'back', onPress: () => navigation.goBack() } : undefined} style={styles.bar} />
            <WidePicture source={callNow} />
          </>
        }
        footer={
          <View style={styles.buttons}>
            <DropInCallButton onPress={onPressYes} />
            <BaseButton
              variant={TypographyType.BODYBOLD}
              translate="TRANSLATION.DROPIN.INTRO.NO"
              disabled={isCalling}
              onPress={onPressNo}
              style={styles.later}
              textStyle={styles.laterText}
              pressedStyle={styles.laterPressed}
              testID="scheduleCallLaterButton"
            />
          </View>
        }
      >
        <View style={styles.content}>
          <H2 aria-level={1} translate="TRANSLATION.DROPIN.INTRO.HEADER" />
          <Body translate="TRANSLATION.DROPIN.INTRO.SUBTITLE" color={Colors.secondary} />
        </View>
      </StickyFooterLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { backgroundColor: Colors.whiteTemp },
  content: { ...readingColumn, gap: SpacingScale.sm, paddingVertical: SpacingScale.lg },
  buttons: { ...readingColumn, gap: SpacingScale.md },
  later: {
    width: '100%',
    minHeight: 48,
    paddingHorizontal: SpacingScale.md,
    borderRadius: 28,
    borderWidth: 1,
    borderColor: blue._15,
    backgroundColor: Colors.white,
  },
  laterText: { color: blue._100 },
  laterPressed: { backgroundColor: blue._15 },
});
