import type { BattleRole } from './model/battle-role';

/** Who mobs really are: characters of the map, or the boss of the day. */
interface MobLook {
  /** None when the mob is nobody of this kind. */
  icon(role: BattleRole): string | null | undefined;
  openDetails(role: BattleRole): void;
}

const looks: MobLook[] = [];

/** Features enter those whom they send into battle; earlier ones come first. */
export const registerMobLook = (look: MobLook) => void looks.push(look);

const lookOf = (role: BattleRole) => (role.isMob ? looks.find((look) => look.icon(role)) : undefined);

export const mobIcon = (role: BattleRole) => lookOf(role)?.icon(role);

/** False when nothing but the hero behind the mob can be told. */
export function openMobDetails(role: BattleRole) {
  const look = lookOf(role);
  look?.openDetails(role);
  return look !== undefined;
}
