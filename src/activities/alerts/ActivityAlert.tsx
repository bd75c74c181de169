import { AlertBox } from '@/design-system/forms/AlertBox';
import { dark_blue } from '@/design-system/tokens/colors';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { Translation } from '@/design-system/typography/translated';
import type { TranslationKey } from '@/localisation/textKeys';

/** One note about the treatment. */
export const ActivityAlert = <Key extends TranslationKey>(props: Translation<Key>) => (
  <AlertBox>
    <BodyBold {...props} color={dark_blue._90} />
  </AlertBox>
);
