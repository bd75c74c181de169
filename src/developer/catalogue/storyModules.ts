import { groupsCardStories } from '@/activities/cards/GroupsActivityCard.stories';
import { activityItemStories, pausedTreatmentStories } from '@/activities/today.stories';
import { messageStories } from '@/care-team/chat/messages.stories';
import { buttonStories } from '@/design-system/buttons/buttons.stories';
import { multiToggleStories, selectionStories } from '@/design-system/choices/choices.stories';
import { activityIndicatorStories, genericComponentStories, profileItemStories } from '@/design-system/content/content.stories';
import { inputStories } from '@/design-system/inputs/inputs.stories';
import { cardStories, screenLayoutStories } from '@/design-system/layout/layout.stories';
import { styleStories } from '@/design-system/tokens/tokens.stories';
import { typographyStories } from '@/design-system/typography/typography.stories';
import { groupStories } from '@/groups/groups.stories';
import { scaleStories } from '@/health-reports/kit/scale.stories';

import { controlStories } from './controls/controls.stories';
import type { StoryModule } from './story';

/** Everything in the catalogue, in its order: what a new module shows comes with a line here. */
export const storyModules: readonly StoryModule[] = [
  scaleStories,
  groupsCardStories,
  groupStories,
  messageStories,
  profileItemStories,
  pausedTreatmentStories,
  activityItemStories,
  buttonStories,
  selectionStories,
  multiToggleStories,
  cardStories,
  inputStories,
  typographyStories,
  activityIndicatorStories,
  genericComponentStories,
  screenLayoutStories,
  styleStories,
  controlStories,
];
