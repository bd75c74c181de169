import type { Texts } from '../../textKeys';

export default {
  'MEETING.UPCOMING.TIME': 'Hora',
} satisfies Texts;
