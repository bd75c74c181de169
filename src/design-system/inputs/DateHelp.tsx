import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Subtitle } from '../typography/Subtitle';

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
