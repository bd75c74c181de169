import { z } from 'zod';

const avatars = z.object({ small: z.string().nullable(), medium: z.string().nullable(), large: z.string().nullable() });
const person = z.object({ id: z.number().optional(), first_name: z.string(), avatars });

/** Who writes. The service's own account has no id. */
export const memberSchema = person.transform(({ id, first_name, avatars: pictures }) => ({
  userId: id,
  firstName: first_name,
  avatars: pictures,
}));
export type GroupMember = z.output<typeof memberSchema>;

const memberWithProgress = person
  .extend({ daily_activity_completion: z.object({ completed: z.number(), total: z.number() }) })
  .transform(({ daily_activity_completion: { completed, total }, ...rest }) => ({
    ...memberSchema.parse(rest),
    dailyActivitiesCompleted: completed,
    dailyActivitiesGoal: total,
  }));
export type GroupMemberWithProgress = z.output<typeof memberWithProgress>;

/** The patient stands first among the members. */
export const groupSchema = (patientId: number) =>
  z
    .object({
      id: z.number(),
      state: z.enum(['ongoing', 'pending', 'dissolved']),
      started_at: z.string().nullable(),
      duration: z.number(),
      activity_completion: z.object({ completed: z.number(), goal: z.number() }).nullable(),
      members: z.array(memberWithProgress),
    })
    .transform(({ id, state, started_at, duration, activity_completion, members }) => {
      const me = members.find(({ userId }) => userId === patientId);
      return {
        groupId: id,
        state,
        startedAt: started_at || undefined,
        /** Seconds. */
        duration,
        activitiesCompleted: activity_completion?.completed,
        activitiesGoal: activity_completion?.goal,
        me,
        members: me ? [me, ...members.filter(member => member !== me)] : members,
      };
    });
export type Group = z.output<ReturnType<typeof groupSchema>>;

export const groupStatsSchema = z
  .object({ ongoing_count: z.number(), patients_in_ongoing_count: z.number() })
  .transform(({ ongoing_count, patients_in_ongoing_count }) => ({
    groupsActive: ongoing_count,
    usersActive: patients_in_ongoing_count,
  }));
