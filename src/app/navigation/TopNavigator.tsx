import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { ActivityActionsProvider, type TopNavigation } from '@/activities/ActivityActionsProvider';
import { ConversationProvider } from '@/care-team/chat/ConversationProvider';
import { ActivitiesContextProvider } from '@/core/activities/activitiesContext';
import { HealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { useHealthQuestionsProvider } from '@/core/health-questions/useHealthQuestionsProvider';
import { useUniversalLink } from '@/core/links/useUniversalLink';
import { PushServiceContext, usePushServiceProvider } from '@/core/push/pushService';
import { KvPremiumProvider } from '@/core/subscriptions/kvPremiumContext';
import { SelfCareContextProvider } from '@/core/subscriptions/selfCareContext';
import { GroupsProvider } from '@/groups/GroupsProvider';

import { usePushMessages } from '../push/openedMessage';
import { DeepLinkHandler } from '../top/DeepLinkHandler';
import { TopStackNavigator } from './TopStackNavigator';

/** The signed-in app: what all its screens share, around them. */
export default function TopNavigator() {
  const navigation = useNavigation<TopNavigation>();
  const universalLink = useUniversalLink('signedIn');
  usePushMessages(navigation);

  return (
    <PushService>
      <ConversationProvider>
        <GroupsProvider>
          <ActivitiesContextProvider>
            <ActivityActionsProvider navigation={navigation}>
              <SelfCareContextProvider>
                <HealthQuestions>
                  <KvPremiumProvider>
                    <TopStackNavigator />
                    <DeepLinkHandler universalLink={universalLink} navigation={navigation} />
                  </KvPremiumProvider>
                </HealthQuestions>
              </SelfCareContextProvider>
            </ActivityActionsProvider>
          </ActivitiesContextProvider>
        </GroupsProvider>
      </ConversationProvider>
    </PushService>
  );
}

/** The questions that a change of treatment begins with. */
const HealthQuestions = ({ children }: { children: ReactNode }) => (
  <HealthQuestionsContext value={useHealthQuestionsProvider()}>{children}</HealthQuestionsContext>
);

/** Registers the device for messages. */
const PushService = ({ children }: { children: ReactNode }) => (
  <PushServiceContext value={usePushServiceProvider()}>{children}</PushServiceContext>
);
