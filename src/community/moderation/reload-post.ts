import { communityStore } from '../community-store';

/** Shows a post as the server has it now. Another one that was opened meanwhile stays. */
export const reloadPost = async (id: string) =>
  communityStore.currentPost?.id === id && communityStore.loadPost(id);
