import type { AppConfig } from './appConfig';
import { isSelectableMarket } from './markets';
import { pageAddress, shopAddress } from './pages';

export const getAppSelectableMarket = ({ market }: AppConfig) => (isSelectableMarket(market) ? market : null);
export const getAppHasOnboardingInvitation = ({ market }: AppConfig) => market === 'UK';
export const getAppHasDateInputHealthQuestion = ({ market, auth }: AppConfig) => market !== 'US' && auth.method !== 'bankid';
export const getAppHasDatePickerHealthQuestion = ({ market }: AppConfig) => market === 'US';
export const getAppHeightUnit = ({ market }: AppConfig) => (market === 'US' ? 'in' : 'cm');
export const getAppWeightUnit = ({ market }: AppConfig) => (market === 'US' ? 'lb' : 'kg');
export const getAppIsTwelveWeekInviteAvailableForMarket = ({ market }: AppConfig) => market === 'SE';

const dateFormats = { FR: 'DD/MM/YYYY', UK: 'DD/MM/YYYY', SE: 'YYYY-MM-DD', US: 'MM/DD/YYYY' } as const;
export const getAppDateFormat = ({ market }: AppConfig) => dateFormats[market];

const zipCodeFormats = {
  UK: {
    keyboardType: 'default',
    maxLength: 8,
    regexp:
      /^(([A-Z]{1,2}[0-9][A-Z0-9]?|ASCN|STHL|TDCU|BBND|[BFS]IQQ|PCRN|TKCA) ?[0-9][A-Z]{2}|BFPO ?[0-9]{1,4}|(KY[0-9]|MSR|VG|AI)[ -]?[0-9]{4}|[A-Z]{2} ?[0-9]{2}|GE ?CX|GIR ?0A{2}|SAN ?TA1)$/i,
  },
  US: { keyboardType: 'numeric', maxLength: 5, regexp: /^\d{5}$/ },
} as const;

export function getAppZipCodeFormat({ market }: AppConfig) {
  if (market === 'UK' || market === 'US') return zipCodeFormats[market];
  throw new Error(`ZipCodeFormat not defined for market ${market}`);
}

export const getAppTermsOfUseUrl = ({ market }: AppConfig) => pageAddress('terms', market);
export const getAppPrivacyPolicyUrl = ({ market }: AppConfig) => pageAddress('privacy', market);
export const getAppContactSupportUrl = ({ market }: AppConfig) => pageAddress('support', market);
export const getGroupPolicyUrl = ({ market }: AppConfig) => (market === 'FR' ? null : pageAddress('group-policy', market));
export const getNPOOfUseUrl = ({ market }: AppConfig) => (market === 'SE' ? pageAddress('npo', market) : '');
export const getAppStoreUrl = ({ market }: AppConfig) => (market === 'SE' ? shopAddress() : null);

export function getAgreementOfPersonalDataProtectionUrl({ market }: AppConfig) {
  if (market !== 'FR') throw new Error(`AgreementOfPersonalDataProtectionUrl is not defined for market ${market}`);
  return pageAddress('data-protection', market);
}

export function getResistanceBandUrl(appConfig: AppConfig) {
  const shop = getAppStoreUrl(appConfig);
  return shop && `${shop}products/traningsband/?utm_source=app&utm_campaign=exercise`;
}
