import { observable, runInAction } from 'mobx';

type Reader = () => boolean;

/** The conditions of each tab. Observable because features can load after the tab bar has been rendered. */
const readers = observable.map<string, readonly Reader[]>([], { deep: false });

/** Registers a condition under which a bottom tab shows a red dot. */
export const registerTabAttention = (tab: string, reader: Reader) =>
  void runInAction(() => readers.set(tab, [...(readers.get(tab) ?? []), reader]));

export const tabAttention = (tab: string) => readers.get(tab)?.some((reader) => reader()) ?? false;
