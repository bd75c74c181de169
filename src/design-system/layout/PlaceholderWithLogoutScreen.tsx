import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { push } from '@/core/navigation/go';

import { StandardButton } from '../buttons/StandardButton';
import { SpacingScale } from '../tokens/spacing';
import PlaceholderScreen from './PlaceholderScreen';

/** Until onboarding and My page are there, they offer at least the way out. */
export default function PlaceholderWithLogoutScreen() {
  const navigation = useNavigation();
  return (
    <>
      <PlaceholderScreen />
      <View style={{ padding: SpacingScale.lg }}>
        <StandardButton translate="TRANSLATION.PROFILE.LOGOUT" onPress={() => push(navigation, 'Logout')} testID="logout" />
      </View>
    </>
  );
}
