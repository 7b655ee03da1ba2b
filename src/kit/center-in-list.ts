/** Scrolls a list so that the entry is in its center. Set it as the `ref` of the entry where the list should open. */
export function centerInList(entry: HTMLElement | null) {
  const list = entry?.closest<HTMLElement>('[data-scroll-container]');
  if (!list) return;
  const [own, around] = [entry!.getBoundingClientRect(), list.getBoundingClientRect()];
  list.scrollTop += own.top - around.top - Math.max(0, (around.height - own.height) / 2);
}
