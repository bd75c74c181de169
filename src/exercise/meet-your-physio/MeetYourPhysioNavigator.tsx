import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { useTranslate } from '@/localisation/useTranslate';

import { MeetYourPhysioContext } from './meetYourPhysioContext';
import { MeetYourPhysioIntroScreen } from './MeetYourPhysioIntroScreen';

const Stack = createNativeStackNavigator<{ MeetYourPhysioIntro: undefined }>();

/** Introduces the physiotherapist who treats the patient. */
export default function MeetYourPhysioNavigator({ route }: NativeStackScreenProps<TopRoutes, 'MeetYourPhysio'>) {
  const { activity } = route.params;
  const { data: therapist } = useActiveTherapistQuery();
  const translate = useTranslate();
  const onClose = usePopOwnRoute();
  const shared = defaultStackScreenOptions(onClose);

  return (
    <MeetYourPhysioContext value={{ activity, onClose, routeKey: route.key }}>
      <Stack.Navigator
        screenOptions={props => ({
          ...shared(props),
          title: getActivityTitle(translate, activity, undefined, therapist),
        })}
      >
        <Stack.Screen name="MeetYourPhysioIntro" component={MeetYourPhysioIntroScreen} options={{ headerLeft: () => null }} />
      </Stack.Navigator>
    </MeetYourPhysioContext>
  );
}
