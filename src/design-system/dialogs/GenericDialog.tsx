import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';
import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { HTML } from '../content/HTML';
import { TextPresets } from '../content/TextPresets';
import { KeyboardAvoidingView } from '../layout/KeyboardAvoidingView';
import { VerticalSpace } from '../layout/VerticalSpace';
import { blue, Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';
import { Overline } from '../typography/Overline';
import { useHeldFocus } from './useHeldFocus';
import { usePopOwnRoute } from './usePopOwnRoute';

/** Centred unless `LEFT`. */
export enum TitlePosition {
  LEFT,
  CENTER,
}

export interface GenericDialogButton {
  translateLabel: TranslationKey;
  onPress?: () => unknown;
  color?: string;
  /** Whether the dialog closes after `onPress` has been called. */
  shouldPop?: boolean;
}

export interface GenericDialogProps {
  buttons?: readonly GenericDialogButton[];
  buttonsStyle?: StyleProp<ViewStyle>;
  /** The title when there is no `translateHeader`. */
  header?: string;
  translateHeader?: TranslationKey;
  /** The message when there is no `translateMessage`; an HTML text with `htmlParseMessage`. */
  message?: string;
  translateMessage?: TranslationKey;
  translateMessageParams?: TranslationParams;
  messageComponent?: ReactNode;
  iconLeft?: ReactNode;
  iconCenter?: ReactNode;
  iconRight?: ReactNode;
  headerColor?: string;
  titlePosition?: TitlePosition;
  centeredModal?: boolean;
  htmlParseMessage?: boolean;
  modalTestId?: string;
  testID?: string;
  avoidKeyboard?: boolean;
  smallHeader?: boolean;
  closeOnTouchOutside?: boolean;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** Called whenever the dialog closes itself. */
  onModalHide?: () => void;
}

/** A small message over the screen. It stands in a route of its own and closes that route. */
export function GenericDialog({
  buttons = [],
  buttonsStyle,
  header,
  translateHeader,
  message,
  translateMessage,
  translateMessageParams,
  messageComponent,
  iconLeft,
  iconCenter,
  iconRight,
  headerColor,
  titlePosition = TitlePosition.CENTER,
  centeredModal = true,
  htmlParseMessage = false,
  modalTestId,
  testID = modalTestId,
  avoidKeyboard = false,
  smallHeader = false,
  closeOnTouchOutside = true,
  textContainerStyle,
  onModalHide,
}: GenericDialogProps) {
  const translate = useTranslate();
  const pop = usePopOwnRoute();
  const card = useRef<View>(null);
  const { width, fontScale } = useWindowDimensions();
  const isNarrow = width / fontScale < 300; // two buttons side by side would overlap
  const isLeft = titlePosition === TitlePosition.LEFT;
  const title = translateHeader ? translate(translateHeader) : header;

  function close() {
    onModalHide?.();
    pop();
  }
  function closeFromOutside() {
    if (closeOnTouchOutside) close();
  }
  function press({ onPress, shouldPop = true }: GenericDialogButton) {
    const pending = onPress?.();
    if (shouldPop) close();
    return pending;
  }
  useHeldFocus(card, closeFromOutside);

  const dialog = (
    <View testID={testID} style={styles.root}>
      <KeyboardDismissingPressable role="none" accessible={false} tabIndex={-1} onPress={closeFromOutside} style={styles.backdrop} />
      <View
        ref={card}
        role="dialog"
        aria-modal
        aria-label={title}
        tabIndex={-1}
        onAccessibilityEscape={closeFromOutside}
        style={[styles.card, !centeredModal && styles.raised]}
      >
        <View style={[styles.band, smallHeader && styles.smallBand, { backgroundColor: headerColor }]} />
        <View style={styles.icons}>
          <View>{iconLeft}</View>
          <View>{iconCenter}</View>
          <View>{iconRight}</View>
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false} style={styles.scroll}>
          <View style={[styles.texts, isLeft && styles.start, textContainerStyle]}>
            <H3 style={[styles.title, !isLeft && styles.centred]}>{title}</H3>
            {htmlParseMessage
              ? Boolean(message) && (
                  <>
                    <VerticalSpace />
                    <HTML source={{ html: message ?? '' }} baseStyle={TextPresets.B2} />
                    <VerticalSpace />
                  </>
                )
              : (messageComponent ?? (
                  <Body
                    translate={translateMessage}
                    translateParams={translateMessageParams}
                    style={[styles.message, !isLeft && styles.centred]}
                  >
                    {message}
                  </Body>
                ))}
          </View>
          <View style={[styles.buttons, isNarrow && styles.stacked, buttonsStyle]}>
            {buttons.map((button, index) => (
              <KeyboardDismissingPressable
                key={button.translateLabel}
                testID={`genericModalButton-${index}`}
                onPress={() => press(button)}
                style={[styles.button, buttons.length > 1 && styles.lined, index === buttons.length - 1 && styles.last]}
              >
                <Overline translate={button.translateLabel} color={button.color ?? blue._100} style={styles.label} />
              </KeyboardDismissingPressable>
            ))}
          </View>
        </ScrollView>
      </View>
    </View>
  );
  return avoidKeyboard ? <KeyboardAvoidingView>{dialog}</KeyboardAvoidingView> : dialog;
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: SpacingScale.xl },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 400,
    maxHeight: 500,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  raised: { transform: [{ translateY: -36 }] },
  band: { height: 52, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  smallBand: { height: 24 },
  icons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginHorizontal: 26, marginTop: -20 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  texts: { marginHorizontal: 20, alignItems: 'center' },
  start: { alignItems: 'flex-start' },
  title: { maxWidth: '100%', marginTop: SpacingScale.md },
  message: { marginTop: SpacingScale.sm, marginBottom: SpacingScale.md },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row' },
  stacked: { flexDirection: 'column' },
  button: {
    flex: 1,
    flexBasis: 'auto',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: SpacingScale.sm,
    paddingHorizontal: SpacingScale.sm,
    marginBottom: SpacingScale.sm,
    borderColor: blue._10,
  },
  lined: { borderTopWidth: 1, borderRightWidth: 1 },
  last: { borderRightWidth: 0 },
  label: { marginTop: 10, textAlign: 'center' },
});
