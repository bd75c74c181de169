import type { Texts } from '../../textKeys';

export default {
  'GUIDED_CARE.ABOUT.BODY':
    'With guided care you can write to your physiotherapist as often as you like. You get answers, support and exercises that fit how you feel.',
  'GUIDED_CARE.ABOUT.HEADING': 'Your physiotherapist, close at hand',
  'GUIDED_CARE.ABOUT.BULLETS.BULLET1': 'Unlimited chat with your physiotherapist',
  'GUIDED_CARE.ABOUT.BULLETS.BULLET3': 'Your physiotherapist adds and removes exercises for you',
  'GUIDED_CARE.CARD.BODY': 'Write to your physiotherapist as often as you like.',
  'GUIDED_CARE.CHECKOUT.YEARLY_SUBTITLE': '3 months free when you pay for a whole year.',
  'KV_PREMIUM.CHOOSE_PREMIUM_TYPE.BODY': 'Continue on your own, or with your physiotherapist by your side.',
  'PT_ON_DEMAND.INFO.BULLET_2': 'Talk to a licensed physiotherapist',
  'SELFCARE.FAQS_2_QUESTION': 'Can I still talk to my physiotherapist?',
  'SELFCARE.FINISH_SELFCARE_MODAL.BODY': 'Go to Today to see how you can continue and how to reach your physiotherapist when you need to.',
  'PATIENT_CLAIM.CARD_SUB_TITLE': 'Enter your exemption card or card details',
  'COVERAGE_ACTIVITY.DISCLAIMER.USP_TRIAL.0': 'Unlimited access to your own physiotherapist',
  'COVERAGE_ACTIVITY.DISCLAIMER.USP_TRIAL.1': 'Exercises that fit you',
  'PROFILE.ABOUT.ADDRESS_TEXT': 'Korvana Ltd\n1 Example Street\nLondon EC1A 1AA\nUnited Kingdom',
  'PROFILE.ABOUT.INFO_TEXT':
    'Korvana is a clinically proven digital treatment for chronic joint pain. You do it at home, with a registered physiotherapist of your own, daily exercises, lessons and tools to follow your progress.\n\nKorvana is classified as a medical device.',
  'PROFILE.ACCOUNT.TERMINATE_ACCOUNT_CONFIRM_BODY':
    'You won’t be able to reach your exercises, your lessons or your physiotherapist any more.',
  'PROFILE.ME.GOAL.EMPTY': 'Your physiotherapist will help you set a goal',
  'TREATMENT_SWITCHING.EXPLORE.STORE_CARD.BODY': 'Products developed by physiotherapists.',
  'PROFILE.LOGOUT': 'Sign out',
} satisfies Texts;
