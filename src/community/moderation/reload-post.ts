import { communityStore } from '../community-store';

/** Does nothing if another post is open now. */
export const reloadPost = async (id: string) =>
  communityStore.currentPost?.id === id && communityStore.loadPost(id);
