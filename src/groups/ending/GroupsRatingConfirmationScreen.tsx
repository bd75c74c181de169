import { StyleSheet, View } from 'react-native';

import picture from '@/assets/images/groups/thanks.svg';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import { useMembership } from '../useMembership';

/** Thanks for the rating. The next group begins where the first did. */
export function GroupsRatingConfirmationScreen() {
  const { dismissThanks } = useMembership();
  return (
    <StickyFooterLayout includeContentMargin={false} footer={<CTAButton translationKey="TRANSLATION.OK" onPress={dismissThanks} />}>
      <WidePicture source={picture} />
      <View role="status" style={styles.texts}>
        <H2 aria-level={1} translate="TRANSLATION.GROUP_POLL_THANKYOU.TITLE" style={styles.text} />
        <Body translate="TRANSLATION.GROUP_POLL_THANKYOU.BODY" style={styles.text} />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  texts: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.lg },
  text: { textAlign: 'center' },
});
