/*
 * Exchanges trinkets from the bag and upgrades worn ones. Selling, disassembling and reverting
 * share one exchange, which deletes the trinket and applies the gains and costs that its
 * configuration lists. Star and tier upgrades share another path: it checks the materials,
 * consumes them and then replaces the id that the hero or character wears. The worn trinket is not
 * part of the bag, so an upgrade doesn't delete it there.
 */
import { resolve } from '@/core/container';
import * as m from '@/inventory/trinket/messages';
import {
  TRINKET_BASE_ID,
  type TrinketCfg,
  TrinketConfigService,
  trinketBaseId,
} from '@/inventory/trinket/tables/trinket-config';
import { CmdSource, ErrorCode } from '@/proto-enums';
import { type Cmd, cmdAddTrinket, cmdDelTrinket, cmdGold, multiplyCmds } from '@/rules/commands';
import { requireValidCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { ownHero } from '../hero/heroes';
import { character } from '../player/character';

const trinketCfg = (cfgId?: number | null): TrinketCfg =>
  resolve(TrinketConfigService).tryCfg(cfgId) ?? refuse(ErrorCode.TRINKET_CONFIG_NOT_FOUND);

interface Stack {
  cfgId?: number | null;
  count?: number | null;
}

/** `gainOf` returns the gains and costs for one trinket. Costs are negative, such as -100 diamonds. */
function exchangeTrinkets(
  player: Player,
  source: CmdSource,
  { cfgId, count }: Stack,
  gainOf: (cfg: TrinketCfg) => readonly Cmd[],
) {
  const cfg = trinketCfg(cfgId);
  // Commands with a count of 0 have no effect and are dropped. If nothing remains, the request is
  // refused, so that a trinket is never given up for nothing.
  const gain = gainOf(cfg).filter((cmd) => cmd.count !== 0);
  if (!gain.length) return refuse(ErrorCode.BAD_REQUEST);
  // The list covers one trinket and is then multiplied. The trinket itself is deleted first,
  // before its gains are added.
  const exchange = multiplyCmds([cmdDelTrinket(cfg.id), ...gain], requireValidCount(count));
  return apply(
    player,
    source,
    exchange.map((cmd) => (cmd.count! < 0 ? cmdDelTrinket(cmd.cfgId!, -cmd.count!) : cmd)),
  );
}

route(m.TrinketSellRequest, (player, request) =>
  m.TrinketSellResponse.create({
    results: exchangeTrinkets(player, CmdSource.TRINKET_SELL, request, ({ price }) => [cmdGold(price)]),
  }),
);
route(m.TrinketDisassembleRequest, (player, request) =>
  m.TrinketDisassembleResponse.create({
    results: exchangeTrinkets(player, CmdSource.TRINKET_DISASSEMBLE, request, (cfg) => cfg.disassembleGain),
  }),
);
route(m.TrinketRevertRequest, (player, request) =>
  m.TrinketRevertResponse.create({
    results: exchangeTrinkets(player, CmdSource.TRINKET_REVERT, request, ({ revertCost, revertGain }) => [
      ...revertCost,
      ...revertGain,
    ]),
  }),
);

interface Upgrade {
  heroId?: string | null;
  character?: boolean | null;
  materials?: readonly Stack[] | null;
}

/** Raises a worn trinket to its next star or tier. Unused star experience is returned as basic trinkets. */
function upgrade(player: Player, { heroId, materials, ...request }: Upgrade, star: boolean) {
  const wearer = request.character ? character(player) : ownHero(player, heroId);
  // An empty trinket slot holds a falsy id and is refused before any configuration is looked up.
  const worn = trinketCfg(wearer.trinket || refuse(ErrorCode.TRINKET_NOT_FOUND));
  const needed = star ? worn.starUpExp : worn.tierUpExp;
  // The last step has no next id, and a trinket that can't advance in the requested way has no
  // experience requirement for it.
  if (!worn.nextId || !needed)
    return refuse(star ? ErrorCode.TRINKET_CANNOT_STAR_UP : ErrorCode.TRINKET_CANNOT_TIER_UP);
  const used = (materials ?? []).map(({ cfgId, count }) => ({
    cfg: trinketCfg(cfgId),
    count: requireValidCount(count),
  }));
  for (const { cfg } of used) {
    if (star && !cfg.starTotalExp) refuse(ErrorCode.TRINKET_NOT_STAR_UP_MATERIAL);
    // Tier materials must share the worn trinket's base id and be worth exactly one tier step, so
    // trinkets that already contain several tiers are not consumed.
    if (!star && (cfg.tierTotalExp !== 1 || trinketBaseId(cfg.id) !== trinketBaseId(worn.id)))
      refuse(ErrorCode.TRINKET_NOT_TIER_UP_MATERIAL);
  }
  const sum = (expOf: (cfg: TrinketCfg) => number) =>
    used.reduce((total, { cfg, count }) => total + expOf(cfg) * count, 0);
  const starExp = sum((cfg) => cfg.starTotalExp);
  if (star && starExp < needed) refuse(ErrorCode.TRINKET_STAR_EXP_INSUFFICIENT);
  if (!star && sum((cfg) => cfg.tierTotalExp) < needed) refuse(ErrorCode.TRINKET_TIER_EXP_NOT_MATCH);
  // With 530 star experience and 520 needed, 10 basic trinkets are returned. A tier upgrade uses
  // the same formula, so star experience inside its materials can come back too.
  const left = starExp - worn.starUpExp;
  const results = apply(
    player,
    star ? CmdSource.TRINKET_STAR_UP : CmdSource.TRINKET_TIER_UP,
    used.map(({ cfg, count }) => cmdDelTrinket(cfg.id, count)),
    left > 0 ? cmdAddTrinket(TRINKET_BASE_ID, left) : [],
  );
  // The new id is set only after the materials have been taken. If they are missing from the bag,
  // the refusal leaves the worn trinket as it was.
  wearer.trinket = worn.nextId;
  return results;
}

route(m.TrinketStarUpRequest, (player, request) =>
  m.TrinketStarUpResponse.create({ results: upgrade(player, request, true) }),
);
route(m.TrinketTierUpRequest, (player, request) =>
  m.TrinketTierUpResponse.create({ results: upgrade(player, request, false) }),
);
