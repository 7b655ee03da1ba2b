/*
 * Derives the size and the portrait of a fighter from its config and current buffs. Nothing is
 * cached, so an observer that calls these functions follows buff changes.
 */
import { HeroRules } from '@/hero/hero-rules';
import { BuffType } from '@/proto-enums';
import { mobIcon } from '../mob-looks';
import type { BattleRole } from '../model/battle-role';

const SHRINK_SCALE = 0.5;
const POLYMORPH_ICON = 'npc-sheep';

export const BattleRoleVisuals = {
  battleScale(role: BattleRole) {
    // Only mobs with a positive scale differ from 1. A shrunk mob with 1.5 ends up at 0.75.
    const scale = role.isMob && role.battleScale! > 0 ? role.battleScale! : 1;
    return role.hasBuff(BuffType.shrink) ? scale * SHRINK_SCALE : scale;
  },

  // Polymorph wins over the fighter's own icon. A mob icon comes next, then the hero icon.
  roleIcon: (role: BattleRole) =>
    role.hasBuff(BuffType.polymorph) ? POLYMORPH_ICON : (mobIcon(role) ?? HeroRules.icon(role.cfgId)),
};
