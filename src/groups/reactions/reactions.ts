import celebration from '@/assets/images/groups/celebration.svg';
import hug from '@/assets/images/groups/hug.svg';
import like from '@/assets/images/groups/like.svg';
import { blue, Colors, green } from '@/design-system/tokens/colors';

/** How each reaction looks and what it is called. */
export const reactions = {
  like: { picture: like, label: 'TRANSLATION.GROUP_POST.LIKE', color: blue._100 },
  celebration: { picture: celebration, label: 'TRANSLATION.GROUP_POST.CELEBRATE', color: Colors.celebration },
  hug: { picture: hug, label: 'TRANSLATION.GROUP_POST.HUG', color: green._100 },
} as const;
