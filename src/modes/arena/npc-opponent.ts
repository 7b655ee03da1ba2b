import { resolve } from '@/core/container';
import { SeededRandom } from '@/core/seeded-random';
import { MINUTE_MS } from '@/core/time-units';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { HeroConfigService } from '@/hero/tables/hero-config';
import type { Translator } from '@/i18n-shared';
import { type PlayerView, playerCache } from '@/social/player/player-cache';
import { MobGroupConfig } from '../mob-groups';

const NAME_SEED_STEP = 99_997;

const strengthOf = (heroId: number, level: number, star: number) =>
  calcCombatPower(calcCfgAttrs(resolve(HeroConfigService).cfg(heroId), level, star));

/** Shows mob groups as if they were players. */
export const NpcOpponent = {
  /** The same seed gives the same name on all devices with the same language. */
  fakeRandName: ({ cfg }: Pick<Translator, 'cfg'>, seed: number) =>
    SeededRandom.randomOne(seed, cfg.name.prefixes) +
    SeededRandom.randomOne(seed + NAME_SEED_STEP, cfg.name.names),

  /** Without a `playerId`, returns an invented player for the mob group. */
  getPlayerOrMob(t: Translator, playerId: string | null | undefined, mobId: number): PlayerView {
    if (playerId) return playerCache.getPlayer(playerId);
    const mobs = resolve(MobGroupConfig).tryCfg(mobId)?.cfgs ?? [];
    const now = Date.now();
    return {
      id: '',
      name: NpcOpponent.fakeRandName(t, mobId),
      level: mobs[0]?.level ?? 0,
      avatarId: mobs[0]?.heroId ?? null,
      combatPower: mobs.reduce((sum, { heroId, level, star }) => sum + strengthOf(heroId, level, star), 0),
      vipLevel: 0,
      deleted: false,
      initialized: true,
      connectedAt: now - 5 * MINUTE_MS,
      disconnectedAt: now - 10 * MINUTE_MS,
    };
  },
};
