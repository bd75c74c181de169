import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import type { AppActions } from '@/core/root/actions';
import { AppActionsContext } from '@/core/root/contexts';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { useFontsReady } from '@/design-system/typography/fontFiles';
import Catalogue from '@/developer/catalogue/Catalogue';
import { FakeAppContext } from '@/developer/catalogue/fixtures/FakeAppContext';
import { log } from '@/developer/catalogue/log';
import { loadTexts } from '@/localisation/tables';
import { updateTimeLocale } from '@/localisation/timeLocale';
import { updateTranslationLocale } from '@/localisation/translate';
import { PlatformHost } from '@/platform/host';
import { splash } from '@/platform/splash';

import { QueryCacheProvider } from '../queryCache';

const locale = 'sv-SE';

/** Each of them only tells that it was called. */
const appActions = new Proxy({} as AppActions, { get: (_target, name) => async () => log(String(name)) });

/** The catalogue with what the app would have around it. */
export default function CatalogueApp() {
  const hasFonts = useFontsReady();
  const [hasTexts, setHasTexts] = useState(false);

  useEffect(() => {
    void loadTexts(locale, { signedIn: true }).then(() => {
      updateTranslationLocale(locale);
      updateTimeLocale(locale);
      setHasTexts(true);
      splash.hide({ fade: false });
    });
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PlatformHost>
        <QueryCacheProvider>
          <AppActionsContext value={appActions}>
            <FakeAppContext>
              <SafeAreaView style={{ flex: 1 }}>{hasFonts && hasTexts && <Catalogue />}</SafeAreaView>
            </FakeAppContext>
          </AppActionsContext>
        </QueryCacheProvider>
      </PlatformHost>
    </SafeAreaProvider>
  );
}
