import { StyleSheet, View } from 'react-native';

import type { USInsurance } from '@/core/insurance/insurance';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { Overline } from '@/design-system/typography/Overline';
import { Subtitle } from '@/design-system/typography/Subtitle';
import type { TranslationKey } from '@/localisation/textKeys';

interface InsuranceCardProps {
  title: TranslationKey;
  noInsuranceText: TranslationKey;
  insurance: Pick<USInsurance, 'insurance_company_name' | 'member_id'> | null | undefined;
}

/** One insurer, with the number on the patient's card. */
export function InsuranceCard({ title, noInsuranceText, insurance }: InsuranceCardProps) {
  if (!insurance) return <Subtitle translate={noInsuranceText} color={Colors.secondary} />;
  return (
    <View style={styles.insurer}>
      <Subtitle translate={title} />
      <View style={styles.box}>
        <Overline color={dark_blue._60}>{insurance.insurance_company_name}</Overline>
        <BodyBold>{insurance.member_id}</BodyBold>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  insurer: { gap: SpacingScale.sm },
  box: { gap: SpacingScale.xsm, padding: SpacingScale.md, borderRadius: 12, backgroundColor: blue._10 },
});
