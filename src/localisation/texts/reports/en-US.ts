import type { Texts } from '../../textKeys';

export default {
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.ACETAMINOPHEN_PARACETAMOL': 'Acetaminophen (such as Tylenol)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.NON_STEROID_ANTI_INFLAMMATORY':
    'Anti-inflammatory medicine (such as Advil, Motrin or Aleve)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.OPIOIDS': 'Opioids (such as Vicodin, Percocet or OxyContin)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.STRONG': 'Strong opioids (such as OxyContin or Percocet)',
  'FOLLOWUP_HEALTH_PAGE.INVASIVE_MEDICINES_SELECTION.MODERATELY_STRONG':
    'Moderately strong opioids (such as Ultram or Tylenol with codeine)',
  'FOLLOWUP_HEALTH_PAGE.WEIGHT': 'Your weight (pounds)',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_0': 'The pain in my back means that I hardly leave home',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_2': 'I walk at a slower pace than I normally do because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_3': 'The pain in my back makes me leave the housework that I normally do',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_4': 'I hold on to the handrail when I go upstairs because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_5': 'The pain in my back makes me lie down to rest more than I normally do',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_6': 'The pain in my back means that I need something to hold on to when I get out of an easy chair',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_7': 'I ask others to do things for me because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_8': 'It takes me longer than normal to get dressed because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_9': 'The pain in my back means that I can only stand for a short while',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_10': 'I avoid bending down or kneeling because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_11': 'I struggle to get up from a chair because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_12': 'I have pain in my back nearly all the time',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_13': 'I struggle to turn over in bed because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_14': 'I don’t eat as well as I normally do because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_16': 'The pain in my back means that I can only walk a short way',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_17': 'I sleep worse than I normally do because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_18': 'The pain in my back means that I need someone’s help to get dressed',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_19': 'I spend most of the day sitting because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_20': 'I stay away from heavy work at home because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_21': 'The pain in my back makes me lose my temper with people more easily than I normally do',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_22': 'It takes me longer than normal to climb stairs because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.RMDQ.SELECTION_23': 'I spend most of the day in bed because of the pain in my back',
  'FOLLOWUP_HEALTH_PAGE.SHOULDER_PAIN.PUTTING_ON_PANTS': 'Putting on pants',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_1': 'Because of the pain, I can’t walk more than 1 mile',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_2': 'Because of the pain, I can’t walk more than 500 yards',
  'FOLLOWUP_HEALTH_PAGE.BACK_PAIN.WALKING.SELECTION_3': 'Because of the pain, I can’t walk more than 100 yards',
  'FOLLOWUP_HEALTH_PAGE.EQ5D.COPYRIGHT_NOTICE': 'EQ-5D is a trademark of the EuroQol Research Foundation. US English version 1.0.',
  'PHYSICAL_EXAMINATION.BODY_EXTENDED':
    'Before your treatment starts, you need to have had a physical examination by a physical therapist, naprapath, nurse or other health professional. Osteoarthritis is chronic, so an examination at some point in recent years is enough.\n\nYou don’t need a referral to see a physical therapist.',
  'PHYSICAL_EXAMINATION.BOOKED_BODY':
    'Your primary care provider, a physical therapist or similar can do an examination{painJoint, select, right_hip { of your right hip} left_hip { of your left hip} right_knee { of your right knee} left_knee { of your left knee} right_hand { of your right hand} left_hand { of your left hand} lower_back { of your lower back} right_shoulder { of your right shoulder} left_shoulder { of your left shoulder} other {}}.',
  EMERGENCY_CALL: 'In an emergency, call 911.',
} satisfies Texts;
