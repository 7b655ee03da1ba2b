import { observable, runInAction } from 'mobx';

type Condition = () => boolean;

/** The conditions are observable because some features register theirs after the tab bar has been rendered. */
const conditions = observable.map<string, readonly Condition[]>([], { deep: false });

/** Registers a condition under which a bottom tab shows a red dot. */
export const registerTabAttention = (tab: string, condition: Condition) =>
  void runInAction(() => conditions.set(tab, [...(conditions.get(tab) ?? []), condition]));

export const tabAttention = (tab: string) => conditions.get(tab)?.some((condition) => condition()) ?? false;
