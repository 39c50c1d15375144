import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';

/** Notes on this device whether the reader wants to hear of a story's release. */
export const changeUpcomingStoryNotificationStatus = (storyId: number, isOn: boolean) =>
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({
    ...view,
    upcomingStoriesWithNotification: { ...view.upcomingStoriesWithNotification, [storyId]: isOn },
  }));
