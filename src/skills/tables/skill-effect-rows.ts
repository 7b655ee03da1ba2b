import { heroSkillIds } from '@/hero/tables/hero-config';
import { actEffect, attackDamage, enemiesByPosition, randomEnemies } from '../effects';
import { HERO_SKILLS } from '../heroes';
import { valueAt } from '../heroes/hero-skill';
import { ARTIFACT_TIERS, artifactSkillId } from '../skill-ids';
import { ARTIFACT_SKILLS } from './artifact-skills';
import { BASIC_ATTACK_ANIMS } from './basic-attack-anims';
import type { SkillBuilder, SkillEffectRow } from './skill-effect-table';

type Rows = [id: number, row: SkillEffectRow][];

const artifactRows = (): Rows =>
  Object.entries(ARTIFACT_SKILLS).flatMap(([artifact, [args, build]]) =>
    ARTIFACT_TIERS.map((tier) => [artifactSkillId(Number(artifact), tier), [args(tier), build]]),
  );

const FIRST_BASIC = 20_001;
/** The first basic attack with random targets. The others reuse its effects and text. */
const RANDOM_BASIC = 20_009;
const RANDOM_BASICS: ReadonlySet<number> = new Set([
  20_012, 20_020, 20_025, 20_029, 20_045, 20_050, 20_053, 20_054,
]);
const hitInOrder: SkillBuilder = (n, d) => [actEffect(enemiesByPosition(n), attackDamage(d))];
const hitAtRandom: SkillBuilder = (n, d) => [actEffect(randomEnemies(n), attackDamage(d))];

const basicAttackRows = (): Rows =>
  BASIC_ATTACK_ANIMS.map((_, index) => {
    const id = FIRST_BASIC + index;
    if (id === FIRST_BASIC) return [id, [[1, 1], hitInOrder]];
    if (id === RANDOM_BASIC) return [id, [[3, 1], hitAtRandom]];
    return [id, [[id === 20_012 ? 2 : 1, 1], RANDOM_BASICS.has(id) ? RANDOM_BASIC : FIRST_BASIC]];
  });

/** These training dummies have the same skills as the first one. */
const SAME_AS_FIRST_PUPPET: ReadonlySet<number> = new Set([2100, 3100, 6100]);

/**
 * Returns a row for each level of each skill. Only the row of the lowest level contains the function that creates the
 * effects. The other rows contain the id of that row.
 */
function heroRows(): Rows {
  const rows: Rows = [];
  const lowest = new Map<number, number>();
  for (const id of [...heroSkillIds()].sort((a, b) => a - b)) {
    const baseId = Math.floor(id / 100);
    const slot = Math.floor((id % 100) / 10);
    const sourceId = SAME_AS_FIRST_PUPPET.has(baseId) ? 1100 : baseId;
    const key = sourceId * 10 + slot;
    const [, ...skills] = HERO_SKILLS[sourceId]!;
    const [args, build] = skills[slot - 1]!;
    const first = lowest.get(key);
    if (first === undefined) lowest.set(key, id);
    rows.push([id, [args.map((value) => valueAt(value, id % 10)), first ?? build]]);
  }
  return rows;
}

let rows: ReadonlyMap<number, SkillEffectRow> | undefined;
export const skillEffectRows = () =>
  (rows ??= new Map([...artifactRows(), ...basicAttackRows(), ...heroRows()]));
