import type { Market, User } from './records.ts';

interface Payer {
  id: number;
  name: string;
  category: string;
}
const payers: Record<Market, Payer[]> = {
  SE: [
    { id: 21, name: 'Region Norrvik', category: 'public_sector' },
    { id: 138, name: 'Ostrel', category: 'public_sector' },
    { id: 34, name: 'Pandrik', category: 'public_sector' },
    { id: 22, name: 'Alvefors Trygg', category: 'private_sector' },
    { id: 23, name: 'Forskargruppen', category: 'research' },
  ],
  FR: [
    { id: 41, name: 'Mutuelle du Val', category: 'private_sector' },
    { id: 42, name: 'Caisse de Brémont', category: 'public_sector' },
    { id: 43, name: 'Groupe d’étude', category: 'research' },
  ],
  UK: [
    { id: 51, name: 'NHS Wendrel', category: 'public_sector' },
    { id: 54, name: 'Harrowby Health', category: 'private_sector' },
    { id: 53, name: 'NHS Tarnbeck', category: 'public_sector' },
    { id: 52, name: 'NHS Corrinside', category: 'public_sector' },
    { id: 55, name: 'Study group', category: 'research' },
  ],
  US: [
    { id: 61, name: 'Alder Health', category: 'private_sector' },
    { id: 62, name: 'County Care', category: 'public_sector' },
    { id: 63, name: 'Study group', category: 'research' },
  ],
};
export const payersOf = (market: Market) => payers[market];

const markets = { Sweden: 'SE', France: 'FR', United_Kingdom: 'UK', USA: 'US' } as const;
export const marketOf = (user: User): Market => markets[user.patient_profile.country];
