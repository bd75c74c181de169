import type { Texts } from '../../textKeys';

export default {
  'PAYMENT.NON_TRIAL_PAYMENT.COST': 'Cost',
  'PAYMENT.NON_TRIAL_PAYMENT.PER_MONTH': '{cost} a month',
  'GUIDED_CARE.CHECKOUT.YEARLY_SUBTITLE': '3 months free when you pay for a whole year.',
  'PT_ON_DEMAND.INFO.BULLET_2': 'Talk to a licensed physical therapist',
  'SUBSCRIPTION_DETAILS.CANCELLED_BODY':
    'You have canceled your subscription. You can use the app until the billing period ends on {date}.',
  'SUBSCRIPTION_DETAILS.CANCELLED_TRIAL_BODY':
    'You have canceled your subscription but can continue to use the app as normal until the end of your free trial.',
  'PATIENT_CLAIM.CARD_SUB_TITLE': 'Enter your exemption card or card details',
  'COVERAGE_ACTIVITY.ERROR.INACTIVE_MEMBER':
    'Your insurance may no longer be valid.\n\nPlease check your details and try again, or <a href="SUPPORT">contact support</a>.',
  'COVERAGE_ACTIVITY.ERROR.INCORRECT_PATIENT_DETAILS':
    'We couldn’t find your insurance.\n\nYour details must match your insurance card. Please check them and try again, or <a href="SUPPORT">contact support</a>.',
  'COVERAGE_ACTIVITY.ERROR.UNABLE_TO_RESPOND':
    'We can’t confirm your coverage right now.\n\nPlease try again later, or <a href="SUPPORT">contact support</a>.',
  'COVERAGE_ACTIVITY.INTRO.ADD_SECONDARY_COVERAGE': 'Add secondary insurance',
  'COVERAGE_ACTIVITY.INTRO.PRIMARY_COVERAGE': 'Primary insurance',
  'COVERAGE_ACTIVITY.INTRO.REMOVE_SECONDARY_COVERAGE': 'Remove secondary insurance',
  'COVERAGE_ACTIVITY.INTRO.SECONDARY_COVERAGE': 'Secondary insurance',
  'PROFILE.ABOUT.ADDRESS_TEXT': 'Korvana Inc.\n1 Example Street\nNew York, NY 10001\nUSA',
  'PROFILE.ABOUT.INTENDED_USE_TEXT':
    'Korvana is used by adult patients and physical therapists to treat osteoarthritis of the knee, hip or hand, low back pain and shoulder pain.',
  'PROFILE.LOGOUT': 'Sign out',
} satisfies Texts;
