type Reader = () => boolean;

const readers = new Map<string, Reader[]>();

/** A feature behind a bottom tab enters what lights the red dot of the tab. */
export const enterTabAttention = (tab: string, reader: Reader) =>
  void readers.set(tab, [...(readers.get(tab) ?? []), reader]);

export const tabAttention = (tab: string) => readers.get(tab)?.some((reader) => reader()) ?? false;

let guide: (tab: string) => boolean = () => false;

/** Whether the onboarding guide leads through this tab. */
export const guidedTabAttention = (tab: string) => guide(tab);

export const setTabGuide = (reader: typeof guide) => {
  guide = reader;
};
