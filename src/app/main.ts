import { config } from 'zod';

import { HttpRequest } from '@/core/server/httpRequest';
import { initErrorReporting, trace } from '@/core/telemetry/trace';
import { loadFonts } from '@/design-system/typography/fontFiles';
import { mayHold } from '@/platform/protectedStore';
import { updates } from '@/platform/updates';

import { App } from './App';
import { CatalogueRoot } from './developer/CatalogueRoot';

// A signed-in patient's first screens are fetched while the rest of the app still starts.
if (mayHold('AUTHENTICATION_HEADERS')) {
  __prefetchImport('./navigation/MainNavigator');
  __prefetchImport('@/activities/TodayScreen');
}
config({ jitless: true }); // schemas that read one answer are not worth compiling
initErrorReporting();
HttpRequest.logger = ({ category, message, level, data }) => trace(category, message, level, data);
updates.start();
void loadFonts();

export default CatalogueRoot ?? App;
