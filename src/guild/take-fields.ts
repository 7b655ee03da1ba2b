import { runInAction } from 'mobx';

/** A model takes over what a record tells of its own fields; the others stay. */
export function takeFields(model: object, record: object) {
  const told = Object.entries(record).filter(([name, value]) => value != null && name in model);
  runInAction(() => Object.assign(model, Object.fromEntries(told)));
}
