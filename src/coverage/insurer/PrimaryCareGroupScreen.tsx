import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import careGroups from '@/assets/images/coverage/care-groups.svg';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { providerGroups } from '@/core/user/providerGroups';
import { useUser } from '@/core/user/useUser';
import { useWhileOpen } from '@/core/useWhileOpen';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';
import { Subtitle } from '@/design-system/typography/Subtitle';
import type { OnboardingNavigation } from '@/onboarding/routes';

const NotSureModal = () => (
  <GenericDialog
    translateHeader="TRANSLATION.PRIMARY_CARE_GROUP.NOT_SURE_HEADER"
    translateMessage="TRANSLATION.PRIMARY_CARE_GROUP.NOT_SURE_BODY"
    buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
    smallHeader
  />
);

/** Asks whether the patient belongs to a group of doctors with which the service works. */
export default function PrimaryCareGroupScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const whileOpen = useWhileOpen();
  const { paddingBottom } = useScreenPadding();
  const [isLoading, setIsLoading] = useState(false);

  async function chooseGroup() {
    setIsLoading(true);
    try {
      const groups = await whileOpen(providerGroups(api, id));
      if (groups) navigation.push('SelectPrimaryCareGroupScreen', { providerGroups: groups });
    } catch (error) {
      escalateError(error);
    }
    setIsLoading(false);
  }

  const shared = { disabled: isLoading, multiline: true, style: styles.answer } as const;
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <H5 role="heading" aria-level={2} translate="TRANSLATION.PRIMARY_CARE_GROUP.HEADER" style={styles.text} />
      <View style={styles.answers}>
        <SelectButton {...shared} translate="TRANSLATION.YES" loading={isLoading} onPress={chooseGroup} />
        <SelectButton {...shared} translate="TRANSLATION.NO" onPress={() => navigation.push('WelcomeToKorvana')} />
        <SelectButton
          {...shared}
          translate="TRANSLATION.PRIMARY_CARE_GROUP.NOT_SURE"
          onPress={() => push(navigation, 'GenericDialog', { component: NotSureModal })}
        />
      </View>
      <Subtitle translate="TRANSLATION.PRIMARY_CARE_GROUP.GROUP_TYPES" style={styles.text} />
      <Image source={careGroups} aria-hidden style={styles.picture} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingScale.md, padding: SpacingScale.lg },
  text: { textAlign: 'center' },
  answers: { gap: SpacingScale.md, marginVertical: SpacingScale.lg },
  answer: { width: 288 },
  picture: { width: 288, height: 96 },
});
