import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import placeholder from '@/assets/images/activities/placeholder-avatar.svg';
import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { Avatar } from '@/design-system/content/Avatar';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

/** Who the patient is about to meet. */
export function PhysioSection({ activeTherapist }: { activeTherapist?: ActiveTherapist }) {
  const fullName = activeTherapist ? `${activeTherapist.first_name} ${activeTherapist.last_name}` : '';
  const portrait = activeTherapist?.avatars?.small;

  return (
    <View style={styles.row}>
      {portrait ? (
        <Avatar appearance="small" avatarUrl={portrait} fullName={fullName} />
      ) : (
        <Image source={placeholder} aria-hidden style={styles.placeholder} />
      )}
      <Body color={Colors.secondary} style={styles.name}>
        {fullName}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40, marginTop: SpacingScale.sm, gap: SpacingScale.sm },
  placeholder: { width: 40, height: 40 },
  name: { flexShrink: 1 },
});
