import { onlineManager } from '@tanstack/react-query';

import type { AppConfig } from '@/core/config/appConfig';
import { setErrorReportingMarket } from '@/core/telemetry/trace';
import { network } from '@/platform/network';

/** Tells the services that work beside the screens which market and server the app now runs on. */
export function adoptConfig({ market, api_root }: AppConfig) {
  setErrorReportingMarket(market);
  network.probe(api_root);
  onlineManager.setEventListener(setOnline => network.subscribe(setOnline));
}
