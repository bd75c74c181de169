import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { languageName } from '@/localisation/locales';
import { useTranslate } from '@/localisation/useTranslate';

/** Chooses among the languages of the market. The whole app follows at once. */
export function LocaleSettingsScreen() {
  const translate = useTranslate();
  const { locale, locales } = useAppConfig();
  const { changeLocale } = useAppActions();
  const { escalateError } = useApi();
  const close = usePopOwnRoute();
  const [options] = useState(() => locales.map(value => ({ value, label: languageName(value) })));
  const [selected, setSelected] = useState(() => options.find(({ value }) => value === locale));

  async function save() {
    if (!selected) return;
    try {
      await changeLocale(selected.value);
      close();
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <ScreenLayout>
      <StandardRadioGroup
        aria-label={translate('TRANSLATION.PROFILE.ITEMS.LOCALE')}
        options={options}
        selected={selected}
        onSelected={setSelected}
        flexRow={false}
        style={styles.options}
      />
      <CTAButton translationKey="TRANSLATION.OK" onPress={save} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ options: { flexGrow: 0, marginBottom: SpacingScale.lg } });
