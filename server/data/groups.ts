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

const posts = [
  'Hej alla! Jag heter @[Anna](12) och har tränat i tre veckor.',
  'I dag gick jag i trappan utan att hålla i räcket!',
  'Någon mer som har stela knän på morgonen?',
  'Jag gör övningarna medan kaffet bryggs. Funkar varje dag.',
  'Regn hela veckan, men promenaden blev av.',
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

/** One group in the middle of its weeks, and one in which somebody waits for company. */
export function seededGroups(): Group[] {
  const others = [12, 13, 14, 15, 16, 17, 18];
  const names = ['Anna', 'Bo', 'Cilla', 'Dan', 'Ebba', 'Finn', 'Gun'];
  const feed = Array.from({ length: 20 }, (_, index) => {
    const id = 20 - index;
    const authorId = others[index % others.length] ?? 12;
    const created_at = daysFromNow(-index / 3 - 0.1);
    const automatic = { authorId, content: null, postType: 'member_completed_daily_activities' };
    return groupPost(id, { authorId, created_at, content: posts[id % posts.length] ?? '', ...(index % 6 === 4 && automatic) });
  });
  const [newest] = feed;
  newest?.reactions.push({ id: 501, memberId: 13, reaction_type: 'celebration' });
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
      posts: [...feed, comment],
      memberships: [{ id: 3118, patientId: 118, showsPrompt: true }],
    },
    { id: 4, state: 'pending', started_at: null, members: [member(19, 'Hedda', 1)], posts: [], memberships: [] },
  ];
}
