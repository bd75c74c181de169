import type { Texts } from '../../textKeys';

export default {
  'LANDING.SUBTITLE': 'Physiotherapy on your phone, with daily exercises and a physiotherapist of your own.',
  'SIGN_IN.DESCRIPTION': 'Please sign in with your email and password.',
  'SIGN_IN.SIGN_IN': 'Sign in',
  'SIGN_IN.LOGIN_ERROR': 'Wrong email or password. Please check them and try again.',
  'SIGN_IN.LOGIN_ERROR_PHYSIO': 'Are you a physiotherapist? Please use the web version instead.',
  'SIGN_IN.RESET_PASSWORD.BODY': 'To keep your account safe, you need a new password. Please press {buttonName} to create one.',
  'CREATE_ACCOUNT.ZIP_CODE_PLACEHOLDER': 'Postcode',
  'ACCOUNT_CREATION.PREFERRED_NAME.TEXT': 'This is the name that your physiotherapist will use.',
  'INPUT_PLACEHOLDER.DATE': 'DD/MM/YYYY',
  'INPUT_PLACEHOLDER.DATE_HELPTEXT': 'For example 27/04/1960',
  'ONBOARDING.LOGOUT_DIALOG.TITLE': 'Do you want to sign out?',
  'ONBOARDING.LOGOUT_DIALOG.CONFIRM': 'Yes, sign out',
  'INPUT_VALIDATOR.INVALID_ZIP_CODE': 'Please enter a valid postcode',
} satisfies Texts;
