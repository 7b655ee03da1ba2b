import { LineupPos } from '@/proto-enums';

/** Who is in a lineup slot: a hero id, "0" (the player's character), "-110005" (a training dummy) or null (nobody). */
export type Occupant = string | null;

export const CHARACTER_ID = '0';
const PUPPET_PREFIX = '-';

export const FRONT_POSITIONS: readonly LineupPos[] = [LineupPos.pos0, LineupPos.pos1];
export const BACK_POSITIONS: readonly LineupPos[] = [
  LineupPos.pos2,
  LineupPos.pos3,
  LineupPos.pos4,
  LineupPos.pos5,
];

/** The training dummies, one of each faction. In the code, they are called puppets. */
export const PUPPET_HERO_CFG_IDS = [110_005, 210_005, 310_005, 410_005, 510_005, 610_005] as const;

export const isCharacterHeroId = (value?: unknown) => value === CHARACTER_ID;
export const isPuppetId = (value?: Occupant) => !!value?.startsWith(PUPPET_PREFIX);
export const puppetIdOf = (cfgId: number) => PUPPET_PREFIX + cfgId;
export const puppetCfgIdOf = (value: string) => Number(value.slice(PUPPET_PREFIX.length));

/** The server can send ids as numbers, and an empty string for a free slot. */
export const toHeroIdOrNull = (value?: string | number | null): Occupant =>
  value == null || value === '' ? null : String(value);

export const isHeroOccupant = (value: Occupant) =>
  value !== null && !isCharacterHeroId(value) && !isPuppetId(value);
