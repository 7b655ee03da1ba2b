import { runInAction } from 'mobx';

/** Copies each value of a record into the model's field of the same name. Fields without a value stay as they are. */
export function assignFields(model: object, record: object) {
  const values = Object.entries(record).filter(([name, value]) => value != null && name in model);
  runInAction(() => Object.assign(model, Object.fromEntries(values)));
}
