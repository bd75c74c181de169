import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Subtitle } from '@/design-system/typography/Subtitle';

/** Says below a date field how a date is written. */
export function DateHelp() {
  return (
    <Subtitle
      translate="TRANSLATION.INPUT_PLACEHOLDER.DATE_HELPTEXT"
      color={Colors.secondary}
      style={{ marginTop: SpacingScale.xsm, marginLeft: SpacingScale.md }}
    />
  );
}
