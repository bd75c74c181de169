import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAppIsTwelveWeekInviteAvailableForMarket } from '@/core/config/marketRules';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { useSharing } from '@/profile/queries';

import { QuestionContainer } from '../kit/QuestionContainer';
import { findSelectedOnly, type QuestionForm } from '../kit/questionForm';
import { recommendation } from './satisfaction';

/** Who would recommend the service can do so at once. */
export function InviteAFriend({ form }: { form: QuestionForm }) {
  const appConfig = useAppConfig();
  const { inviteAFriend } = useSharing();
  const [isPostponed, setIsPostponed] = useState(false);
  const score = findSelectedOnly(form, recommendation);
  if (isPostponed || !getAppIsTwelveWeekInviteAvailableForMarket(appConfig) || Number(score) < 7) return null;

  function postpone() {
    setIsPostponed(true);
    analytics.track(AnalyticEvents.WORD_OF_MOUTH.PATIENT_INVITE_POSTPONED, { location: 'w12_health_form' });
  }

  return (
    <QuestionContainer>
      <View style={styles.column}>
        <H5 translate="TRANSLATION.WORD_OF_MOUTH.WOULD_YOU_LIKE_TO_INVITE" />
        <Body translate="TRANSLATION.WORD_OF_MOUTH.OPEN_NEW_WINDOW" />
        <CTAButton
          translationKey="TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND"
          onPress={() => inviteAFriend(appConfig, 'HEALTH_QUESTIONS')}
        />
        <CTAButton type="secondary" translationKey="TRANSLATION.WORD_OF_MOUTH.NOT_RIGHT_NOW" onPress={postpone} />
      </View>
    </QuestionContainer>
  );
}

const styles = StyleSheet.create({ column: { gap: SpacingScale.md } });
