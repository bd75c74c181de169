import { addDays, dateOf, daysFromNow } from '../common/dates.ts';
import type { Avatars } from './records.ts';

interface GroupMember {
  /** The patient's own id; the others have no account here. */
  id: number;
  first_name: string;
  avatars: Avatars;
  completed: number;
}
interface Reaction {
  id: number;
  memberId: number;
  reaction_type: 'like' | 'celebration' | 'hug';
}
/** A post, or a comment when it has a parent. */
export interface GroupPost {
  id: number;
  parentId: number | null;
  /** Null is the service's own account. */
  authorId: number | null;
  created_at: string;
  content: string | null;
  postType: string;
  pictures: string[];
  likes: number[];
  reactions: Reaction[];
  views: number[];
}
export interface Group {
  id: number;
  state: 'pending' | 'ongoing' | 'dissolved';
  started_at: string | null;
  members: GroupMember[];
  /** Activities of the days before today. */
  completedEarlier: number;
  posts: GroupPost[];
  memberships: { id: number; patientId: number; showsPrompt: boolean }[];
}

const nobody: Avatars = { small: null, medium: null, large: null };
const portraits = (name: string): Avatars => ({ small: `/media/${name}.svg`, medium: `/media/${name}.svg`, large: `/media/${name}.svg` });
const member = (id: number, first_name: string, completed: number, avatars = nobody): GroupMember => ({
  id,
  first_name,
  avatars,
  completed,
});

const done = 'Alla dagens aktiviteter är klara!';
/** Newest first: who writes, and what. Null is the service's own account. */
const posts: [author: number | null, content: string][] = [
  [12, 'Hej alla! Jag heter Anna och hoppas på starkare knän.'],
  [13, 'I dag gick jag i trappan utan att hålla i räcket!'],
  [14, 'Så här fint var det på promenaden.'],
  [15, 'Någon mer som har stela knän på morgonen?'],
  [16, done],
  [null, 'Ni är redan en bra bit på väg mot målet. Heja er!'],
  [17, 'Jag gör övningarna medan kaffet bryggs. Funkar varje dag.'],
  [18, 'Tack för tipset, @[Finn](17)! Det ska jag prova.'],
  [12, 'Regn hela veckan, men promenaden blev av.'],
  [13, done],
  [14, 'Knäböjen går lättare om jag håller i köksbänken.'],
  [15, 'Sov gott i natt för första gången på länge.'],
  [16, 'Någon som har cyklat trots ont i knät? Hur gick det?'],
  [17, done],
  [18, 'Barnbarnen på besök. Fick träna på golvet, de ville vara med.'],
  [12, 'Vilodag i dag. Det får man också ha.'],
  [13, 'Tog bussen till stan och gick hela vägen hem.'],
  [14, 'Bra jobbat allihop den här veckan!'],
  [15, 'Hej! Dan här. Höften har krånglat i två år, så nu får det bli ändring.'],
  [null, 'Välkomna till gruppen! Berätta gärna vilka ni är.'],
];

export const groupPost = (id: number, more: Partial<GroupPost>): GroupPost => ({
  id,
  parentId: null,
  authorId: null,
  created_at: daysFromNow(-1),
  content: null,
  postType: 'post',
  pictures: [],
  likes: [],
  reactions: [],
  views: [],
  ...more,
});

/** One group in the middle of its weeks, and one in which somebody waits for company. The picture is given by its checksum. */
export function seededGroups(picture: string): Group[] {
  const others = [12, 13, 14, 15, 16, 17, 18];
  const names = ['Anna', 'Bo', 'Cilla', 'Dan', 'Ebba', 'Finn', 'Gun'];
  const feed = posts.map(([authorId, content], index) =>
    groupPost(posts.length - index, {
      authorId,
      created_at: daysFromNow(-index / 3 - 0.1),
      content,
      ...(content === done && { postType: 'member_completed_daily_activities' }),
      views: others.slice(0, Math.min(index, others.length)).filter(id => id !== authorId),
    }),
  );
  const [newest, , walk] = feed;
  newest?.reactions.push({ id: 501, memberId: 13, reaction_type: 'celebration' });
  walk?.reactions.push({ id: 502, memberId: 12, reaction_type: 'like' }, { id: 503, memberId: 16, reaction_type: 'hug' });
  walk?.pictures.push(picture);
  const comment = groupPost(21, { parentId: 20, authorId: 13, content: 'Heja!', created_at: daysFromNow(-0.05), postType: 'comment' });
  return [
    {
      id: 3,
      state: 'ongoing',
      started_at: `${addDays(dateOf(new Date()), -10)}T08:00:00Z`,
      members: [
        ...others.map((id, index) =>
          member(id, names[index] ?? '', index % 4, index < 3 ? portraits((names[index] ?? '').toLowerCase()) : nobody),
        ),
        member(118, 'Rut', 0),
      ],
      completedEarlier: 33,
      posts: [...feed, comment],
      memberships: [{ id: 3118, patientId: 118, showsPrompt: true }],
    },
    { id: 4, state: 'pending', started_at: null, members: [member(19, 'Hedda', 1)], completedEarlier: 0, posts: [], memberships: [] },
  ];
}
