import { StyleSheet, View } from 'react-native';

import { priceMinorToMajorUnit } from '@/core/payments/money';
import { Card } from '@/design-system/layout/Card';
import { OfferBadge } from '@/design-system/payments/OfferBadge';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H3 } from '@/design-system/typography/H3';
import { Overline } from '@/design-system/typography/Overline';

/** The price of a month with the coupon that is offered. */
const price = priceMinorToMajorUnit(9_900);

export const OfferPackageCard = () => (
  <Card style={styles.card}>
    <View style={styles.top}>
      <Overline uppercase translate="TRANSLATION.SELFCARE.SUBSCRIPTION.SUBSCRIPTION_OFFER.OFFER" color={dark_blue._70} />
      <OfferBadge translate="TRANSLATION.SELFCARE.SUBSCRIPTION.SUBSCRIPTION_OFFER.REDUCED_BY" />
    </View>
    <H3 role="presentation" translate="TRANSLATION.SELFCARE.PACKAGE_PICK.MONTH_PRICE" translateParams={{ price }} />
    <BodySmall translate="TRANSLATION.SELFCARE.SUBSCRIPTION.SUBSCRIPTION_OFFER.OFFER_INFORMATION" color={dark_blue._70} />
  </Card>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: SpacingScale.sm, padding: SpacingScale.md },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: SpacingScale.sm },
});
