import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';

import CallPreparationGuidelines from './CallPreparationGuidelines';

/** The guide as it is opened from an appointment or a link. */
export default function CallPreparationGuidelinesTopScreen({
  route,
  navigation,
}: NativeStackScreenProps<TopRoutes, 'CallPreparationGuidelinesTop'>) {
  return <CallPreparationGuidelines callType={route.params.callType} onFinish={() => navigation.goBack()} />;
}
