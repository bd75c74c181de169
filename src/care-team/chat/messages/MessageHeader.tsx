import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';

import type { ChatMessage } from '../message';

/** Who wrote the messages that follow. */
export const MessageHeader = ({ from }: Pick<ChatMessage, 'from'>) => (
  <View style={styles.row}>
    {from.avatar ? <Image source={from.avatar} aria-hidden style={styles.avatar} /> : null}
    <Caption>{`${from.first_name} ${from.last_name}`}</Caption>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, marginBottom: SpacingScale.sm },
  avatar: { width: 24, height: 24, borderRadius: 12 },
});
