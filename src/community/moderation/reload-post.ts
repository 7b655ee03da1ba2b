import { communityStore } from '../community-store';

/** Does nothing if the player has opened another post since. */
export const reloadPost = async (id: string) =>
  communityStore.currentPost?.id === id && communityStore.loadPost(id);
