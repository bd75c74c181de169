import { z } from 'zod';

const participant = z.object({
  avatar: z.string().nullable(),
  first_name: z.string(),
  id: z.int(),
  last_name: z.string(),
  preferred_name: z.string(),
});

const base = z.object({
  id: z.int(),
  /** When the addressee read it. */
  read_at: z.string().nullable(),
  created_at: z.string(),
  from: participant,
  to: participant,
  body: z.string().nullable(),
});

const repliedActivity = z.object({
  activity_name: z.enum(['exercise', 'weekly_health_report']),
  /** What the patient wrote about the activity, and the message answers. */
  comment: z.string(),
  translations: z.object({ title: z.string().optional() }),
  week_number: z.int(),
  exercise: z
    .object({
      current_level: z.int(),
      exercise_number: z.int(),
      id: z.int(),
      level: z.int(),
      levels: z.array(z.object({ id: z.int(), level: z.int() })).optional(),
      name: z.string(),
      new: z.boolean(),
    })
    .optional(),
});

const chatAppointment = z.object({
  end_time: z.string(),
  ics_url: z.string(),
  id: z.int(),
  location: z.string().nullable(),
  medium: z.enum(['voice', 'phone', 'video']),
  patient_first_name: z.string(),
  patient_id: z.int(),
  patient_last_name: z.string(),
  patient_number: z.string(),
  patient_preferred_name: z.string().nullable(),
  purpose: z.enum(['follow_up', 'kick_off', 'general', 'discharge_call']),
  start_time: z.string(),
  state: z.string().nullable(),
});
export type ChatAppointment = z.infer<typeof chatAppointment>;

const therapistChange = z.object({
  previously_active_therapist: z.object({ id: z.int(), first_name: z.string(), last_name: z.string() }),
  assignment_role: z.enum(['main_therapist', 'substitute_therapist']),
  change: z.enum(['assignment_started', 'assignment_ended']),
});

const chatMessage = z.discriminatedUnion('type', [
  base.extend({ type: z.literal('text') }),
  base.extend({ type: z.literal('activity'), included: z.object({ activity: repliedActivity }) }),
  base.extend({ type: z.literal('patient_assignment_change'), message_data: therapistChange }),
  base.extend({ type: z.literal('appointment'), included: z.object({ appointment: chatAppointment }) }),
  base.extend({ type: z.literal('patient_end_treatment') }),
  base.extend({ type: z.literal('guided_care_started') }),
  base.extend({ type: z.literal('guided_care_ended') }),
  base.extend({ type: z.literal('pt_on_demand_payment_success') }),
  base.extend({ type: z.literal('pt_on_demand_started') }),
  base.extend({ type: z.literal('pt_on_demand_ended') }),
]);
export type ChatMessage = z.infer<typeof chatMessage>;
export type MessageOf<Type extends ChatMessage['type']> = Extract<ChatMessage, { type: Type }>;

/** A message that this version of the app cannot show. It is kept, since it can be unread, and since older pages are fetched by its id. */
const unknownMessage = base.extend({ type: z.string().transform(() => null) });

/** One page of the conversation. */
export const chatPage = z.array(chatMessage.or(unknownMessage));
export type ReceivedMessage = z.infer<typeof chatPage>[number];

export const isShown = (message: ReceivedMessage): message is ChatMessage => message.type !== null;
