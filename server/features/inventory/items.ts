/*
 * Handles selling and using items. Both requests look up the item's configuration, check the count
 * and then change the player through commands, which also produce the results sent to the client.
 * Using an item runs its checks first, then takes the cost, and creates the gains last.
 */
import { resolve } from '@/core/container';
import { ItemHelper } from '@/inventory/item/item-helper';
import * as m from '@/inventory/item/messages';
import { ItemConfigService } from '@/inventory/item/tables/item-config';
import { CmdSource, CmdType, ErrorCode, UseResultType } from '@/proto-enums';
import { cmdDelItem, cmdGold, multiplyCmds } from '@/rules/commands';
import { requireValidCount } from '../../rules/amounts';
import { requireCond } from '../../rules/conditions';
import { apply, runCommands } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { requireHeroPlaces } from '../hero/heroes';
import { requireGearPlaces } from './identified-gear';

const itemCfg = (cfgId?: number | null) =>
  resolve(ItemConfigService).tryCfg(cfgId) ?? refuse(ErrorCode.ITEM_CONFIG_NOT_FOUND);

route(m.ItemSellRequest, (player, { items }) => {
  const sold = (items ?? []).map(({ cfgId, count }) => ({
    cfg: itemCfg(cfgId),
    count: requireValidCount(count),
  }));
  // One item without a price refuses the whole sale, and so does an empty list.
  if (!sold.length || sold.some(({ cfg }) => !cfg.price)) refuse(ErrorCode.ITEM_NOT_SELLABLE);
  const results = apply(
    player,
    CmdSource.ITEM_SELL,
    sold.flatMap(({ cfg, count }) => [cmdDelItem(cfg.id, count), cmdGold(cfg.price * count)]),
  );
  return m.ItemSellResponse.create({ results });
});

route(m.ItemUseRequest, (player, request) => {
  const { type, cost, gain, useCond } = itemCfg(request.cfgId);
  if (!cost || !gain) return refuse(ErrorCode.ITEM_NOT_USABLE);
  const count = requireValidCount(request.count);
  requireCond(player, useCond);
  const isSelection = type === UseResultType.select;
  // A selection keeps the single gain at the zero-based index, or the first one if no index is
  // sent. An index out of range yields an empty list, which is refused below.
  const gained = isSelection ? gain.slice(request.selected ?? 0, (request.selected ?? 0) + 1) : gain;
  if (!gained.length) return refuse(ErrorCode.BAD_REQUEST);
  if (ItemHelper.grantsHero(type)) requireHeroPlaces(player, count);
  const pieces = gained.filter((cmd) => cmd.type === CmdType.addIdentifiedGear).length;
  // Each gear command needs one place per use: two such commands used five times need 10 free
  // places. This must be known before the cost is taken.
  if (pieces) requireGearPlaces(player, pieces * count);
  const source = isSelection ? CmdSource.ITEM_USE_SELECT : CmdSource.ITEM_USE;
  // Pay first, so that a huge `count` is refused before the gains are created.
  const results = apply(player, source, multiplyCmds(cost, count));
  // Repeat the commands instead of multiplying their amounts: each of the `count` items has its own random contents.
  const gains = runCommands(player, Array.from({ length: count }, () => gained).flat());
  results.results = [...results.results!, ...gains];
  return m.ItemUseResponse.create({ result: m.UseCommonPb.create({ type, results }) });
});
