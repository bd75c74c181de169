import { Platform } from 'react-native';
import { Adjust, AdjustConfig } from 'react-native-adjust';

import { setting } from '../settings';
import { within } from '../within';
import type { Attribution } from './types';

/** The end of onboarding waits for the ids, and the package may never answer: without a connection it has none. */
const longestWait = 2000;

/** What Android gives once a patient has deleted the advertising id. */
const isBlank = (id: string) => /^[0-]*$/.test(id);

const askForId = (ask: (answer: (id: string | null) => void) => void) =>
  within(
    longestWait,
    new Promise<string>((resolve, reject) =>
      ask(id => (id && !isBlank(id) ? resolve(id) : reject(new Error('This device has no such id')))),
    ),
  );

const deviceId = () => askForId(answer => Adjust.getAdidWithTimeout(longestWait, answer));

export const attribution: Attribution = {
  start(onAttribution) {
    const config = new AdjustConfig(setting('ADJUST_APP_TOKEN') ?? '', AdjustConfig.EnvironmentProduction);
    config.setLogLevel(AdjustConfig.LogLevelSuppress);
    config.disableIdfaReading(); // iPhones would want the patient asked first
    config.setAttributionCallback(({ trackerToken, trackerName, network, campaign, adgroup, creative, fbInstallReferrer }) => {
      const record = { trackerToken, trackerName, network, campaign, adgroup, creative, fbInstallReferrer };
      // The service no longer sends the id with the rest.
      void deviceId().then(
        adid => onAttribution({ ...record, adid }),
        () => onAttribution(record),
      );
    });
    Adjust.initSdk(config);
  },
  stop: () => Adjust.componentWillUnmount(),
  deviceId,
  advertisingId: () =>
    Platform.OS === 'android'
      ? askForId(answer => Adjust.getGoogleAdId(answer))
      : Promise.reject(new Error('Only Android has an advertising id for this app')),
};
