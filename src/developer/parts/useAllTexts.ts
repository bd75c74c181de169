import { useEffect, useState } from 'react';

import { useAppConfig } from '@/core/root/contexts';
import { loadTexts } from '@/localisation/tables';

/** Before sign-in only the texts of the first screens have been fetched. True once the others are there, or cannot be had. */
export function useAllTexts() {
  const { locale } = useAppConfig();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const go = () => setReady(true);
    loadTexts(locale, { signedIn: true }).then(go, go);
  }, [locale]);

  return isReady;
}
