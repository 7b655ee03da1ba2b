import { observable, runInAction } from 'mobx';

type Reader = () => boolean;

/**
 * The readers of each tab. Features enter them when they load, which may be after the tab bar has been drawn.
 */
const readers = observable.map<string, readonly Reader[]>([], { deep: false });

/** A feature behind a bottom tab enters what lights the red dot of the tab. */
export const registerTabAttention = (tab: string, reader: Reader) =>
  void runInAction(() => readers.set(tab, [...(readers.get(tab) ?? []), reader]));

export const tabAttention = (tab: string) => readers.get(tab)?.some((reader) => reader()) ?? false;
