import { communityStore } from '../community-store';

/** Shows a post as the server has it now, with its comments. Another one that was opened meanwhile stays. */
export async function reloadPost(id: string) {
  if (communityStore.currentPost?.id !== id || !(await communityStore.loadPost(id))) return;
  void communityStore.loadComments(id);
}
