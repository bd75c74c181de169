import { StyleSheet, View } from 'react-native';

import { useUser } from '@/core/user/useUser';
import { TextButton } from '@/design-system/buttons/TextButton';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { Caption } from '@/design-system/typography/Caption';
import { useDates } from '@/localisation/useDates';

/** The name and the date of birth by which the insurer will look for the patient. */
export function PersonalInformationCard({ onEdit }: { onEdit: () => void }) {
  const { first_name, last_name, patient_profile } = useUser();
  const dates = useDates();
  const { birthday } = patient_profile;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Caption translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.FULL_NAME" color={Colors.secondary} />
          <Body>{`${first_name} ${last_name}`}</Body>
        </View>
        <TextButton translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.EDIT" onPress={onEdit} />
      </View>
      <View>
        <Caption translate="TRANSLATION.COVERAGE_ACTIVITY.INTRO.DATE_OF_BIRTH" color={Colors.secondary} />
        <Body>{birthday ? dates.localizedBirthDate(birthday) : '–'}</Body>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md, borderRadius: 12, backgroundColor: blue._10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SpacingScale.md },
  words: { flexGrow: 1, flexShrink: 1 },
});
