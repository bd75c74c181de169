import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';
import { useTranslate } from '@/localisation/useTranslate';

import { blue, DefaultTextHue } from '../tokens/colors';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';
import type { ArgumentsFor } from '../typography/translated';
import { HTML } from './HTML';
import { escapeMarkup } from './markup';

interface FormattedTextProps {
  translateParams?: TranslationParams;
  /** Told the target of a pressed link: a code such as "SUPPORT", or an address. */
  onLinkPress?: (href: string) => void;
  variant?: TypographyType;
  color?: string;
  linkColor?: string;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  boldStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const elements = ['a', 'b', 'br', 'ul', 'li'];

const escaped = (params: TranslationParams) =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, typeof value === 'string' ? escapeMarkup(value) : value]));

/** A translated text with links, bold words and lists in it. */
export function FormattedText<Key extends TranslationKey>(props: FormattedTextProps & { translate: Key } & ArgumentsFor<Key>) {
  const {
    translate,
    translateParams = {},
    onLinkPress,
    variant = TypographyType.BODY,
    color = DefaultTextHue,
    linkColor = blue._100,
    textStyle,
    linkStyle,
    boldStyle,
    style,
  }: FormattedTextProps & { translate: TranslationKey } = props;
  const textOf = useTranslate();

  return (
    <View style={style}>
      <HTML
        source={{ html: textOf(translate, escaped(translateParams)) }}
        only={elements}
        baseStyle={[TypographyStyles[variant], { color }, textStyle]}
        tagsStyles={{ a: [{ color: linkColor }, linkStyle], b: boldStyle }}
        onLinkPress={onLinkPress}
      />
    </View>
  );
}
