export interface AttributionRecord {
  trackerToken: string;
  trackerName: string;
  network: string;
  campaign: string;
  adgroup?: string;
  creative: string;
  /** Absent when the service does not tell it in time. */
  adid?: string;
  fbInstallReferrer?: string;
}

export interface Attribution {
  start(onAttribution: (record: AttributionRecord) => void): void;
  stop(): void;
  /** Both ids settle within 2 s; a rejection means "none". */
  deviceId(): Promise<string>;
  /** Asked for on Android only. */
  advertisingId(): Promise<string>;
}
