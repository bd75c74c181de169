import { inPageLanguage } from '../inPageLanguage';

const words = {
  en: {
    cardNumber: 'Card number',
    cardExpiry: 'Expiry date, month and year',
    cardExpiryHint: 'MM/YY',
    cardCode: 'Security code',
    cardRefused: 'This card cannot be used.',
    cardDeclined: 'Your card was declined. Try another card, or ask your bank.',
    cardWithoutFunds: 'There is not enough money on your card. Try another one.',
    bankRefused: 'The payment was not confirmed with your bank.',
  },
  sv: {
    cardNumber: 'Kortnummer',
    cardExpiry: 'Giltigt till, månad och år',
    cardExpiryHint: 'MM/ÅÅ',
    cardCode: 'Säkerhetskod',
    cardRefused: 'Kortet kan inte användas.',
    cardDeclined: 'Kortet nekades. Prova ett annat kort eller fråga din bank.',
    cardWithoutFunds: 'Det finns inte tillräckligt med pengar på kortet. Prova ett annat.',
    bankRefused: 'Betalningen bekräftades inte hos din bank.',
  },
  fr: {
    cardNumber: 'Numéro de carte',
    cardExpiry: 'Date d’expiration, mois et année',
    cardExpiryHint: 'MM/AA',
    cardCode: 'Code de sécurité',
    cardRefused: 'Cette carte ne peut pas être utilisée.',
    cardDeclined: 'Votre carte a été refusée. Essayez une autre carte ou contactez votre banque.',
    cardWithoutFunds: 'Le solde de votre carte est insuffisant. Essayez une autre carte.',
    bankRefused: 'Le paiement n’a pas été confirmé auprès de votre banque.',
  },
  es: {
    cardNumber: 'Número de tarjeta',
    cardExpiry: 'Fecha de vencimiento, mes y año',
    cardExpiryHint: 'MM/AA',
    cardCode: 'Código de seguridad',
    cardRefused: 'Esta tarjeta no se puede usar.',
    cardDeclined: 'Su tarjeta fue rechazada. Pruebe otra tarjeta o consulte a su banco.',
    cardWithoutFunds: 'Su tarjeta no tiene fondos suficientes. Pruebe otra.',
    bankRefused: 'El pago no se confirmó con su banco.',
  },
};

export const cardWords = () => inPageLanguage(words);
