export function centerInList(entry: HTMLElement | null) {
  const list = entry?.closest<HTMLElement>('[data-scroll-container]');
  if (!list) return;
  const [entryBox, listBox] = [entry!.getBoundingClientRect(), list.getBoundingClientRect()];
  list.scrollTop += entryBox.top - listBox.top - Math.max(0, (listBox.height - entryBox.height) / 2);
}
