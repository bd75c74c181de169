import type { Market } from '../config/markets';
import type { Country, User } from './user';

const markets: Record<Country, Market> = { Sweden: 'SE', France: 'FR', United_Kingdom: 'UK', USA: 'US' };

export function getUserMarket({ patient_profile: { country } }: User): Market {
  if (!Object.hasOwn(markets, country)) throw new Error(`unknown user market country: ${country}`);
  return markets[country];
}

export const isUserInFirstHealthForm = (user: User) => user.state === 'in_first_health_form';
