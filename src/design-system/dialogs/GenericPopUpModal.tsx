import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { CloseButton } from '../buttons/CloseButton';
import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { StandardButton } from '../buttons/StandardButton';
import { useHeldFocus } from './useHeldFocus';
import { TransparentStatusBar } from '../layout/TransparentStatusBar';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { BodyBold } from '../typography/BodyBold';
import { H3 } from '../typography/H3';
import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';
import { useTranslate } from '@/localisation/useTranslate';

interface PopUpButton {
  type?: 'primary' | 'secondary';
  translate: TranslationKey;
  onPress: () => void;
  testID?: string;
}

interface GenericPopUpModalProps {
  translateHeader?: TranslationKey;
  translateHeaderParams?: TranslationParams;
  translateMessage: TranslationKey;
  translateMessageParams?: TranslationParams;
  translateSecondMessage?: TranslationKey;
  translateSecondMessageParams?: TranslationParams;
  buttons?: readonly PopUpButton[];
  onClose?: () => void;
  /** A picture above the heading. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  noCloseButton?: boolean;
}

/** A card in the middle of the screen; whatever it covers still shows around it. */
export function GenericPopUpModal({
  translateHeader,
  translateHeaderParams,
  translateMessage,
  translateMessageParams,
  translateSecondMessage,
  translateSecondMessageParams,
  buttons = [],
  onClose = () => undefined,
  icon,
  style,
  noCloseButton = false,
}: GenericPopUpModalProps) {
  const translate = useTranslate();
  const { height } = useWindowDimensions();
  const card = useRef<View>(null);
  useHeldFocus(card, onClose);

  return (
    <View style={styles.layer}>
      <TransparentStatusBar />
      <KeyboardDismissingPressable role="none" accessible={false} tabIndex={-1} onPress={onClose} style={styles.outside} />
      <View
        ref={card}
        role="dialog"
        aria-modal
        aria-label={translateHeader && translate(translateHeader, translateHeaderParams)}
        tabIndex={-1}
        onAccessibilityEscape={onClose}
        style={[styles.card, { maxHeight: height * 0.85 }, style]}
      >
        <ScrollView alwaysBounceVertical={false} style={styles.scroll} contentContainerStyle={styles.content}>
          {!noCloseButton && <CloseButton testID="closeButtonGenericModal" onPress={onClose} style={styles.close} />}
          {icon}
          {translateHeader && <H3 translate={translateHeader} translateParams={translateHeaderParams} style={styles.centred} />}
          <Body translate={translateMessage} translateParams={translateMessageParams} style={styles.centred} />
          {translateSecondMessage && (
            <BodyBold translate={translateSecondMessage} translateParams={translateSecondMessageParams} style={styles.centred} />
          )}
          {buttons.map(({ type = 'primary', ...button }) => (
            <StandardButton
              key={button.translate}
              {...button}
              style={[styles.button, type === 'secondary' && styles.secondary]}
              textStyle={type === 'secondary' && styles.secondaryText}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SpacingScale.lg },
  outside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  card: { width: '100%', maxWidth: 440, borderRadius: 20, backgroundColor: Colors.white },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', gap: SpacingScale.sm, padding: SpacingScale.md, paddingBottom: SpacingScale.lg },
  close: { alignSelf: 'flex-end', height: 44 },
  centred: { textAlign: 'center' },
  button: { marginTop: SpacingScale.md },
  secondary: { backgroundColor: 'transparent' },
  secondaryText: { color: Colors.secondary },
});
