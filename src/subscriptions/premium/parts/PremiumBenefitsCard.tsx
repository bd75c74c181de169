import { StyleSheet, View } from 'react-native';

import { useUser } from '@/core/user/useUser';
import { isFeatureFlagEnabled } from '@/core/user/rules';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { Card } from '@/design-system/layout/Card';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import type { TranslationKey } from '@/localisation/textKeys';

const drawings = {
  progress: 'M4 18l5.5-6 4 3.5L20 7M15 7h5v5',
  exchange: 'M4 9h14M14 5l4 4-4 4M20 16H6M10 12l-4 4 4 4',
  book: 'M12 7c-2-1.7-4.7-2-8-2v12.5c3.3 0 6 .3 8 2 2-1.7 4.7-2 8-2V5c-3.3 0-6 .3-8 2ZM12 7v12',
  price: 'M11.5 4H19a1 1 0 0 1 1 1v7.5l-8 8L3.5 12ZM15.8 8.2v.1',
};

interface PremiumBenefitsProps {
  icon: keyof typeof drawings;
  title: TranslationKey;
  body: TranslationKey;
}

const PremiumBenefits = ({ icon, title, body }: PremiumBenefitsProps) => (
  <View role="listitem" style={styles.row}>
    <View style={styles.circle}>
      <LineDrawing path={drawings[icon]} color={blue._100} />
    </View>
    <View style={styles.texts}>
      <BodyBold translate={title} />
      <BodySmall translate={body} />
    </View>
  </View>
);

/** What patients get for their money. */
export function PremiumBenefitsCard() {
  const maySwitch = isFeatureFlagEnabled(useUser(), 'TREATMENT_SWITCHING_ENABLED');
  return (
    <Card shouldHaveShadows={false} role="list" style={styles.card}>
      <PremiumBenefits
        icon="progress"
        title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CONTINUE_TREATMENT"
        body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CONTINUE_TREATMENT_TEXT"
      />
      {maySwitch ? (
        <PremiumBenefits
          icon="exchange"
          title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CHANGE_TREATMENT"
          body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.CHANGE_TREATMENT_TEXT"
        />
      ) : (
        <PremiumBenefits
          icon="book"
          title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.EDUCATION_HEADER"
          body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.EDUCATION_TEXT"
        />
      )}
      <PremiumBenefits
        icon="price"
        title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.DISCOUNT"
        body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.DISCOUNT_TEXT"
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.md, padding: SpacingScale.md, borderWidth: 1, borderColor: blue._100, backgroundColor: blue._10 },
  row: { flexDirection: 'row', gap: SpacingScale.sm2 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: SpacingScale.xxsm },
});
