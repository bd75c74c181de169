import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { FormattedText } from '@/design-system/content/FormattedText';
import { Body } from '@/design-system/typography/Body';

import { flowOptions, untracked } from '../common/flowOptions';
import { ReportForm } from '../common/ReportForm';
import { ReportIntro } from '../common/ReportIntro';
import { HealthReportContext } from '../healthReportContext';
import { week1Report } from './week1Report';

type W1HealthStack = { W1HealthIntro: undefined; W1HealthForm: undefined };
const Stack = createNativeStackNavigator<W1HealthStack>();

/** The long questionnaire with which the treatment begins. */
export default function W1HealthNavigator({ route }: NativeStackScreenProps<TopRoutes, 'W1Health'>) {
  return (
    <HealthReportContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={flowOptions}>
        <Stack.Screen name="W1HealthIntro" component={W1HealthIntro} />
        <Stack.Screen name="W1HealthForm" options={untracked}>
          {() => <ReportForm report={week1Report} />}
        </Stack.Screen>
      </Stack.Navigator>
    </HealthReportContext>
  );
}

function W1HealthIntro({ navigation }: NativeStackScreenProps<W1HealthStack, 'W1HealthIntro'>) {
  return (
    <ReportIntro testID="w1FollowUpHealthIntro" onStart={() => navigation.navigate('W1HealthForm')}>
      <FormattedText translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.BODY1" />
      <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.W1_BODY2" />
    </ReportIntro>
  );
}
