/*
 * Looks up how many skill slots a hero has and which schools its skills belong to. Slots are found
 * by id, schools by position: the rows of `SCHOOLS`, joined in the order written, line up one to
 * one with `heroIds`. A new hero therefore needs a row at the matching place, and the module
 * throws on import if the totals differ.
 */
import { heroIds } from './hero-steps.mjs';

/**
 * The keys are slot counts, and a hero that isn't listed has 4. For example, 1103 is found under
 * '3' and gives the number 3, while 5301 is in no list and gives 4.
 */
const FEW_SLOTS = {
  1: [1101, 2501, 3201, 4401],
  2: [
    1102, 1201, 1301, 1302, 1401, 2201, 2301, 2302, 2401, 2502, 2503, 3101, 3102, 3103, 3202, 3502, 4101,
    4102, 4301, 4302, 4501, 4502, 6401,
  ],
  3: [
    1103, 1104, 1105, 1106, 1501, 1502, 2101, 2102, 2202, 2504, 2505, 3104, 3105, 3106, 3301, 3401, 3501,
    4103, 4104, 4303, 4402, 4503, 5201, 5202, 5203, 6101, 6301,
  ],
};

/** How many skill slots a hero has at the highest star. */
export const slotsOf = (id) =>
  Number(Object.entries(FEW_SLOTS).find(([, ids]) => ids.includes(id))?.[0] ?? 4);

/** What each hero's skills are made of: two or three schools, the first that of the active skill. */
const SCHOOLS = {
  undead:
    'poison,blood bat,shadow blade,bone blade,blood axe,blood machine,ice dragon,soul bone,ice soul,fire beast,beast axe,blood blade,poison bone,soul shadow,bone arcane,ice arcane,nature blood,crow holy,shadow blood,holy soul,holy sand,poison beast,blood bat,bone dagger,ice beast,dagger fire,dragon dagger,bow shadow,insect poison,bow star,bow soul,bow bone',
  arcane:
    'hammer shield,stone fire,axe shield,blade shield,stone beast,thunder blade,arcane dragon,fire crow,ice heal,arcane star,ice dragon,fire arcane,thunder wind,arcane thunder,star arcane,heal nature,heal holy,water shield,soul dagger,shadow dagger,ice insect,blade wind,wind crow,fire,water,bow nature,beast soul,wind thunder,machine thunder,machine fire',
  demon:
    'shadow blood,fire stone,fire beast,blade blood,machine fire,axe blood,axe fire,fire dragon,blade shadow,hammer fire,fire,fire blood,fire star,shadow arcane,fire blood,arcane blood,blood heal,heal blood,shadow holy,nature fire,dragon heal,dagger blood,dagger fire,dagger shadow,stone axe,fire snake,bow fire,bow fire,bow blood',
  nature:
    'sand blade,beast bow,beast hammer,stone shield,fire beast,axe beast,water blade,thunder nature,nature heal,water heal,nature stone,nature heal,heal holy,beast nature,nature wind,heal music,heal soul,dagger nature,dagger nature,beast dagger,holy hammer,dagger wind,dagger wind,bow crow,crow beast,nature heal,bow nature,bow wind,bow thunder',
  shadow:
    'hammer beast,shadow dragon,crow shadow,snake stone,arcane poison,shadow water,crow arcane,heal shadow,soul shadow,insect poison,blade shadow,bow soul,bow shadow',
  light:
    'stone beast,blade holy,blade holy,holy heal,holy star,heal nature,heal holy,holy hammer,holy,machine star,bow holy,star bow',
};

/**
 * `heroIds` ascends by group, so the lists must stay in this order. The 32 undead rows belong to
 * groups 11 to 15, and row 32, 'hammer shield', belongs to 2101.
 */
const schools = Object.values(SCHOOLS).flatMap((list) => list.split(','));
// This compares totals only. The order of the rows has to be kept by hand.
if (schools.length !== heroIds.length)
  throw new Error(`${schools.length} rows of skill schools for ${heroIds.length} heroes`);

/**
 * 1201 follows the 12 ids of group 11, so its index is 12 and its row 'poison bone' gives
 * ['poison', 'bone']. A row of one word gives an array of one. An unknown id has index -1 and
 * throws here, unlike in `slotsOf`.
 */
export const schoolsOf = (id) => schools[heroIds.indexOf(id)].split(' ');
