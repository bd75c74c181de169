import { HttpRequest } from '@/core/server/httpRequest';
import { initErrorReporting, trace } from '@/core/telemetry/trace';
import { loadFonts } from '@/design-system/typography/fontFiles';
import { updates } from '@/platform/updates';

import { App } from './App';

initErrorReporting();
HttpRequest.logger = ({ category, message, level, data }) => trace(category, message, level, data);
updates.start();
void loadFonts();

export default App;
