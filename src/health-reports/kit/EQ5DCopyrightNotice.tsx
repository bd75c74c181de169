import { StyleSheet } from 'react-native';

import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';

/** Owed wherever the EQ-5D is shown. */
export const EQ5DCopyrightNotice = () => (
  <Caption translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.COPYRIGHT_NOTICE" color={dark_blue._50} style={styles.notice} />
);

const styles = StyleSheet.create({ notice: { marginTop: SpacingScale.md, textAlign: 'center' } });
