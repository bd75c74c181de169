import type { Texts } from '../../textKeys';

export default {
  'ONBOARDING.HEALTH_QUESTIONS.JOINT_NOT_SUPPORTED':
    'Our physiotherapists can’t treat other joints yet. Please contact your local health centre.',
  'ONBOARDING.HEALTH_QUESTIONS.ACUTE.SPECIFIC_JOINT_EXAMINED':
    'In the last 3 months, has a physiotherapist or another healthcare professional examined you{painJoint, select, hip { for your hip pain} knee { for your knee pain} hand { for your hand pain} lower_back { for your lower back pain} shoulder { for your shoulder pain} neck { for your neck pain} other {}}?',
  'ONBOARDING.HEALTH_QUESTIONS.ERRORS.HEIGHT_RANGE': 'Please enter your height in whole centimetres, from 100 to 250.',
  'WELCOME_MODAL.BODY':
    'First, we’d like to ask you a few questions about your health. Then you’ll get a physiotherapist of your own who supports and guides you through your treatment.',
  'ONBOARDING.PHYSIO_INTRO.HEADER_SUBTITLE': 'Your physiotherapist',
  'ONBOARDING.PHYSIO_INTRO.INFO.BODY':
    'I’m your physiotherapist, and I’ll be with you through your whole treatment. Let’s start with a call, so that we can get to know each other and plan your treatment together.',
  'REQUEST_NOTIFICATION_MODAL.TITLE': 'Can your physiotherapist call you?',
  'REQUEST_NOTIFICATION_MODAL.WARNING_BODY':
    'You need to allow notifications to be able to receive calls from your physiotherapist and get notified about new messages.',
} satisfies Texts;
