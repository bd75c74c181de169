import { useNavigation } from '@react-navigation/native';

import { go, push } from '@/core/navigation/go';
import { useSetStorageValue } from '@/core/storage/hooks';

import { DebugSection } from '../parts/DebugSection';
import { DebugButton } from './DebugButton';
import { SuccessModal } from './SuccessModal';

const GuideReset = () => <SuccessModal message="Groups guide successfully reset!" />;

/** Opens what patients meet only now and then. */
export function ModalsSection() {
  const navigation = useNavigation();
  const { mutate: setHasSeenGuide } = useSetStorageValue('GROUPS_GUIDE_VIEWED');

  function resetGuide() {
    setHasSeenGuide(false);
    push(navigation, 'GenericDialog', { analyticsScreenName: 'Debug success modal', component: GuideReset });
  }

  return (
    <DebugSection title="Modals">
      <DebugButton title="Reset Groups guide" description="Resets the groups guide, letting you show it again" onPress={resetGuide} />
      <DebugButton
        title="Show Video Call preparation guide"
        description="Shows CallPreparationScreen"
        onPress={() => push(navigation, 'CallPreparationGuidelinesTop', { callType: 'video' })}
      />
      <DebugButton
        title="Show Voice Call preparation guide"
        description="Shows CallPreparationScreen"
        onPress={() => push(navigation, 'CallPreparationGuidelinesTop', { callType: 'voice' })}
      />
      <DebugButton
        title="Show Premium Cap reset info"
        description="Show the premium cap reset info modal."
        onPress={() => go(navigation, 'PremiumCapResetInfo')}
      />
    </DebugSection>
  );
}
