import { resolve } from '@/core/container';
import type { Translator } from '@/i18n-shared';
import { AttributeSet } from './attributes/attribute-set';
import { calcCombatPower } from './attributes/combat-power';
import { calcCfgAttrs } from './hero-attrs';
import { HeroRules } from './hero-rules';
import { HeroConfigService } from './tables/hero-config';

/** An NPC on the map has its own icon or looks like a hero. */
interface NpcLook {
  icon?: string | null;
  heroId?: number | null;
}

/** An enemy. With a `heroId`, it has the attributes of this hero. */
export interface Mob {
  heroId?: number | null;
  level: number;
  star: number;
}

const PREFIX = 'npc-';
const packedIcon = (icon: string) => (icon.startsWith(PREFIX) ? icon : PREFIX + icon);

function calcMobAttrs({ heroId, level, star }: Mob) {
  const cfg = resolve(HeroConfigService).tryCfg(heroId);
  return cfg ? calcCfgAttrs(cfg, level, star) : new AttributeSet();
}

export const NpcRules = {
  getNpcName: (t: Translator, id: number) => t.cfg.npc[id]?.[0] ?? '',
  getNpcLines: (t: Translator, id: number) => t.cfg.npc[id]?.[1] ?? [],

  packedIcon,
  resolveIcon({ icon, heroId }: NpcLook) {
    if (icon) return packedIcon(icon);
    return heroId ? HeroRules.icon(heroId) : undefined;
  },

  calcMobAttrs,
  getMobAttrs: (mob: Mob) => calcMobAttrs(mob).getFinalList(),
  calcMobCombatPower: (mob: Mob) => calcCombatPower(calcMobAttrs(mob)),
};
