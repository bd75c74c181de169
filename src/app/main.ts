import { HttpRequest } from '@/core/server/httpRequest';
import { initErrorReporting, trace } from '@/core/telemetry/trace';
import { updates } from '@/platform/updates';

import { App } from './App';

initErrorReporting();
HttpRequest.logger = ({ category, message, level, data }) => trace(category, message, level, data);
updates.start();

export default App;
