import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import medical from '@/assets/images/groups/guideline-medical.svg';
import respect from '@/assets/images/groups/guideline-respect.svg';
import { getGroupPolicyUrl } from '@/core/config/marketRules';
import { push } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import { GroupsUnexpectedError } from '../errors';
import { useMembership } from '../useMembership';

const title = 'TRANSLATION.GROUP_GUIDELINE.HEADER';
const rules = [
  { picture: respect, text: 'TRANSLATION.GROUP_GUIDELINE.BODY1' },
  { picture: medical, text: 'TRANSLATION.GROUP_GUIDELINE.BODY2' },
] as const;

/** What members promise each other. Who agrees joins at once. */
export function GroupsGuidelinesScreen() {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const { joinGroup } = useMembership();

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <NavigationBar translateTitle={title} leftButton={{ icon: 'back', onPress: () => navigation.goBack() }} />
      <ScrollView contentContainerStyle={styles.content}>
        {rules.map(({ picture, text }) => (
          <View key={text} style={styles.rule}>
            <Image source={picture} aria-hidden style={styles.picture} />
            <Body translate={text} style={styles.words} />
          </View>
        ))}
        <Policy />
        <CTAButton translationKey="TRANSLATION.GROUP_GUIDELINE.CTA" onPress={() => joinGroup().catch(escalateError)} />
      </ScrollView>
    </SafeAreaView>
  );
}

/** The sentence that names the policy; where the market has one, it opens it. */
function Policy() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const appConfig = useAppConfig();
  const { market } = appConfig;
  const url = getGroupPolicyUrl(appConfig);

  useEffect(() => {
    if (!url) reportError(new GroupsUnexpectedError(`Missing privacy policy for groups in market ${market}`));
  }, [url, market]);

  const sentence = (
    <Body>
      {translate('TRANSLATION.GROUP_GUIDELINE.CAPTION_BEFORE_LINK')}{' '}
      <Body color={url ? blue._100 : undefined}>{translate('TRANSLATION.GROUP_GUIDELINE.CAPTION_LINK')}</Body>{' '}
      {translate('TRANSLATION.GROUP_GUIDELINE.CAPTION_AFTER_LINK')}
    </Body>
  );
  if (!url) return <View style={styles.policy}>{sentence}</View>;

  function open(page: string) {
    analytics.track(AnalyticEvents.GROUPS.POLICY_OPENED);
    const analyticsParams = { url: page, title };
    push(navigation, 'WebView', { url: page, title, showCloseButton: false, showBackButton: true, analyticsParams });
  }
  return (
    <KeyboardDismissingPressable role="link" onPress={() => open(url)} style={styles.policy}>
      {sentence}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.lg, padding: SpacingScale.lg },
  rule: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.md },
  picture: { width: 96, height: 96 },
  words: { flex: 1 },
  policy: { padding: SpacingScale.md, borderRadius: 11, backgroundColor: blue._10 },
});
