import { resolve } from '@/core/container';
import { heroStore } from '@/hero/hero-store';
import { DEFAULT_AVATAR_ID } from '@/hero/tables/hero-bag-config';
import { type HeroCfg, HeroConfigService } from '@/hero/tables/hero-config';
import { playerStore } from '@/player/player-store';
import { BattleParty, BattleRoleType, LineupPos } from '@/proto-enums';
import { BattleRole } from '../model/battle-role';

/** Higher than the ids in real battles. */
const DISPLAY_ROLE_ID_BASE = 1_000_000;
export const IDLE_ROLE_HEALTH = 10_000;
const IDLE_ALLY_POS = LineupPos.pos2;

let nextId = DISPLAY_ROLE_ID_BASE;
export const resetDisplayRoleIds = () => void (nextId = DISPLAY_ROLE_ID_BASE);

type DisplayRoleSpec = Pick<BattleRole, 'type' | 'cfgId' | 'level'> & { pos?: LineupPos };

/** Creates a fighter that exists only on the client. */
export function createDisplayRole({ type, cfgId, level, pos = LineupPos.pos0 }: DisplayRoleSpec) {
  const top = type === BattleRoleType.mob;
  return new BattleRole({
    id: nextId++,
    type,
    cfgId,
    level,
    pos,
    top,
    flip: top,
    party: top ? BattleParty.DEF : BattleParty.ATK,
    maxHealth: IDLE_ROLE_HEALTH,
    initHealth: IDLE_ROLE_HEALTH,
    health: IDLE_ROLE_HEALTH,
    maxEnergy: 100,
    initEnergy: 50,
    energy: 50,
  });
}

/** The player's character and its allies fight against one enemy after another. */
export interface IdleScene {
  character: BattleRole;
  allies: readonly BattleRole[];
  enemy: BattleRole;
}

export const idleSceneRoles = ({ character, allies, enemy }: IdleScene) => [character, ...allies, enemy];
export const idleSceneParty = ({ character, allies }: IdleScene) => [character, ...allies];

function pickOne<T>(list: readonly T[], random = Math.random) {
  return list[Math.floor(random() * list.length)];
}

/** Picks a random entry. The one with the given id is only picked if there is no other. */
export function pickRandomExcept<T extends { id: number }>(
  list: readonly T[],
  id?: number,
  random?: () => number,
) {
  const others = list.filter((one) => one.id !== id);
  return pickOne(others.length ? others : list, random)!;
}

/** Prefers heroes that aren't in the scene yet. */
export function pickReplacementHero(shown: readonly BattleRole[], random?: () => number) {
  const { heroes } = heroStore;
  const others = heroes.filter(({ cfgId }) => !shown.some((role) => role.cfgId === cfgId));
  return pickOne(others.length ? others : heroes, random);
}

export const spawnIdleEnemy = (enemies: readonly HeroCfg[], lastCfgId?: number) =>
  createDisplayRole({
    type: BattleRoleType.mob,
    cfgId: pickRandomExcept(enemies, lastCfgId).id,
    level: playerStore.level,
  });

/** Adds one of the player's heroes as an ally if the scene has no allies. */
export function fillIdleAllies(scene: IdleScene): IdleScene {
  const hero = scene.allies.length ? undefined : pickReplacementHero([scene.character]);
  if (!hero) return scene;
  const { cfgId, level } = hero;
  const ally = createDisplayRole({ type: BattleRoleType.hero, cfgId, level, pos: IDLE_ALLY_POS });
  return { ...scene, allies: [ally] };
}

export function buildIdleScene(enemies: readonly HeroCfg[]): IdleScene {
  resetDisplayRoleIds();
  const { avatarId, level } = playerStore;
  const known = resolve(HeroConfigService).contains(avatarId);
  const character = createDisplayRole({
    type: BattleRoleType.character,
    cfgId: known ? avatarId : DEFAULT_AVATAR_ID,
    level,
  });
  const { allies } = fillIdleAllies({ character, allies: [], enemy: character });
  return { character, allies, enemy: spawnIdleEnemy(enemies) };
}
