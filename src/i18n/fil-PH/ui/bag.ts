/*
 * Labels the bag's item groups in Filipino and gives a separate message for when a group is empty.
 */
import type * as english from '@/i18n/en-US/ui/bag';

/**
 * Identified and unidentified gear have their own empty messages.
 */
export const bag: typeof english.bag = {
  empty: {
    gearIdentified: 'Walang nakilalang gear',
    gearUnidentified: 'Walang hindi pa nakilalang gear',
    heroShard: 'Walang shard ng bayani',
    item: 'Walang item',
    mount: 'Walang tunggangan',
    trinket: 'Walang alahas',
  },
  gear: {
    identified: 'Nakilala',
    unidentified: 'Hindi Kilala',
  },
  item: 'Item',
  mount: 'Tunggangan',
  trinket: 'Alahas',
};
