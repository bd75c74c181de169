import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { addProviderGroupIntoUser } from '@/core/user/providerGroups';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StandardRadioGroup, type Option } from '@/design-system/choices/StandardRadioGroup';
import { Locked } from '@/design-system/forms/Locked';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H5 } from '@/design-system/typography/H5';
import { useTranslate } from '@/localisation/useTranslate';
import type { OnboardingStack } from '@/onboarding/routes';

type Group = Option<number> & { translatedLabel?: string };
const question = 'TRANSLATION.PRIMARY_CARE_GROUP.INCLUSION';
const other: Group = { value: -1, label: 'TRANSLATION.PRIMARY_CARE_GROUP.OTHER' };

/** Asks which group it is. One that the service does not know changes nothing. */
export default function SelectPrimaryCareGroupScreen({
  navigation,
  route,
}: NativeStackScreenProps<OnboardingStack, 'SelectPrimaryCareGroupScreen'>) {
  const { api, escalateError } = useApi();
  const translate = useTranslate();
  const { refreshUser } = useAppActions();
  const { id } = useUser();
  const [options] = useState<Group[]>(() => [
    ...route.params.providerGroups.map(group => ({ value: group.id, translatedLabel: group.name })),
    other,
  ]);
  const [chosen, setChosen] = useState<Group>();
  const { whileSending, isSending } = useStaysWhileSending();

  async function save({ value, translatedLabel }: Group) {
    await addProviderGroupIntoUser(api, id, value);
    await refreshUser(api); // the steps that follow depend on the group
    analytics.identify(String(id), { providerGroupClinic: translatedLabel });
    analytics.track(AnalyticEvents.COVERAGE.COMPLETED, { label: translatedLabel });
  }

  async function goOn() {
    if (!chosen) return;
    try {
      if (chosen !== other) await whileSending(() => save(chosen));
      navigation.push('WelcomeToKorvana');
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <View style={styles.page}>
      <StickyFooterLayout
        footer={
          <CTAButton
            translationKey="TRANSLATION.PRIMARY_CARE_GROUP.CONTINUE"
            disabled={!chosen}
            loading={isSending}
            onPress={goOn}
            testID="continueButton"
          />
        }
      >
        <View style={styles.content}>
          <H5 role="heading" aria-level={2} translate={question} />
          <Locked when={isSending}>
            <StandardRadioGroup
              aria-label={translate(question)}
              options={options}
              selected={chosen}
              onSelected={setChosen}
              flexRow={false}
              style={styles.options}
            />
          </Locked>
        </View>
      </StickyFooterLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.md },
  options: { flexGrow: 0 },
});
