import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import emblem from '@/assets/images/chat/emblem.svg';
import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { FormattedText } from '@/design-system/content/FormattedText';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Subtitle } from '@/design-system/typography/Subtitle';

const texts = {
  patient_end_treatment: 'TRANSLATION.MEETING.END_TREATMENT_MESSAGE',
  guided_care_started: 'TRANSLATION.GUIDED_CARE.MESSAGE.START',
  guided_care_ended: 'TRANSLATION.GUIDED_CARE.MESSAGE.END',
} as const;

/** The service itself tells how the care goes on. Its links lead to the support. */
export function ServiceMessage({ type }: { type: keyof typeof texts }) {
  const navigation = useNavigation();
  const appConfig = useAppConfig();
  const openSupport = () =>
    go(navigation, 'WebView', { title: '', url: getAppContactSupportUrl(appConfig), showCloseButton: true, showBackButton: false });

  return (
    <>
      <View style={styles.row}>
        <Image source={emblem} aria-hidden style={styles.emblem} />
        <Subtitle translate="TRANSLATION.MEETING.TITLE" />
      </View>
      <FormattedText translate={texts[type]} color={dark_blue._70} onLinkPress={openSupport} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, marginBottom: SpacingScale.sm },
  emblem: { width: 24, height: 24 },
});
