import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { useTranslate } from '@/localisation/useTranslate';

import { PhysicalExaminationBooked } from './PhysicalExaminationBooked';
import { PhysicalExaminationContext, type PhysicalExaminationStack } from './physicalExaminationContext';
import { PhysicalExaminationIntro } from './PhysicalExaminationIntro';

const Stack = createNativeStackNavigator<PhysicalExaminationStack>();

/** The treatment needs an examination that the patient arranges elsewhere. */
export default function PhysicalExaminationNavigator({ route }: NativeStackScreenProps<TopRoutes, 'PhysicalExamination'>) {
  const translate = useTranslate();
  const onClose = usePopOwnRoute();
  const shared = defaultStackScreenOptions(onClose);

  return (
    <PhysicalExaminationContext value={{ ...route.params, onClose, routeKey: route.key }}>
      <TransparentStatusBar />
      <Stack.Navigator
        initialRouteName="Intro"
        screenOptions={props => ({
          ...shared(props),
          title: translate('TRANSLATION.PHYSICAL_EXAMINATION.ACTIVITY_HEADING'),
        })}
      >
        <Stack.Screen name="Intro" component={PhysicalExaminationIntro} options={{ headerTitleAlign: 'left', headerLeft: () => null }} />
        <Stack.Screen name="Booked" component={PhysicalExaminationBooked} />
      </Stack.Navigator>
    </PhysicalExaminationContext>
  );
}
