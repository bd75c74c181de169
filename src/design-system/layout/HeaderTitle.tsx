import type { BaseTextProps } from '../typography/BaseText';
import { Overline } from '../typography/Overline';

const centred = { textAlign: 'center' } as const;

/** A header's title. It hardly grows with the system's text size: headers do not grow with it, and have buttons on both sides. */
export const HeaderTitle = (props: BaseTextProps) => (
  <Overline role="heading" numberOfLines={2} maxFontSizeMultiplier={1.3} style={centred} {...props} />
);
