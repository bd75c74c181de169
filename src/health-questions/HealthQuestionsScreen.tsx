import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { giveUpWay, nextOnWay, openQuestions, sendAnswers, storeWay } from '@/core/health-questions/answers';
import { formatAnswers } from '@/core/health-questions/formatAnswers';
import { useHealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { getQuestion } from '@/core/health-questions/questionRepository';
import type { HealthQuestionData } from '@/core/health-questions/questions';
import { Tag } from '@/core/health-questions/tag';
import { useClosing } from '@/core/navigation/useClosing';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';

import { HealthQuestion } from './HealthQuestion';
import { QuestionHeaderHeight } from './parts/headerHeight';
import type { HealthQuestionParams, HealthQuestionsScreenProps } from './routes';

type Routes = Record<string, HealthQuestionParams>;

const start: readonly Tag[] = [];

/** One question of the intake on a page of its own, so that going back finds each as it was left. */
export default function HealthQuestionsScreen({
  isTreatmentSwitching = false,
  testID = 'healthQuestions',
  ...flow
}: HealthQuestionsScreenProps) {
  const { questionTag = Tag.SEEK_HELP_FOR, passed = start } = useRoute<RouteProp<Routes>>().params ?? {};
  const { repository } = useHealthQuestionsContext();
  const headerHeight = useContext(QuestionHeaderHeight);

  return (
    <SafeAreaView testID={testID} edges={['left', 'right', 'bottom']} style={styles.page}>
      <View style={[styles.belowHeader, { paddingTop: headerHeight }]}>
        {repository ? (
          <Question data={getQuestion(repository, questionTag)} passed={passed} {...flow} />
        ) : (
          <LoadQuestions isTreatmentSwitching={isTreatmentSwitching} />
        )}
      </View>
    </SafeAreaView>
  );
}

/** The flows load the questions before they open the first; a page opened otherwise does it itself. */
function LoadQuestions({ isTreatmentSwitching }: { isTreatmentSwitching: boolean }) {
  const { loadRepository } = useHealthQuestionsContext();
  const questions = useQuery({
    queryKey: ['health-questions', isTreatmentSwitching],
    gcTime: 0,
    retry: false,
    queryFn: () => loadRepository(isTreatmentSwitching).then(() => true),
  });
  return questions.isError ? <LoadFailed onRetry={questions.refetch} /> : <ActivityIndicator size="large" />;
}

interface QuestionProps extends HealthQuestionsScreenProps {
  data: HealthQuestionData;
  passed: readonly Tag[];
}

function Question({ data, passed, onAnswered, nextRoute }: QuestionProps) {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const { name } = useRoute();
  const { setProgress, setTag } = useHealthQuestionsContext();
  const appConfig = useAppConfig();
  const user = useUser();
  const { escalateError } = useApi();
  const { whileSending, isSending } = useStaysWhileSending();

  /**
   * Opens a question, and on top of it those that followed when the patient was taken elsewhere, or could not send the answers. So the
   * patient resumes at the same question, and can still go back from there.
   */
  function open(tag: Tag | undefined, before: readonly Tag[]) {
    if (tag === undefined) return;
    navigation.push(nextRoute ?? name, { questionTag: tag, passed: before, analyticsParams: { questionName: Tag[tag] } });
    open(nextOnWay(tag), [...before, tag]);
  }

  const goOnWhereLeft = useEffectEvent(() => {
    if (passed.length > 0) return;
    openQuestions(user);
    open(nextOnWay(data.tag), [data.tag]);
  });
  useEffect(() => goOnWhereLeft(), []);

  useFocusEffect(
    useCallback(() => {
      setProgress(data.percentageDone);
      setTag(data.tag);
      if (data.percentageDone > 0) storeWay([...passed, data.tag]);
      else if (passed.length > 0) storeWay([]); // not the choice of the joint, but a page that ends the questions: nothing to resume
    }, [data, passed, setProgress, setTag]),
  );
  useClosing(giveUpWay);

  async function send() {
    if (isSending) return;
    try {
      await whileSending(() => sendAnswers(() => onAnswered(formatAnswers(appConfig))));
    } catch (error) {
      escalateError(error); // stays here with every answer kept
    }
  }

  async function goOn() {
    if (!navigation.isFocused()) return; // the patient has gone back meanwhile
    const next = data.next();
    if (next === Tag.STOP) return send();
    open(next, [...passed, data.tag]);
  }

  return (
    <LoadingView loading={isSending}>
      <HealthQuestion data={data} onNext={goOn} />
    </LoadingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  belowHeader: { flex: 1 },
});
