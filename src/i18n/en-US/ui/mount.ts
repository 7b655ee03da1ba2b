/**
 * Labels mounts, with select and deselect worded as "Equip" and "Unequip".
 */
export const mount = {
  deselect: 'Unequip',
  mount: 'Mount',
  select: 'Equip',
};
