export const bag = {
  empty: {
    gearIdentified: 'No identified gear',
    gearUnidentified: 'No unidentified gear',
    heroShard: 'No hero shards',
    item: 'No items',
    mount: 'No mounts',
    trinket: 'No trinkets',
  },
  gear: {
    identified: 'Identified',
    unidentified: 'Unidentified',
  },
  item: 'Item',
  mount: 'Mount',
  trinket: 'Trinket',
};
