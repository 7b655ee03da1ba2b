let switched = false;

export const markTabSwitch = () => {
  switched = true;
};

/** Returns whether the player has opened the current page with the bottom tabs. Only the first call can return true. */
export function consumeTabSwitch() {
  const result = switched;
  switched = false;
  return result;
}
