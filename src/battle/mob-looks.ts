import { createDialogOpenCheck } from '@/kit/open-dialog';
import type { BattleRole } from './model/battle-role';

/** The portraits and details of one kind of mob that doesn't look like a hero, such as world bosses. */
interface MobLook {
  icon(role: BattleRole): string | null | undefined;
  /** Loads the code of the details dialog, then resolves to the function that opens the dialog. */
  loadDetails(role: BattleRole): Promise<() => void>;
}

const looks: MobLook[] = [];

/** Each mob uses the first registered look that returns an icon for it. */
export const registerMobLook = (look: MobLook) => void looks.push(look);

const lookOf = (role: BattleRole) => (role.isMob ? looks.find((look) => look.icon(role)) : undefined);

export const mobIcon = (role: BattleRole) => lookOf(role)?.icon(role);

/** Returns false if there are no details about this fighter. */
export function openMobDetails(role: BattleRole, card: Element) {
  const look = lookOf(role);
  const isStillSeen = createDialogOpenCheck(card);
  void look?.loadDetails(role).then((open) => isStillSeen() && open());
  return look !== undefined;
}
