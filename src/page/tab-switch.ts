let switched = false;

export const markTabSwitch = () => {
  switched = true;
};

/** True once after a switch of the bottom tabs: a page that is left that way will soon be back. */
export function consumeTabSwitch() {
  const was = switched;
  switched = false;
  return was;
}
