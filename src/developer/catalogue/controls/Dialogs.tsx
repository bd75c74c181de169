import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { push } from '@/core/navigation/go';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ActivityFeedbackModal } from '@/design-system/dialogs/ActivityFeedbackModal';
import { GenericDialog, type GenericDialogProps } from '@/design-system/dialogs/GenericDialog';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { red } from '@/design-system/tokens/colors';

import { Control } from './Sample';

const question: GenericDialogProps = {
  translateHeader: 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER',
  translateMessage: 'TRANSLATION.ERROR_MESSAGES.DEFAULT',
  headerColor: red._10,
  iconCenter: <ExclamationIcon />,
  buttons: [{ translateLabel: 'TRANSLATION.CANCEL' }, { translateLabel: 'TRANSLATION.TRY_AGAIN' }],
};
const quiz: GenericDialogProps = {
  header: 'HTML',
  message: '<p>Bend your <b>knees</b>, keep your <i>back</i> straight:</p><ul><li>slowly</li><li>without pain</li></ul>',
  htmlParseMessage: true,
  smallHeader: true,
  buttons: [{ translateLabel: 'TRANSLATION.OK' }],
};
const feedback = ['done', 'locked', 'library', 'polling'] as const;

export function Dialogs() {
  const navigation = useNavigation();
  const show = (dialog: ReactElement) => push(navigation, 'GenericDialog', { component: () => dialog });

  return (
    <>
      <Control name="GenericDialog">
        <TextButton onPress={() => show(<GenericDialog {...question} />)}>two buttons</TextButton>
        <TextButton onPress={() => show(<GenericDialog {...quiz} />)}>HTML, small band</TextButton>
      </Control>
      <Control name="ActivityFeedbackModal">
        {feedback.map(type => (
          <TextButton key={type} onPress={() => show(<ActivityFeedbackModal type={type} />)}>
            {type}
          </TextButton>
        ))}
      </Control>
    </>
  );
}
