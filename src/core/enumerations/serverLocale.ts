/** The languages as the server names them; the app's own tags are mapped onto these. */
export const Locale = {
  EN_DE: 'EN_DE',
  EN_FR: 'EN_FR',
  EN_GB: 'EN_GB',
  EN_SE: 'EN_SE',
  EN_US: 'EN_US',
  FR_FR: 'FR_FR',
  SV_SE: 'SV_SE',
  ES_US: 'ES_US',
} as const;
export type Locale = (typeof Locale)[keyof typeof Locale];
