import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import maintenance from '@/assets/images/app/maintenance.svg';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { raiseTopLayer } from '@/platform/topLayer';

/** The service is being worked on. The app comes back by itself once the patient returns to it. */
export function MaintenanceScreen() {
  useEffect(raiseTopLayer, []);
  return (
    <View style={styles.page}>
      <Image source={maintenance} style={styles.picture} contentFit="contain" aria-hidden />
      <H4 translate="TRANSLATION.STATUS_PAGE.MAINTENANCE_HEADER" style={styles.title} />
      <Body translate="TRANSLATION.STATUS_PAGE.MAINTENANCE_BODY" style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SpacingScale.lg, backgroundColor: blue._10 },
  picture: { width: 240, height: 200 },
  title: { marginTop: SpacingScale.md, textAlign: 'center' },
  text: { marginTop: SpacingScale.sm, textAlign: 'center' },
});
