let switched = false;

export const markTabSwitch = () => {
  switched = true;
};

/** Whether a tap on a bottom tab has opened the current page. Only the first call after the tap returns true. */
export function consumeTabSwitch() {
  const result = switched;
  switched = false;
  return result;
}
