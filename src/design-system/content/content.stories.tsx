import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import { Center } from '@/developer/catalogue/fixtures/Center';
import { log } from '@/developer/catalogue/log';
import { onOff, withKnobs, type StoryModule } from '@/developer/catalogue/story';
import { useTranslate } from '@/localisation/useTranslate';
import { showAlert } from '@/platform/alert';

import { GenericDialog } from '../dialogs/GenericDialog';
import { ExclamationIcon } from '../icons/ExclamationIcon';
import { StandardTextInput } from '../inputs/StandardTextInput';
import { blue, Colors, dark_blue, red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { H3 } from '../typography/H3';
import { TypographyType } from '../typography/TypographyStyles';
import { ActivityIndicator } from './ActivityIndicator';
import { ActivityIndicatorTransparent } from './ActivityIndicatorTransparent';
import { FormattedText } from './FormattedText';
import { HTML } from './HTML';
import { ProfileItem } from './ProfileItem';
import { TextPresets } from './TextPresets';

const items = [
  { title: 'TRANSLATION.PROFILE.ITEMS.ACCOUNT', icon: 'userFile' },
  { title: 'TRANSLATION.PROFILE.ITEMS.NOTIFICATIONS', icon: 'bell' },
  { title: 'TRANSLATION.PROFILE.ITEMS.SUPPORT', icon: 'questionBubble' },
  { title: 'TRANSLATION.PROFILE.ITEMS.ABOUT', icon: 'information' },
  { title: 'TRANSLATION.PROFILE.ITEMS.DEBUG_INFO', icon: 'robot' },
] as const;

export const profileItemStories: StoryModule = {
  kind: 'Profile',
  stories: {
    'Profile Items': withKnobs({ single: onOff('Show single button') }, ({ single }) => (
      <View style={styles.items}>
        {items.slice(0, single ? 1 : undefined).map(item => (
          <ProfileItem key={item.title} {...item} />
        ))}
      </View>
    )),
  },
};

const spinners = {
  Default: ActivityIndicator,
  Light: (props: { size: 'small' | 'medium' | 'large' }) => <ActivityIndicator {...props} variant="light" />,
  Transparent: ActivityIndicatorTransparent,
};

export const activityIndicatorStories: StoryModule = {
  kind: 'GenericComponents',
  wrappers: [Center],
  stories: {
    'ActivityIndicator Combinations': () => (
      <ScrollView>
        {Object.entries(spinners).map(([title, Spinner]) => (
          <View key={title}>
            <H3>{title}</H3>
            <View style={styles.row}>
              <Spinner size="small" />
              <Spinner size="medium" />
              <Spinner size="large" />
            </View>
          </View>
        ))}
      </ScrollView>
    ),
  },
};

const short = 'Multiline short text';
const Fields = () => (
  <ScrollView style={styles.sheet}>
    <StandardTextInput placeholder="With margin 10" style={{ margin: 10 }} />
    <StandardTextInput placeholder="With padding 10" style={{ padding: 10 }} />
    <StandardTextInput placeholder="3 lines" multiline numberOfLines={3} />
    <StandardTextInput placeholder="With height 100" multiline value={short} />
    <StandardTextInput placeholder="With height 100" multiline value={'Multiline long text. '.repeat(8)} />
    <StandardTextInput aria-label="Fixed height" multiline value="Fixed height 100, multiline" style={{ height: 100 }} />
    <StandardTextInput placeholder="Fixed height 100, multiline, placeholder" multiline style={{ height: 100 }} />
    <StandardTextInput placeholder="With height 100" multiline value={short} style={{ flexGrow: 1 }} />
  </ScrollView>
);

const Question = () => (
  <GenericDialog
    iconCenter={<ExclamationIcon />}
    headerColor={red._10}
    translateMessage="TRANSLATION.GROUP_LEAVE_MODAL.BODY"
    buttons={[
      { translateLabel: 'TRANSLATION.NO', onPress: () => log('No') },
      { translateLabel: 'TRANSLATION.YES', onPress: () => log('Yes') },
    ]}
  />
);

function Dialog() {
  const navigation = useNavigation();
  useEffect(() => {
    const timer = setTimeout(() => push(navigation, 'GenericDialog', { component: Question }));
    return () => clearTimeout(timer);
  }, [navigation]);
  return null;
}

const consent =
  'Genom att delta i <a href="https://www.korvana.example/research">vår forskning</a> hjälper du andra med ledbesvär. Läs mer om <a href="https://www.korvana.example/research-policy">hur uppgifterna skyddas</a>.';

function Markup() {
  const translate = useTranslate();
  return (
    <ScrollView style={styles.sheet} contentContainerStyle={styles.blocks}>
      <HTML
        source={{ html: consent }}
        baseStyle={{ ...TextPresets.B2, marginHorizontal: 4, marginTop: 8 }}
        tagsStyles={{ a: TextPresets.B2Link }}
        onLinkPress={showAlert}
      />
      <HTML source={{ html: translate('TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.BODY1') }} baseStyle={TextPresets.B2} />
      <HTML
        source={{ html: translate('TRANSLATION.SUBSCRIPTION_DETAILS.EXPIRED') }}
        baseStyle={{ ...TextPresets.B2, marginHorizontal: 16 }}
        tagsStyles={{ a: TextPresets.B2Link }}
        onLinkPress={href => href === 'UPGRADE_PLAN' && showAlert(href)}
      />
    </ScrollView>
  );
}

const centred = { textAlign: 'center' } as const;
const Formatted = () => (
  <ScrollView style={styles.sheet} contentContainerStyle={styles.blocks}>
    <FormattedText
      translate="TRANSLATION.SELFCARE.CONFIRM_INFO"
      variant={TypographyType.SUBTITLE1}
      color={Colors.secondary}
      textStyle={centred}
      style={{ padding: 24 }}
      onLinkPress={showAlert}
    />
    <FormattedText
      translate="TRANSLATION.ONBOARDING.INVITATION_CODE.CONTACT_SUPPORT"
      variant={TypographyType.SUBTITLE1}
      style={{ marginTop: 8, flexGrow: 1 }}
      onLinkPress={showAlert}
    />
    <FormattedText translate="TRANSLATION.REFERRAL.SCHEDULING_NEED_HELP" textStyle={centred} onLinkPress={showAlert} />
    <FormattedText
      translate="TRANSLATION.PAYMENT.FAILED"
      translateParams={{ supportUrl: 'https://www.korvana.example/support' }}
      variant={TypographyType.BODYBOLD}
      color={dark_blue._70}
      onLinkPress={showAlert}
    />
  </ScrollView>
);

export const genericComponentStories: StoryModule = {
  kind: 'GenericComponents',
  stories: { StandardTextInput: Fields, GenericDialog: Dialog, HTML: Markup, FormattedText: Formatted },
};

const styles = StyleSheet.create({
  items: { flexGrow: 1, padding: SpacingScale.md, backgroundColor: blue._10 },
  row: { flexDirection: 'row', gap: SpacingScale.md },
  sheet: { margin: 20, backgroundColor: dark_blue._5 },
  blocks: { gap: 10 },
});
