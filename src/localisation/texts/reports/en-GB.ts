import type { Texts } from '../../textKeys';

export default {
  'WEEKLY_HEALTH_PAGE.MESSAGE_HEADER': 'Tell your physiotherapist about the past week',
  'WEEKLY_HEALTH_PAGE.TIP_BODY': 'When you report every week, you and your physiotherapist can follow your progress together.',
  'FOLLOWUP_HEALTH_PAGE.ABOUT.W1_BODY2':
    'You’ll get the same questions every 3 months, so that your physiotherapist can see how you’re getting on.',
  'FOLLOWUP_HEALTH_PAGE.ABOUT.FOLLOWUP_BODY2': 'Your answers let your physiotherapist follow your progress.',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.ACETAMINOPHEN_PARACETAMOL': 'Paracetamol (such as Panadol or Calpol)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.NON_STEROID_ANTI_INFLAMMATORY':
    'Anti-inflammatory medicine (such as Nurofen, Voltarol or Naprosyn)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.OPIOIDS': 'Opioids (such as Zapain, Zydol or OxyContin)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.STRONG': 'Strong opioids (such as OxyContin or MST Continus)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.MODERATELY_STRONG': 'Moderately strong opioids (such as Zapain or Zydol)',
  'FOLLOWUP_HEALTH_PAGE.SATISFACTION.RATE_THERAPIST': 'How happy are you with your physiotherapist?',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.PERSONAL_CARE.SELECTION_1': 'I wash and dress as usual, but it’s very painful',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.PERSONAL_CARE.SELECTION_4': 'I need help every day with most of my washing and dressing',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.PERSONAL_CARE.SELECTION_5': 'I don’t get dressed, I find washing hard, and I stay in bed',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.SITTING.SELECTION_1': 'I can sit for as long as I like in my favourite chair',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.SITTING.SELECTION_3': 'Because of the pain, I can’t sit for more than 30 minutes',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.SITTING.SELECTION_4': 'Because of the pain, I can’t sit for longer than 10 minutes',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.STANDING.SELECTION_3': 'Because of the pain, I can’t stand for more than 30 minutes',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.SOCIAL_LIFE.SELECTION_0': 'I see people as usual, and it doesn’t hurt more',
  'FOLLOWUP_HEALTH_PAGE.EQ5D.COPYRIGHT_NOTICE': 'EQ-5D is a trade mark of the EuroQol Research Foundation. UK English version 1.0.',
  'PHYSICAL_EXAMINATION.BODY_EXTENDED':
    'Before your treatment starts, you need to have had a physical examination by a physiotherapist, naprapath, nurse or other health professional. Osteoarthritis is chronic, so an examination at some point in recent years is enough.\n\nYou don’t need a referral to see a physiotherapist.',
  'PHYSICAL_EXAMINATION_SCREEN.HEADER': 'Your physiotherapist chat will appear here',
  EMERGENCY_CALL: 'In an emergency, call 999.',
} satisfies Texts;
