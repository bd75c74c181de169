import type { Texts } from '../../textKeys';

export default {
  'LANDING.CREATE_ACCOUNT': 'Start for free',
  'LANDING.SIGN_IN': 'Sign in',
  'SIGN_IN.DESCRIPTION': 'Sign in with your email and password.',
  'SIGN_IN.SIGN_IN': 'Sign in',
  'CREATE_ACCOUNT.ZIP_CODE_PLACEHOLDER': 'ZIP code',
  'ACCOUNT_CREATION.SUBTITLE_REVAMP': 'Write your first and last name as they appear on your insurance card.',
  'ONBOARDING.TERMS_AND_CONDITIONS.CONSENT_PERSONAL_DETAILS': 'I agree to the telehealth consent and the HIPAA notice.',
  'EXPIRED_SESSION.HEADER': 'You have been signed out',
  'EXPIRED_SESSION.MESSAGE': 'Please sign in again to continue.',
  'ONBOARDING.LOGOUT_DIALOG.TITLE': 'Do you want to sign out?',
  'ONBOARDING.LOGOUT_DIALOG.CONFIRM': 'Yes, sign out',
  'INPUT_VALIDATOR.INVALID_ZIP_CODE': 'Please enter a valid ZIP code',
} satisfies Texts;
