/** Set this as the `ref` of an entry: the list scrolls until the entry is in the center. */
export function centerInList(entry: HTMLElement | null) {
  const list = entry?.closest<HTMLElement>('[data-scroll-container]');
  if (!list) return;
  const [own, around] = [entry!.getBoundingClientRect(), list.getBoundingClientRect()];
  list.scrollTop += own.top - around.top - Math.max(0, (around.height - own.height) / 2);
}
