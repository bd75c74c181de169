import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import emblem from '@/assets/images/chat/emblem.svg';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { device } from '@/platform/device';

/** What the app is as a medical device: whom it is for, which version this is, and who makes it. */
export const AboutScreen = () => (
  <ScreenLayout>
    <H3 testID="aboutPageInfo" translate="TRANSLATION.PROFILE.ABOUT.INFO_TITLE" style={styles.heading} />
    <Body translate="TRANSLATION.PROFILE.ABOUT.INFO_TEXT" />
    <Image source={emblem} aria-hidden style={styles.emblem} />
    <H3 testID="aboutPageIntendedUse" translate="TRANSLATION.PROFILE.ABOUT.INTENDED_USE_TITLE" style={styles.heading} />
    <Body translate="TRANSLATION.PROFILE.ABOUT.INTENDED_USE_TEXT" />
    <VerticalSpace size={SpacingScale.lg} />
    <H3 testID="aboutPageAppInfo" translate="TRANSLATION.PROFILE.ABOUT.APPLICATION_TITLE" style={styles.heading} />
    <Body translate="TRANSLATION.PROFILE.ABOUT.VERSION_TITLE" />
    <Subtitle color={Colors.secondary}>{device.version}</Subtitle>
    <VerticalSpace />
    <Body translate="TRANSLATION.PROFILE.ABOUT.MANUFACTURER_TITLE" />
    <Subtitle translate="TRANSLATION.PROFILE.ABOUT.ADDRESS_TEXT" color={Colors.secondary} />
  </ScreenLayout>
);

const styles = StyleSheet.create({
  heading: { marginBottom: SpacingScale.sm },
  emblem: { width: 50, height: 50, marginVertical: SpacingScale.lg },
});
