import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';
import { fontFamilyByWeight } from '../typography/fonts';
import { getMaxFontSizeMultiplier } from '../typography/getMaxFontSizeMultiplier';
import { TextLink } from './TextLink';
import { isSafeTarget, readMarkup, type Markup, type MarkupElement } from './markup';

interface HTMLProps {
  source: { html: string };
  baseStyle?: StyleProp<TextStyle>;
  /** Styles by element name, over the element's own look. */
  tagsStyles?: Record<string, StyleProp<TextStyle>>;
  /** Styles by the class that the text gives an element. */
  classesStyles?: Record<string, StyleProp<TextStyle>>;
  defaultTextProps?: TextProps;
  /** Told the link's target as it is written; links are never opened here. */
  onLinkPress?: (href: string) => void;
  /** Leaves out all other elements, with what they hold. */
  only?: readonly string[];
}

/** Stands on its own lines; everything else runs with the text. */
const blocks = new Set(
  'address article aside blockquote dd div dl dt figure figcaption footer h1 h2 h3 h4 h5 h6 header hr li main ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);
/** Holds no words for the patient. */
const silent = new Set(
  'audio button canvas embed form head iframe input link math meta noscript object script select style svg template textarea title video'.split(
    ' ',
  ),
);

const { fontSize, lineHeight, fontFamily } = TypographyStyles[TypographyType.H4];
const heading = { fontSize, lineHeight, fontFamily };
const looks: Record<string, TextStyle> = {
  a: { color: blue._100 },
  em: { fontStyle: 'italic' },
  i: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  h5: heading,
  h6: heading,
};

/** Bold is the next heavier file of the typeface. */
const bold = (around: TextStyle) => ({
  fontFamily: !around.fontFamily || around.fontFamily === fontFamilyByWeight[500] ? fontFamilyByWeight[700] : fontFamilyByWeight[900],
});

const isBlock = (node: Markup): node is MarkupElement => typeof node !== 'string' && blocks.has(node.name);

/** An HTML text drawn with the app's own views and fonts. White space and line breaks show as written. */
export function HTML({ source, baseStyle, tagsStyles = {}, classesStyles = {}, defaultTextProps, onLinkPress, only }: HTMLProps) {
  const base = StyleSheet.flatten<TextStyle>(baseStyle) ?? {};
  const textProps: TextProps = {
    maxFontSizeMultiplier: getMaxFontSizeMultiplier(base.fontSize),
    allowFontScaling: true,
    selectable: false,
    ...defaultTextProps,
  };
  const isDrawn = (node: Markup) =>
    typeof node === 'string' || (!silent.has(node.name) && (only === undefined || only.includes(node.name)));

  const ownStyle = ({ name, attributes }: MarkupElement, around: TextStyle): TextStyle =>
    StyleSheet.flatten<TextStyle>([
      name === 'b' || name === 'strong' ? bold(around) : looks[name],
      tagsStyles[name],
      (attributes.class ?? '').split(' ').map(each => classesStyles[each]),
    ]) ?? {};

  /** What runs with the text. Each piece takes its looks from the text around it and adds its own. */
  const inline = (nodes: Markup[], around: TextStyle): ReactNode[] =>
    nodes.filter(isDrawn).map((node, index) => {
      if (typeof node === 'string') return node;
      if (node.name === 'br') return '\n';
      const own = ownStyle(node, around);
      const children = inline(node.children, { ...around, ...own });
      const { href } = node.attributes;
      if (node.name === 'a' && href !== undefined && onLinkPress) {
        const open = () => {
          if (isSafeTarget(href)) onLinkPress(href);
        };
        return (
          <TextLink key={index} style={own} onPress={open}>
            {children}
          </TextLink>
        );
      }
      return (
        <Text key={index} style={own}>
          {children}
        </Text>
      );
    });

  const block = (element: MarkupElement, around: TextStyle, marker: string): ReactNode => {
    const style = { ...around, ...ownStyle(element, around) };
    const content = flow(element.children, style, element.name);
    const level = /^h([1-6])$/.exec(element.name)?.[1];

    if (element.name === 'hr') return <View style={styles.rule} />;
    if (element.name === 'ul' || element.name === 'ol') {
      return (
        <View role="list" style={styles.list}>
          {content}
        </View>
      );
    }
    if (element.name === 'li') {
      return (
        <View role="listitem" style={styles.item}>
          <Text {...textProps} style={style}>
            {marker}
          </Text>
          <View style={styles.itemContent}>{content}</View>
        </View>
      );
    }
    return level ? (
      <View role="heading" aria-level={Number(level)}>
        {content}
      </View>
    ) : (
      <View style={styles.flow}>{content}</View>
    );
  };

  /** Blocks one under another, and between them the runs of text. */
  const flow = (nodes: Markup[], style: TextStyle, parent = ''): ReactNode[] => {
    const drawn: ReactNode[] = [];
    let run: Markup[] = [];
    let count = 0;
    const endRun = () => {
      const hasWords = run.some(node => typeof node !== 'string' || node.trim() !== '');
      if (hasWords) {
        drawn.push(
          <Text key={drawn.length} {...textProps} style={style}>
            {inline(run, style)}
          </Text>,
        );
      }
      run = [];
    };
    for (const node of nodes.filter(isDrawn)) {
      if (!isBlock(node)) {
        run.push(node);
        continue;
      }
      endRun();
      if (node.name === 'li') count += 1;
      drawn.push(<View key={drawn.length}>{block(node, style, parent === 'ol' ? `${count}.` : '•')}</View>);
    }
    endRun();
    return drawn;
  };

  return <View style={styles.flow}>{flow(readMarkup(source.html), base)}</View>;
}

const styles = StyleSheet.create({
  flow: { gap: SpacingScale.sm2 },
  list: { gap: SpacingScale.xsm },
  item: { flexDirection: 'row', gap: SpacingScale.sm },
  itemContent: { flex: 1 },
  rule: { height: 1, backgroundColor: blue._20 },
});
