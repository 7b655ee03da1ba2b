/**
 * Labels the basic and extra reward tracks and the activated state.
 */
export const paidTrack = {
  activated: 'Activated',
  basic: 'Basic Rewards',
  extra: 'Extra Rewards',
};
