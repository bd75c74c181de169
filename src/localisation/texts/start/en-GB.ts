import type { Texts } from '../../textKeys';

export default {
  'ONBOARDING.HEALTH_QUESTIONS.JOINT_NOT_SUPPORTED':
    'Our physiotherapists can’t treat other joints yet. Please contact your local health centre.',
  'ONBOARDING.HEALTH_QUESTIONS.ACUTE.SPECIFIC_JOINT_EXAMINED':
    'In the last 3 months, has a physiotherapist or another healthcare professional examined you{painJoint, select, hip { for your hip pain} knee { for your knee pain} hand { for your hand pain} lower_back { for your lower back pain} shoulder { for your shoulder pain} neck { for your neck pain} other {}}?',
  'LANDING.SUBTITLE': 'Physiotherapy on your phone, with daily exercises and a physiotherapist of your own.',
  'SIGN_IN.DESCRIPTION': 'Please sign in with your email and password.',
  'SIGN_IN.SIGN_IN': 'Sign in',
  'SIGN_IN.LOGIN_ERROR': 'Wrong email or password. Please check them and try again.',
  'SIGN_IN.LOGIN_ERROR_PHYSIO': 'Are you a physiotherapist? Please use the web version instead.',
  'SIGN_IN.RESET_PASSWORD.BODY': 'To keep your account safe, you need a new password. Please press {buttonName} to create one.',
  'CREATE_ACCOUNT.ZIP_CODE_PLACEHOLDER': 'Postcode',
  'ACCOUNT_CREATION.PREFERRED_NAME.TEXT': 'This is the name that your physiotherapist will use.',
  'WELCOME_MODAL.BODY':
    'First, we’d like to ask you a few questions about your health. Then you’ll get a physiotherapist of your own who supports and guides you through your treatment.',
  'ONBOARDING.PHYSIO_INTRO.HEADER_SUBTITLE': 'Your physiotherapist',
  'ONBOARDING.PHYSIO_INTRO.INFO.BODY':
    'I’m your physiotherapist, and I’ll be with you through your whole treatment. Let’s start with a call, so that we can get to know each other and plan your treatment together.',
  'REQUEST_NOTIFICATION_MODAL.TITLE': 'Can your physiotherapist call you?',
  'REQUEST_NOTIFICATION_MODAL.WARNING_BODY':
    'You need to allow notifications to be able to receive calls from your physiotherapist and get notified about new messages.',
  'INPUT_PLACEHOLDER.DATE': 'DD/MM/YYYY',
  'INPUT_PLACEHOLDER.DATE_HELPTEXT': 'For example 27/04/1960',
  'ONBOARDING.LOGOUT_DIALOG.TITLE': 'Do you want to sign out?',
  'ONBOARDING.LOGOUT_DIALOG.CONFIRM': 'Yes, sign out',
  'INPUT_VALIDATOR.INVALID_ZIP_CODE': 'Please enter a valid postcode',
} satisfies Texts;
