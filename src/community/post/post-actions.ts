import { locationStore } from '@/core/location-store';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { CommunityService } from '../community-service';
import { communityStore } from '../community-store';
import type { CommunityPostPb } from '../messages';
import { reloadPost } from '../moderation/reload-post';

export async function claimReward(id: string) {
  const response = await CommunityService.claimBug(id);
  // The player might have claimed the reward on another device.
  if (!response) await reloadPost(id);
  // The post in the response can have new comments.
  if (response?.post && communityStore.changePost(id, response.post)) void communityStore.loadComments(id);
  return !!response?.post;
}

/** Deletes a post. If the player is still on its page, returns to the board. */
export async function deletePost(id: string, { boardType }: CommunityPostPb) {
  if (!(await CommunityService.deletePost(id))) return false;
  communityStore.removePost(id);
  if (locationStore.isPath(ROUTES.TABS_COMMUNITY_POST) && locationStore.hasQuery('id', id))
    void navigateTo(ROUTES.TABS_COMMUNITY, { tab: boardType, action: 'replace', direction: 'back' });
  return true;
}
