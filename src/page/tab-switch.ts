let switched = false;

export const markTabSwitch = () => {
  switched = true;
};

/** Returns whether a tap on a bottom tab has opened the current page. Only the first call can return true. */
export function consumeTabSwitch() {
  const result = switched;
  switched = false;
  return result;
}
