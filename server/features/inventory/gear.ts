/*
 * Handles the requests for gear that is counted by `cfgId`: selling it, forging it, identifying it
 * and putting it on heroes. Selling and forging consist only of commands for `apply`. Identifying
 * pays through `apply` and then rolls and stores the new pieces directly, while equipping
 * exchanges gear with the bag and then writes the hero's slots.
 */
import { resolve } from '@/core/container';
import * as m from '@/inventory/gear/messages';
import { type GearCfg, GearConfig } from '@/inventory/gear/tables/gear-config';
import { sigilMinQuality } from '@/inventory/identified-gear/identify-sigils';
import { IDENTIFY_SETTINGS } from '@/inventory/identified-gear/tables/identify-settings';
import { CmdSource, CmdType, CondType, ErrorCode, GEAR_TYPE_LIST, GearType } from '@/proto-enums';
import {
  cmdAddGear,
  cmdAddTrinket,
  cmdDelGear,
  cmdDelItem,
  cmdDelTrinket,
  cmdGold,
  multiplyCmds,
} from '@/rules/commands';
import { cmdCountAction } from '../../rules/action-counters';
import { requireValidCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import { ownHero } from '../hero/heroes';
import { rollGear } from './gear-rolls';
import { addIdentifiedGear, requireGearPlaces } from './identified-gear';

const gearCfg = (cfgId?: number | null): GearCfg =>
  resolve(GearConfig).tryCfg(cfgId) ?? refuse(ErrorCode.GEAR_CONFIG_NOT_FOUND);

route(m.GearSellRequest, (player, { cfgId, count }) => {
  const { id, price } = gearCfg(cfgId);
  const pieces = requireValidCount(count);
  const results = apply(player, CmdSource.GEAR_SELL, cmdDelGear(id, pieces), cmdGold(price * pieces));
  return m.GearSellResponse.create({ results });
});

route(m.GearForgeRequest, (player, { cfgId, count }) => {
  const { forge, nextId } = gearCfg(cfgId);
  // Gear without a `nextId` has nothing to be forged into.
  if (!nextId) return refuse(ErrorCode.GEAR_CANNOT_BE_FORGED);
  const times = requireValidCount(count);
  // The counter grows by `times`, so one request for 3 counts as three forgings.
  const results = apply(
    player,
    CmdSource.GEAR_FORGE,
    multiplyCmds(forge, times),
    cmdCountAction(CondType.gearForge, times),
  );
  return m.GearForgeResponse.create({ results });
});

const MAX_IDENTIFIED_AT_ONCE = 10;

route(m.GearIdentifyRequest, (player, request) => {
  const cfg = gearCfg(request.cfgId);
  const count = requireValidCount(request.count);
  if (count > MAX_IDENTIFIED_AT_ONCE) refuse(ErrorCode.BAD_REQUEST);
  // Places must be checked before payment, because the pieces are added only after the cost has
  // been taken.
  requireGearPlaces(player, count);
  const { identifySigilMinQuality: requestedQuality } = request;
  const sigils = request.identifySigilCount ?? 0;
  const minQuality = sigilMinQuality(sigils, cfg.tier, requestedQuality);
  // No minimum quality is fine only if the request named neither sigils nor a quality. Otherwise
  // the sigils would be spent on a roll without a minimum.
  if (minQuality === null && (sigils || requestedQuality != null)) refuse(ErrorCode.BAD_REQUEST);
  // The row's own `addIdentifiedGear` commands are left out because the loop below adds the pieces
  // with the minimum quality; keeping them would add extra gear. Sigils are paid per piece: 2
  // sigils for 3 pieces cost 6.
  const results = apply(
    player,
    CmdSource.GEAR_IDENTIFY,
    multiplyCmds(
      cfg.identify.filter(({ type }) => type !== CmdType.addIdentifiedGear),
      count,
    ),
    sigils ? cmdDelItem(IDENTIFY_SETTINGS.identifySigilItemId, sigils * count) : [],
  );
  for (let piece = 0; piece < count; piece++)
    results.results!.push(...addIdentifiedGear(player, rollGear(cfg, player.profile.level, { minQuality })));
  return m.GearIdentifyResponse.create({ results });
});

/** Moves gear and trinkets between the bag and the hero. */
route(m.GearEquipRequest, (player, { heroId, cfgIds, trinketId }) => {
  const hero = ownHero(player, heroId);
  // Two pieces of the same type share one map key, so a map smaller than the list shows that a
  // slot was given twice.
  const next = new Map((cfgIds ?? []).map((cfgId) => [gearCfg(cfgId).type, cfgId]));
  if (next.size < (cfgIds ?? []).length) refuse(ErrorCode.GEAR_DUPLICATED_TYPE);
  // The request describes the complete outfit: a slot that it doesn't mention becomes 0 and its
  // gear returns to the bag. `GearType[slot]` gives the name of the hero's field. Unchanged slots
  // are filtered out, so their gear doesn't pass through the bag.
  const changed = GEAR_TYPE_LIST.map((slot) => ({
    name: GearType[slot] as keyof typeof GearType,
    newId: next.get(slot) ?? 0,
  }))
    .map((slot) => ({ ...slot, oldId: hero[slot.name] ?? 0 }))
    .filter(({ newId, oldId }) => newId !== oldId);
  // For trinkets too, 0 means none, and a request without `trinketId` takes the current one off.
  const oldTrinket = hero.trinket ?? 0;
  const trinket = trinketId ?? 0;
  const results = apply(
    player,
    CmdSource.GEAR_EQUIP,
    changed.flatMap(({ newId }) => (newId ? cmdDelGear(newId) : [])),
    changed.flatMap(({ oldId }) => (oldId ? { ...cmdAddGear(oldId), skipCond: true } : [])),
    trinket && trinket !== oldTrinket ? cmdDelTrinket(trinket) : [],
    oldTrinket && trinket !== oldTrinket ? cmdAddTrinket(oldTrinket) : [],
  );
  // The slots are written after `apply` returns, so a refusal there leaves the hero's outfit as it
  // was.
  Object.assign(hero, Object.fromEntries(changed.map(({ name, newId }) => [name, newId])), { trinket });
  return m.GearEquipResponse.create({ results });
});
