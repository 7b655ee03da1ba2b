let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Calls `change` as soon as the previous change of equipment is complete, including mounts and trinket upgrades. A
 * request contains everything that a hero or the character wears afterwards, so it has to be based on the latest
 * equipment and bag.
 */
export function changeEquipment(change: () => Promise<boolean>) {
  const changed = lastChange.then(change);
  lastChange = changed.catch(() => {});
  return changed;
}
