/*
 * Maps the `Story` route to a loader that imports its screen on demand.
 */
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const storyRoutes: FamilyRoutes = {
  Story: async () => (await import('./StoryViewer')).StoryViewer,
};
