/**
 * Words friend requests, recommendations and blocking, with a separate empty text for each list;
 * the claim limit message refers to its item by the token [item:10017] instead of a written name.
 */
export const contact = {
  applied: 'Application sent, pending approval',
  blocked: 'Player blocked',
  blockTips: "You won't receive messages from blocked players.",
  blockTitle: 'Block Player',
  confirmRemove: 'Are you sure you want to remove this contact?',
  emptyBlocked: 'No blocked players',
  emptyFriend: 'No friends',
  emptyPending: 'No friend requests',
  emptyRecommend: 'No recommended friends right now. Please try again later.',
  friendshipReceiveDailyLimit: 'Daily [item:10017] claim limit reached',
  newApplication: 'New friend request received',
  recommend: 'Recommended',
};
