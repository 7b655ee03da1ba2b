import { watchTapped } from '@/kit/open-dialog';
import type { BattleRole } from './model/battle-role';

/** Where the look of a mob comes from, when it is a character of the map or the boss of the day. */
interface MobLook {
  /** None when this feature knows nothing of the mob. */
  icon(role: BattleRole): string | null | undefined;
  /** Brings the code of the details; what it settles with opens them. */
  loadDetails(role: BattleRole): Promise<() => void>;
}

const looks: MobLook[] = [];

/** Features enter the looks of the mobs that they send into battle; earlier entries come first. */
export const registerMobLook = (look: MobLook) => void looks.push(look);

const lookOf = (role: BattleRole) => (role.isMob ? looks.find((look) => look.icon(role)) : undefined);

export const mobIcon = (role: BattleRole) => lookOf(role)?.icon(role);

/** False when nothing but the hero behind the mob can be told. */
export function openMobDetails(role: BattleRole, card: Element) {
  const look = lookOf(role);
  const isStillSeen = watchTapped(card);
  void look?.loadDetails(role).then((open) => isStillSeen() && open());
  return look !== undefined;
}
