import { StyleSheet } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { TextLink } from '../content/TextLink';
import { CheckmarkBadge } from '../icons/CheckmarkBadge';
import { LockPicture } from '../icons/LockPicture';
import { blue, green } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { GenericDialog, type GenericDialogProps } from './GenericDialog';

interface ActivityFeedbackModalProps extends GenericDialogProps {
  type: 'done' | 'locked' | 'library' | 'peek' | 'polling';
  /** Opens the activity library from the sentence of "library". */
  onPressLink?: () => void;
  onClose?: () => void;
}

const done = { headerColor: green._10, iconCenter: <CheckmarkBadge /> };
const locked = { headerColor: blue._10, iconCenter: <LockPicture /> };

const presets: Record<ActivityFeedbackModalProps['type'], GenericDialogProps> = {
  done: {
    ...done,
    translateHeader: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.HEADER',
    translateMessage: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.DONE_TEXT',
  },
  library: { ...done, translateHeader: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.HEADER' },
  locked: {
    ...locked,
    translateHeader: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LOCKED_TITLE',
    translateMessage: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LOCKED_TEXT',
  },
  peek: {
    ...locked,
    translateHeader: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.PEEK_TITLE',
    translateMessage: 'TRANSLATION.ACTIVITIES_ITEM_MESSAGES.PEEK_TEXT',
  },
  polling: { ...locked, translateHeader: 'TRANSLATION.LOADING.SHORTER_DELAY' },
};

function LibrarySentence({ onPressLink = () => undefined }: Pick<ActivityFeedbackModalProps, 'onPressLink'>) {
  const translate = useTranslate();
  return (
    <Body style={styles.sentence}>
      {translate('TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LESSON_EXERCISE_TEXT_ONE')}{' '}
      <TextLink onPress={onPressLink} style={styles.link}>
        {translate('TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LINK_TEXT')}
      </TextLink>{' '}
      {translate('TRANSLATION.ACTIVITIES_ITEM_MESSAGES.LESSON_TEXT_TWO')}
    </Body>
  );
}

/** Tells why an activity of the plan does not open, or that it is done. */
export function ActivityFeedbackModal({ type, onPressLink, onClose, ...own }: ActivityFeedbackModalProps) {
  return (
    <GenericDialog
      buttons={[{ translateLabel: 'TRANSLATION.OK', onPress: onClose }]}
      messageComponent={type === 'library' ? <LibrarySentence onPressLink={onPressLink} /> : undefined}
      {...presets[type]}
      {...own}
    />
  );
}

const styles = StyleSheet.create({
  sentence: { marginTop: SpacingScale.sm, marginBottom: SpacingScale.md, textAlign: 'center' },
  link: { color: blue._100 },
});
