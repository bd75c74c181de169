import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { pageAddress, type PageName } from '@/core/config/pages';
import { push } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { FormattedText } from '@/design-system/content/FormattedText';
import { TextPresets } from '@/design-system/content/TextPresets';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionContainer } from '../kit/QuestionContainer';
import type { Consents } from './useConsents';

/** Asks for what the patient has not agreed to yet. Nobody has to tick anything. */
export function Consent({ data, boaConsent, setBoaConsent, givesResearchConsent, setGivesResearchConsent }: Consents) {
  return (
    <QuestionContainer>
      <View style={styles.column}>
        <H5 translate="TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_HEADER" />
        <Body translate="TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_INTRO" />
        {data.showResearch && (
          <ConsentRow
            testID="researchContainer"
            text={data.researchConsentCopy}
            given={givesResearchConsent}
            onChange={setGivesResearchConsent}
          />
        )}
        {data.showBoa && (
          <ConsentRow testID="boaContainer" text="TRANSLATION.HEALTH_FORMS.BOA_CONSENT_TEXT" given={boaConsent} onChange={setBoaConsent} />
        )}
      </View>
    </QuestionContainer>
  );
}

interface ConsentRowProps {
  testID: string;
  text: TranslationKey;
  given: boolean;
  onChange: (given: boolean) => void;
}

function ConsentRow({ testID, text, given, onChange }: ConsentRowProps) {
  const navigation = useNavigation();
  const { market } = useAppConfig();
  const translate = useTranslate();

  /** The texts name a page of ours, and perhaps a place on it: "research-policy#hand". */
  function openPage(target: string) {
    const [page, place] = target.split('#');
    const url = pageAddress(page as PageName, market) + (place ? `#${place}` : '');
    push(navigation, 'WebView', { title: '', url, showCloseButton: true, showBackButton: false });
  }

  return (
    <View testID={testID} style={styles.row}>
      <StandardCheckBox
        appearance="small"
        aria-label={translate(text).replace(/<[^>]*>/g, '')}
        selected={given}
        onSelectChanged={onChange}
      />
      <FormattedText translate={text} onLinkPress={openPage} linkStyle={TextPresets.B2Link} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SpacingScale.md },
  row: { flexDirection: 'row' },
  text: { flex: 1, paddingTop: SpacingScale.sm },
});
