import { lazy, Suspense } from 'react';

import { device } from '@/platform/device';

/** The build that is a catalogue of components and nothing else knows itself by the name under which it is installed. */
const getIsCatalogueApp = () => device.applicationName === 'Korvana Catalogue';

const CatalogueApp = getIsCatalogueApp() ? lazy(() => import('./CatalogueApp')) : undefined;

/** Stands in the place of the app in that build; there is none in any other. */
export const CatalogueRoot =
  CatalogueApp &&
  (() => (
    <Suspense fallback={null}>
      <CatalogueApp />
    </Suspense>
  ));
