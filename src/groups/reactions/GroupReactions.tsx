import { Image } from 'expo-image';
import { useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { useTranslate } from '@/localisation/useTranslate';
import { useHeldScroll } from '@/platform/heldScroll';

import { drawings } from '../parts/drawings';
import { reactionTypes, type ReactionType } from '../post';
import { createFinger } from './finger';
import { closedPicker, movePicker } from './picker';
import { ReactionButtons } from './ReactionButtons';
import { ReactionPicker } from './ReactionPicker';
import { reactions } from './reactions';

interface GroupReactionsProps {
  own: ReactionType | undefined;
  /** Called with the reaction that the patient has already given, it takes that back. */
  onChoose: (type: ReactionType) => void;
}

/** A press likes the post, or takes back what the patient has given. A longer one opens all reactions, on which the finger slides. */
export function GroupReactions({ own, onChoose }: GroupReactionsProps) {
  const translate = useTranslate();
  const place = useRef<View>(null);
  const [picker, lead] = useReducer(movePicker, closedPicker);
  const [finger] = useState(() => createFinger(lead));
  useHeldScroll(place, picker.phase === 'open');

  const shown = picker.isChoosing ? picker.chosen : own;
  return (
    <View ref={place} {...finger.panHandlers} style={styles.place}>
      <KeyboardDismissingPressable
        aria-pressed={own !== undefined}
        accessibilityState={{ selected: own !== undefined }} // phones do not know `aria-pressed`
        accessibilityActions={reactionTypes.map(name => ({ name, label: translate(reactions[name].label) }))}
        onAccessibilityAction={({ nativeEvent }) => {
          const type = reactionTypes.find(name => name === nativeEvent.actionName);
          if (type) onChoose(type);
        }}
        delayLongPress={250}
        onPress={() => onChoose(own ?? 'like')}
        onLongPress={finger.hold}
        onPressOut={finger.leave}
        style={styles.button}
      >
        <View style={styles.icon}>
          {shown ? (
            <Image source={reactions[shown].picture} contentFit="contain" aria-hidden style={styles.picture} />
          ) : (
            <LineDrawing path={drawings.like} color={Colors.tipColor} />
          )}
        </View>
        <BodySmallBold
          translate={shown ? reactions[shown].label : reactions.like.label}
          color={shown ? reactions[shown].color : Colors.tipColor}
        />
      </KeyboardDismissingPressable>
      <ReactionButtons own={own} onChoose={onChoose} />
      {picker.phase !== 'closed' && (
        <ReactionPicker
          picker={picker}
          onClosed={() => {
            if (picker.chosen) onChoose(picker.chosen);
            lead('end');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, zIndex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SpacingScale.sm, minHeight: 48, userSelect: 'none' },
  icon: { pointerEvents: 'none' }, // the picture is replaced during the touch, which would end with it
  picture: { width: 34, height: 32 },
});
