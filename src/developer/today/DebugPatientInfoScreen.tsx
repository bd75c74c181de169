import { ScrollView, StyleSheet } from 'react-native';

import { useUser } from '@/core/user/useUser';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { Divider } from '@/design-system/layout/Divider';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { blue, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

import { CopiedLine, copyHint } from '../parts/CopiedLine';
import { DebugExplanation } from '../parts/DebugExplanation';
import { DebugSection } from '../parts/DebugSection';

const yesOrNo = (value: boolean) => (value ? 'Yes' : 'No');

/** What the app knows of the signed-in patient. */
export default function DebugPatientInfoScreen() {
  const user = useUser();
  const profile = user.patient_profile;
  const pain = profile.health_journal?.most_painful_location;
  const side = pain?.lateral_location === 'undefined' ? undefined : pain?.lateral_location;

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <ActivityTitleBar title="Debug information" />
      <ScrollView contentContainerStyle={styles.content}>
        <DebugSection title="Patient info">
          <Body>{`Name: ${user.first_name} ${user.last_name}`}</Body>
          <Body>{`Preferred: ${user.preferred_name ?? ''}`}</Body>
          <CopiedLine label="Zip code:" value={profile.zip_code} />
          <VerticalSpace />
          <CopiedLine label="Email:" value={user.email} />
          <CopiedLine label="Id:" value={user.id} />
          <CopiedLine label="Therapist:" value={profile.therapist_id} />
          <VerticalSpace />
          <Body>{`Language: ${user.language_code}`}</Body>
          <Body>{`Is selfcare: ${yesOrNo(profile.in_self_care)}`}</Body>
          <Body>{`State: ${user.state}`}</Body>
          <VerticalSpace />
          <Body>{`GDPR consent: ${yesOrNo(profile.gdpr_consent)}`}</Body>
          <Body>{`Boa consent: ${yesOrNo(profile.boa_consent)}`}</Body>
          <VerticalSpace />
          <Body>
            <Body color={red._100}>Pain:</Body>
            {[side, pain?.location].filter(Boolean).join(' ')}
          </Body>
          <Divider />
          <DebugExplanation title={copyHint} />
        </DebugSection>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { padding: SpacingScale.md },
});
