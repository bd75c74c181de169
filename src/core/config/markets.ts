/** The markets between which a patient can choose, in a build that serves more than one. */
export const SelectableMarkets = ['FR', 'SE'] as const;
const buildMarkets = ['US', 'UK'] as const;

export type SelectableMarket = (typeof SelectableMarkets)[number];
/** A market with a build of its own, which serves only that market. */
export type BuildMarket = (typeof buildMarkets)[number];
export type Market = SelectableMarket | BuildMarket;

export const isBuildMarket = (market: unknown): market is BuildMarket => buildMarkets.some(known => known === market);

export const isSelectableMarket = (market: unknown): market is SelectableMarket => SelectableMarkets.some(known => known === market);

const countryNames: Partial<Record<Market, string>> = { SE: 'Sverige', FR: 'France' };

/** The country in its own language, so that everybody finds theirs whatever the app's language. */
export const getCountryNameFromSelectableMarket = (market: Market) => countryNames[market];

export type CountryCode = Exclude<Market, 'UK'> | 'GB';

/** The ISO code that the server expects. */
export const getMarketCountryCode = (market: Market): CountryCode => (market === 'UK' ? 'GB' : market);
