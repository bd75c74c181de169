import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import rest from '@/assets/images/today/nothing-today.svg';
import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { go, type Navigation } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { FormattedText } from '@/design-system/content/FormattedText';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodyLong } from '@/design-system/typography/BodyLong';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';

import { besideSun, Sky } from './Sky';

/** Today of a patient whose treatment was ended: how to take it up again. */
export function EndTreatmentHeader({ navigation, patientName }: { navigation: Navigation; patientName: string }) {
  const appConfig = useAppConfig();

  const openSupport = () =>
    go(navigation, 'WebView', { title: '', url: getAppContactSupportUrl(appConfig), showCloseButton: true, showBackButton: false });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Sky>
        <H2
          aria-level={1}
          translate="TRANSLATION.ACTIVITIES_TODAY.HEADERS.NOT_BLOCKED"
          translateParams={{ name: patientName }}
          style={[besideSun, styles.greeting]}
        />
        <BodyLong translate="TRANSLATION.ACTIVITIES_TODAY.WELCOME_BACK" />
        <Overline translate="TRANSLATION.ACTIVITIES_TODAY.ACTION_NEEDED" color={dark_blue._70} style={styles.overline} />
      </Sky>
      <View style={styles.column}>
        <AlertBox>
          <FormattedText
            translate="TRANSLATION.MEETING.END_TREATMENT_MESSAGE"
            color={dark_blue._90}
            linkColor={dark_blue._90}
            linkStyle={styles.link}
            onLinkPress={openSupport}
          />
        </AlertBox>
      </View>
      <Image source={rest} contentFit="contain" aria-hidden style={styles.picture} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: SpacingScale.md2, paddingBottom: SpacingScale.md },
  column: { ...readingColumn },
  greeting: { marginBottom: SpacingScale.sm },
  link: { textDecorationLine: 'underline' },
  overline: { marginTop: SpacingScale.md },
  picture: { alignSelf: 'center', width: 320, height: 240, maxWidth: '100%' },
});
