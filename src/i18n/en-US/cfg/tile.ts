import { tileTexts } from '@/i18n-shared/generated-names';

const SHORE =
  'Waves break on black rock, and the spray tastes of salt and old wrecks. Pirates like to land here, out of sight of the village.';
const BEACH =
  'Warm golden sand as far as the eye can see. At low tide the crabs come out, and lately they are far too big.';

export const tile = tileTexts({
  40038: [
    'Cape Fishing Village',
    'Nets dry between crooked houses at the end of the land. Ships from Dawn Isle put in here.',
  ],
  90001: [
    "Elder's Cabin",
    'Books, dried herbs, and a fire that never goes out. Whoever needs advice comes here first.',
  ],
  90002: [
    'Dawn Square',
    'The heart of the village. The first sunlight of the whole realm falls on this old well.',
  ],
  90003: ['Shabby Hut', 'Your own four walls. The roof leaks, but the view of the sea is priceless.'],
  90004: [
    "Fisherman's Hut",
    'It smells of smoke and herring. A lamp in the window guides the late boats home.',
  ],
  90005: ['Wooden Hut', 'Someone stacks firewood here as if winter were already at the gate.'],
  90006: [
    'Village Entrance',
    'Two carved posts and a path into the wild. The villagers touch the wood for luck before they leave.',
  ],
  90007: ['Rocky Shore 1', SHORE],
  90008: ['Rocky Shore 2', SHORE],
  90009: ['Rocky Shore 3', SHORE],
  90010: ['Rocky Shore 4', SHORE],
  90011: ['Rocky Shore 5', SHORE],
  90012: ['Rocky Shore 6', SHORE],
  90013: ['Rocky Shore 7', SHORE],
  90014: [
    'Raider Camp',
    'Stolen barrels, torn sails, and a fire that burns all night. The Pirate Captain has made himself at home.',
  ],
  90015: ['Golden Beach 1', BEACH],
  90016: ['Golden Beach 2', BEACH],
  90017: ['Golden Beach 3', BEACH],
  90018: ['Golden Beach 5', BEACH],
  90019: ['Golden Beach 6', BEACH],
  90020: ['Golden Beach 7', BEACH],
  90021: ['Golden Beach 8', BEACH],
  90022: ['Golden Beach 9', BEACH],
  90023: ['Golden Beach 10', BEACH],
  90024: ['Golden Beach 12', BEACH],
  90025: [
    'Abandoned Pier',
    'Half the planks are gone. Boats still moor here now and then, but never by daylight.',
  ],
  90026: ['Golden Beach 4', BEACH],
  90027: [
    'Tide Grotto',
    'The sea has hollowed out the cliff. Something clicks in the dark, again and again, like claws on stone.',
  ],
  90028: [
    'Deep Tide Grotto',
    'No sunlight reaches this far. The walls glitter like glass, and one of them is breathing.',
  ],
  90029: [
    'Dawn Pier',
    'From here the ships sail to Aveon. Few of those who left have ever wished to turn back.',
  ],
  90030: ['Golden Beach 11', BEACH],
});
