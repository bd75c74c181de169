import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { go } from '@/core/navigation/go';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { SpacingScale } from '@/design-system/tokens/spacing';

import PlaceholderScreen from './PlaceholderScreen';

/** Until My page is there, it offers at least the way out. */
export default function ProfilePlaceholderScreen() {
  const navigation = useNavigation();
  return (
    <>
      <PlaceholderScreen />
      <View style={{ padding: SpacingScale.lg }}>
        <StandardButton translate="TRANSLATION.PROFILE.LOGOUT" onPress={() => go(navigation, 'Logout')} testID="logout" />
      </View>
    </>
  );
}
