import { useNavigation } from '@react-navigation/native';

import picture from '@/assets/images/groups/introduction.svg';
import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { PromptCard } from './PromptCard';

const variant = 'feed';

/** Asks the patient to introduce themselves; it leaves the feed once they have. */
export function PresentationPromptCard() {
  const navigation = useNavigation();

  function introduce() {
    analytics.track(AnalyticEvents.GROUPS.PRESENTATION_PRESSED, { variant });
    push(navigation, 'GroupsCreatePost', { presentation: true, variant, analyticsScreenName: 'GroupsCreatePostModal' });
  }
  return (
    <PromptCard
      title="TRANSLATION.GROUP_BLACKOUT.TITLE"
      body="TRANSLATION.GROUP_BLACKOUT.BODY"
      button="TRANSLATION.GROUP_BLACKOUT.PROMPT"
      picture={picture}
      onPress={introduce}
    />
  );
}
