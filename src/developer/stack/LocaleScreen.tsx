import { useGetStorageValue } from '@/core/storage/hooks';
import { removeStorageValue, setStorageValue } from '@/core/storage/storage';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Locales, type Locale } from '@/localisation/locales';

import { restartApp } from '../parts/restartApp';

const names: Partial<Record<Locale, string>> = {
  'en-US': 'American English (en-US)',
  'en-GB': 'British English (en-GB)',
  'fr-FR': 'French (fr-FR)',
  'sv-SE': 'Swedish (sv-SE)',
  en: 'English (en)',
  cimode: 'Translation keys',
};
const options = Locales.map(value => ({ value, translatedLabel: names[value] ?? value }));

/** Switches to any language, also to one that the market does not offer. */
export function LocaleScreen() {
  const { data: stored } = useGetStorageValue('SELECTED_LOCALE');

  async function force(locale: Locale) {
    await setStorageValue('SELECTED_LOCALE', locale);
    await restartApp();
  }
  async function reset() {
    await removeStorageValue('SELECTED_LOCALE');
    await restartApp();
  }

  return (
    <ScreenLayout>
      <StandardRadioGroup
        aria-label="Language"
        options={options}
        flexRow={false}
        style={{ flexGrow: 0 }}
        selected={options.find(({ value }) => value === stored)}
        onSelected={({ value }) => void force(value)}
      />
      <VerticalSpace />
      <StandardButton onPress={reset}>Reset</StandardButton>
    </ScreenLayout>
  );
}
