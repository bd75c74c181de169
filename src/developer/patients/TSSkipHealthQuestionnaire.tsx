import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { clearAnswers } from '@/core/health-questions/answers';
import { push } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { fetchAvailableJoints } from '@/core/treatment/availableJoints';
import { switchTreatmentProgram } from '@/core/treatment/switchTreatmentProgram';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { showAlert } from '@/platform/alert';

import { useAttempt } from '../parts/useAttempt';
import { dummyAnswers, dummyJoints, type DummyJoint } from './dummyAnswers';

/** Changes to the treatment of another joint without its questions. */
export default function TSSkipHealthQuestionnaire() {
  const navigation = useNavigation();
  const { api } = useApi();
  const attempt = useAttempt();
  const { id } = useUser();
  const appConfig = useAppConfig();
  const submitting = useRef(false);
  const [loading, setLoading] = useState(false);

  async function postResults(joint: DummyJoint) {
    if (submitting.current) return;
    submitting.current = true;
    setLoading(true);
    await attempt(async () => {
      await switchTreatmentProgram(api, id, dummyAnswers(joint, appConfig));
      clearAnswers();
      push(navigation, 'TSConfirmationModal', { mostPainfulJoint: joint });
    });
    submitting.current = false;
    setLoading(false);
  }

  async function onSkipHealthForm() {
    const { available } = await fetchAvailableJoints(api, id);
    const joints = dummyJoints.filter(joint => available[joint]);
    showAlert('Skip Health questionnaire', joints.length ? 'Choose joint' : 'There is no available joint to switch to', [
      { text: 'Cancel', style: 'cancel' },
      ...joints.map(joint => ({ text: joint, onPress: () => void postResults(joint) })),
    ]);
  }

  return (
    <KeyboardDismissingPressable onPress={() => attempt(onSkipHealthForm)} style={styles.button}>
      <Caption>{loading ? 'Loading...' : 'SKIP HEALTH QUESTIONNAIRE'}</Caption>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', padding: SpacingScale.sm2 } });
