import { steerable } from '../steer';
import type { Attribution, AttributionRecord } from './types';

let report: ((record: AttributionRecord) => void) | undefined;

steerable('attribution', { report: (record: AttributionRecord) => report?.(record) });

const noId = () => Promise.reject(new Error('This build has no install attribution'));

export const attribution: Attribution = {
  start(onAttribution) {
    report = onAttribution;
  },
  stop() {
    report = undefined;
  },
  deviceId: noId,
  advertisingId: noId,
};
