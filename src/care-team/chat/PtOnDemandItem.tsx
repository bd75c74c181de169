import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/chat/book-a-call.svg';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { MessageContainerPressable } from './messages/MessageContainer';
import { MessageDivider } from './messages/MessageDivider';

/** The chat is closed: a paid consultation opens it again. */
export const PtOnDemandItem = ({ onOpenPayment }: { onOpenPayment: () => void }) => (
  <View style={styles.item}>
    <MessageDivider translate="TRANSLATION.CHAT_CLOSED" />
    <MessageContainerPressable outbound={false} isLastInGroup onPress={onOpenPayment}>
      <Image source={picture} contentFit="contain" contentPosition="top" aria-hidden style={styles.picture} />
      <BodyBold translate="TRANSLATION.PT_ON_DEMAND.MESSAGE.TITLE_2" style={styles.words} />
      <BaseButton
        translate="TRANSLATION.PT_ON_DEMAND.PRICE.TITLE"
        uppercase
        variant={TypographyType.OVERLINE2}
        onPress={onOpenPayment}
        outerStyle={styles.row}
        style={styles.button}
        textStyle={styles.label}
        pressedStyle={styles.pressed}
      />
    </MessageContainerPressable>
  </View>
);

const styles = StyleSheet.create({
  item: { ...readingColumn, paddingHorizontal: DefaultScreenPadding },
  picture: { width: '100%', aspectRatio: 249 / 140 },
  words: { marginVertical: SpacingScale.sm2 },
  row: { justifyContent: 'flex-start' },
  button: { minWidth: 176, minHeight: 44, paddingHorizontal: SpacingScale.md, borderRadius: 28, backgroundColor: Colors.strongBlue },
  label: { color: Colors.white },
  pressed: { backgroundColor: Colors.strongBluePressed },
});
