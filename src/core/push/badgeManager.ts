import { notifications } from '@/platform/notifications';

import type { Activity } from '../activities/activity';
import type { User } from '../user/user';

/** Keeps the number on the app's icon: unread messages, and for some patients one more while an exercise is left to do today. */
export class BadgeManager {
  private static instance?: BadgeManager;

  private previousActivityValue = 0;
  private previousUnreadMessageCount = 0;
  private user?: User;

  static getInstance(reset = false): BadgeManager {
    if (reset || !BadgeManager.instance) BadgeManager.instance = new BadgeManager();
    return BadgeManager.instance;
  }

  updateBadgeWithActivities(user: User, activities: readonly Activity[] | undefined) {
    if (!activities) return;
    this.previousActivityValue = activities.some(({ type, completed_on }) => type === 'exercise' && !completed_on) ? 1 : 0;
    this.user = user;
    this.updateBadge();
  }

  setUnreadMessageCount(user: User, count: number) {
    this.previousUnreadMessageCount = count;
    this.user = user;
    this.updateBadge();
  }

  updateBadge() {
    if (!this.user) return;
    const exercises = this.user.patient_profile.exercise_badge_ab_test_inclusion ? this.previousActivityValue : 0;
    notifications.setBadge(this.previousUnreadMessageCount + exercises);
  }
}
