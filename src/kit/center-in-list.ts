/** Scrolls a list until the entry is in the center. Can be used as the `ref` of the entry. */
export function centerInList(entry: HTMLElement | null) {
  const list = entry?.closest<HTMLElement>('[data-scroll-container]');
  if (!list) return;
  const [own, around] = [entry!.getBoundingClientRect(), list.getBoundingClientRect()];
  list.scrollTop += own.top - around.top - Math.max(0, (around.height - own.height) / 2);
}
