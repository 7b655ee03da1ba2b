/** As the `ref` of an entry: a list opens where the player stands. */
export function centreInList(entry: HTMLElement | null) {
  const list = entry?.closest<HTMLElement>('[data-scroll-container]');
  if (!list) return;
  const [own, around] = [entry!.getBoundingClientRect(), list.getBoundingClientRect()];
  list.scrollTop += own.top - around.top - Math.max(0, (around.height - own.height) / 2);
}
