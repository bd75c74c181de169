import { Overline } from '../typography/Overline';

/** A header's title, given as finished text. */
export const HeaderTitle = ({ children }: { children?: string }) => (
  <Overline uppercase role="heading" numberOfLines={2}>
    {children}
  </Overline>
);
