import type { ReactElement, ReactNode } from 'react';

import { setting } from '../settings';
import type { CardFieldProps, Cards } from './types';

const vendor = () => require('./stripe') as typeof import('./stripe');
const standIn = () => require('./standIn') as typeof import('./standIn');

const chosen = setting('STRIPE_PUBLISHABLE_KEY') ? vendor() : standIn();

export const cards: Cards = chosen.cards;
export const CardField: (props: CardFieldProps) => ReactElement = chosen.CardField;
export const CardScreen: (props: { children: ReactNode }) => ReactElement = chosen.CardScreen;
