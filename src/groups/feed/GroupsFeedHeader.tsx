import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { useDates } from '@/localisation/useDates';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupDates } from '../groupDates';

/** Since when the group goes, how long it will, and the way out of it. */
export function GroupsFeedHeader({ groupDates }: { groupDates?: GroupDates }) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const dates = useDates();

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <H2 aria-level={1} translate="TRANSLATION.GROUP_FEED.HEADER" style={styles.title} />
        <KeyboardDismissingPressable
          aria-label={translate('TRANSLATION.GROUP_LEAVE.BUTTON')}
          onPress={() => push(navigation, 'GroupActions')}
          style={styles.more}
        >
          <Glyph name="ellipsis" solid />
        </KeyboardDismissingPressable>
      </View>
      {groupDates && (
        <>
          <Body
            translate="TRANSLATION.GROUP_FEED.SUBTITLE"
            translateParams={{ date: dates.localizedDateFormatLong(groupDates.startedAt) }}
          />
          <Body translate="TRANSLATION.GROUP_FEED.TIME_REMAINING" translateParams={groupDates.remaining} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SpacingScale.md, paddingTop: SpacingScale.md },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  more: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
