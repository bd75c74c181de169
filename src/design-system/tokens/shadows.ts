import { Colors, dark_blue } from './colors';

/** Shadows of views, and `text` for words on pictures. The last two digits of a colour are its opacity. */
export const Shadows = {
  button: { boxShadow: `8px 5px 8px ${Colors.defaultShadow}4D` },
  titleBar: { boxShadow: `0px 2px 9px ${Colors.black}0D` },
  text: { textShadowColor: 'rgba(0,0,0,0.75)', textShadowOffset: { width: 0, height: 2 }, textShadowRadius: 6 },
  card: { boxShadow: `6px 6px 8px ${dark_blue._80}26` },
  toggleButton: { boxShadow: `3px 1px 4px ${Colors.defaultShadow}26` },
} as const;
