import { useDeferredValue } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';
import { hasExplore } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { AppointmentsCard } from './AppointmentsCard';
import { BeginTreatmentCard } from './BeginTreatmentCard';
import { ProfileHeader } from './ProfileHeader';
import { ProgressCards } from './ProgressCards';
import { useSectionViews } from './useSectionViews';

/** My page: how far the patient has come, and the way to the settings. */
export default function ProfileScreen() {
  const user = useUser();
  const isOffline = useIsOffline();
  const { measure, onScroll } = useSectionViews();
  // On slow phones the header shows at once after a press on the tab, and the cards a moment later.
  const hasAnswered = useDeferredValue(true, false);

  return (
    <View style={styles.page}>
      <TransparentStatusBar />
      <ScrollView onScroll={onScroll} scrollEventThrottle={1} contentContainerStyle={styles.content}>
        <ProfileHeader />
        {isOffline ? (
          <GenericOfflineMessage />
        ) : (
          <View style={styles.cards}>
            {hasExplore(user) && (
              <>
                <AppointmentsCard onlyWhenBooked />
                <BeginTreatmentCard />
              </>
            )}
            {!hasExplore(user) && hasAnswered && <ProgressCards onLayout={measure} />}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._15 },
  content: { flexGrow: 1 },
  // The first card reaches up into the picture of the header.
  cards: { ...readingColumn, gap: DefaultScreenPadding, padding: SpacingScale.md },
});
