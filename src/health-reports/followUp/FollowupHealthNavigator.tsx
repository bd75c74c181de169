import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { isUserSelfCare } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { FormattedText } from '@/design-system/content/FormattedText';
import { Body } from '@/design-system/typography/Body';

import { flowOptions, untracked } from '../common/flowOptions';
import { ReportForm } from '../common/ReportForm';
import { ReportIntro } from '../common/ReportIntro';
import { HealthReportContext } from '../healthReportContext';
import { followUpReport } from './followUpReport';

type FollowupHealthStack = { FollowupHealthIntro: undefined; FollowupHealthForm: undefined };
const Stack = createNativeStackNavigator<FollowupHealthStack>();

/** The long questionnaire of every third month. */
export default function FollowupHealthNavigator({ route }: NativeStackScreenProps<TopRoutes, 'FollowupHealth'>) {
  return (
    <HealthReportContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={flowOptions}>
        <Stack.Screen name="FollowupHealthIntro" component={FollowupHealthIntro} />
        <Stack.Screen name="FollowupHealthForm" options={untracked}>
          {() => <ReportForm report={followUpReport} />}
        </Stack.Screen>
      </Stack.Navigator>
    </HealthReportContext>
  );
}

function FollowupHealthIntro({ navigation }: NativeStackScreenProps<FollowupHealthStack, 'FollowupHealthIntro'>) {
  const purpose = isUserSelfCare(useUser())
    ? 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.FOLLOWUP_BODY1_SELFCARE'
    : 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.BODY1';
  return (
    <ReportIntro testID="followUpHealthIntro" onStart={() => navigation.navigate('FollowupHealthForm')}>
      <FormattedText translate={purpose} />
      <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.FOLLOWUP_BODY2" />
    </ReportIntro>
  );
}
