import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { go, type Navigation } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { getAppContactSupportUrl } from '@/core/root/marketRules';
import { FormattedText } from '@/design-system/content/FormattedText';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyLong } from '@/design-system/typography/BodyLong';
import { H2 } from '@/design-system/typography/H2';
import { Overline } from '@/design-system/typography/Overline';

/** Today of a patient whose treatment was ended: how to take it up again. */
export function EndTreatmentHeader({ navigation, patientName }: { navigation: Navigation; patientName: string }) {
  const appConfig = useAppConfig();
  const { top } = useSafeAreaInsets();

  const openSupport = () =>
    go(navigation, 'WebView', { title: '', url: getAppContactSupportUrl(appConfig), showCloseButton: true, showBackButton: false });

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + SpacingScale.lg }]}>
      <H2 translate="TRANSLATION.ACTIVITIES_TODAY.HEADERS.NOT_BLOCKED" translateParams={{ name: patientName }} style={styles.text} />
      <BodyLong translate="TRANSLATION.ACTIVITIES_TODAY.WELCOME_BACK" style={styles.text} />
      <Overline translate="TRANSLATION.ACTIVITIES_TODAY.ACTION_NEEDED" color={dark_blue._70} style={styles.overline} />
      <AlertBox>
        <FormattedText
          translate="TRANSLATION.MEETING.END_TREATMENT_MESSAGE"
          color={dark_blue._90}
          linkColor={dark_blue._90}
          linkStyle={styles.link}
          onLinkPress={openSupport}
        />
      </AlertBox>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center' },
  text: { marginHorizontal: SpacingScale.md, marginBottom: SpacingScale.sm },
  link: { textDecorationLine: 'underline' },
  overline: { marginHorizontal: SpacingScale.md, marginTop: SpacingScale.lg, marginBottom: SpacingScale.sm2 },
});
