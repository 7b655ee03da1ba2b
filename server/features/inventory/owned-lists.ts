/*
 * Answers the requests for a player's items, gear, trinkets, heroes and mounts. It only reads the
 * bags and changes nothing.
 */
import { HeroListRequest, HeroListResponse } from '@/hero/messages';
import { GearListRequest, GearListResponse } from '@/inventory/gear/messages';
import { ItemListRequest, ItemListResponse } from '@/inventory/item/messages';
import { MountListRequest, MountListResponse } from '@/inventory/mount/messages';
import { TrinketListRequest, TrinketListResponse } from '@/inventory/trinket/messages';
import '@/inventory/register-tables';
import { gears, heroes, items, mounts, type Stacks, trinkets } from '../../rules/owned';
import { route } from '../../wire/routes';

/**
 * Stacks are keyed by configuration id, and object keys are strings. The entry 1033: 9 therefore
 * becomes id '1033', cfgId 1033 and count 9.
 */
const listOf = (stacks: Stacks) =>
  Object.entries(stacks).map(([id, count]) => ({ id, cfgId: Number(id), count }));

route(ItemListRequest, (player) => ItemListResponse.create({ items: listOf(items(player)) }));
route(GearListRequest, (player) => GearListResponse.create({ gears: listOf(gears(player)) }));
route(TrinketListRequest, (player) => TrinketListResponse.create({ trinkets: listOf(trinkets(player)) }));
// Heroes and mounts are stored as full entries, so their values are sent without conversion.
route(HeroListRequest, (player) => HeroListResponse.create({ heroes: Object.values(heroes(player)) }));
route(MountListRequest, (player) => MountListResponse.create({ mounts: Object.values(mounts(player)) }));
