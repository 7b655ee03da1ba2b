let switched = false;

export const markTabSwitch = () => {
  switched = true;
};

/**
 * True once after a switch of the bottom tabs: the player will soon come back to a page that was left that
 * way.
 */
export function consumeTabSwitch() {
  const was = switched;
  switched = false;
  return was;
}
