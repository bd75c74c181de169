import { StyleSheet, View } from 'react-native';

import { LinkedText } from '@/design-system/content/LinkedText';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { Caption } from '@/design-system/typography/Caption';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { useTranslate } from '@/localisation/useTranslate';

import type { ShownMessage } from '../daySections';
import type { MessageOf } from '../message';
import { MessageHeader } from './MessageHeader';
import { MessageIcon } from './MessageIcon';

/** The physiotherapist's answer to what the patient said about an exercise or a weekly report. */
export function ActivityMessage({ message }: { message: ShownMessage & MessageOf<'activity'> }) {
  const translate = useTranslate();
  const { activity_name, exercise, translations, week_number, comment } = message.included.activity;
  const isReport = activity_name === 'weekly_health_report';
  // An exercise's name is the one that the service knows it by; patients know its title.
  const title = isReport ? translate('TRANSLATION.WEEKLY_FOLLOW_UP') : (translations.title ?? exercise?.name);

  return (
    <>
      {message.isFirstInGroup && <MessageHeader from={message.from} />}
      <View style={styles.quote}>
        <View style={styles.row}>
          <MessageIcon name={isReport ? 'report' : 'exercise'} size={28} />
          <View style={styles.words}>
            <Subtitle>{title}</Subtitle>
            {isReport && <Caption translate="TRANSLATION.WEEK" translateParams={{ week: week_number }} />}
          </View>
        </View>
        <View>
          <Caption translate="TRANSLATION.YOU" color={dark_blue._70} />
          <BodySmall>{comment}</BodySmall>
        </View>
      </View>
      <View style={[styles.row, styles.reply]}>
        <MessageIcon name="reply" size={16} />
        <Caption translate="TRANSLATION.REPLY" color={dark_blue._70} />
      </View>
      <LinkedText text={message.body ?? ''} linkColor={Colors.strongBlue} />
    </>
  );
}

const styles = StyleSheet.create({
  quote: { gap: SpacingScale.sm2, padding: SpacingScale.sm2, borderRadius: 20, backgroundColor: dark_blue._10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  words: { flexShrink: 1 },
  reply: { marginTop: SpacingScale.sm2, marginBottom: SpacingScale.xsm },
});
