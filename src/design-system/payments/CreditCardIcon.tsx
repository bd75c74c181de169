import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import americanExpress from '@/assets/images/payments/american-express.svg';
import anyCard from '@/assets/images/payments/card.svg';
import dinersClub from '@/assets/images/payments/diners-club.svg';
import discover from '@/assets/images/payments/discover.svg';
import jcb from '@/assets/images/payments/jcb.svg';
import mastercard from '@/assets/images/payments/mastercard.svg';
import visa from '@/assets/images/payments/visa.svg';

const pictures: Record<string, number> = {
  visa,
  mastercard,
  americanexpress: americanExpress,
  amex: americanExpress,
  discover,
  dinersclub: dinersClub,
  jcb,
};

/** The picture of a card's brand, however the payment provider writes its name. */
export function CreditCardIcon({ provider = '' }: { provider?: string | null }) {
  const name = (provider ?? '').replace(/\s/g, '').toLowerCase();
  return <Image source={pictures[name] ?? anyCard} aria-hidden style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: 36, height: 24 } });
