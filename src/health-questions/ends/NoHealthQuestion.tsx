import { useNavigation } from '@react-navigation/native';

import { getAppContactSupportUrl } from '@/core/config/marketRules';
import type { NoHealthQuestionData } from '@/core/health-questions/questions';
import { push } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { FormattedText } from '@/design-system/content/FormattedText';

import { QuestionTitle } from '../parts/QuestionTitle';

/** The joint that hurts is not treated. */
export function NoHealthQuestion({ data }: { data: NoHealthQuestionData }) {
  const navigation = useNavigation();
  const appConfig = useAppConfig();

  function openLink(target: string) {
    if (target !== 'SUPPORT') return;
    const url = getAppContactSupportUrl(appConfig);
    push(navigation, 'WebView', { title: '', url, showCloseButton: true, showBackButton: false, analyticsParams: { title: '', url } });
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <FormattedText translate={data.body} onLinkPress={openLink} />
    </>
  );
}
