/*
 * Sends the player's trinket actions to the server. Actions on trinkets in the bag go straight to
 * `perform`, while whatever changes a worn trinket runs through `changeEquipment`, because it
 * depends on what the wearer has on at that moment.
 */
import { perform } from '@/core/requests';
import type { Hero } from '@/hero/hero';
import { characterStore } from '@/player/character/character-store';
import { changeEquipment } from '../equipment-queue';
import { GearService } from '../gear/gear-service';
import { IdentifiedGearService } from '../identified-gear/identified-gear-service';
import * as m from './messages';
import type { TrinketCfg } from './tables/trinket-config';

export type TrinketWearer = { hero: Hero } | { character: true };
interface TrinketMaterial {
  trinket: { cfgId: number };
  count: number;
}

const UPGRADES = {
  star: [m.TrinketStarUpRequest, m.TrinketStarUpResponse],
  tier: [m.TrinketTierUpRequest, m.TrinketTierUpResponse],
} as const;

/**
 * `cfg` must belong to the trinket that the wearer has on, since its `nextId` becomes the wearer's
 * new trinket.
 */
function upgrade(
  kind: keyof typeof UPGRADES,
  { nextId }: TrinketCfg,
  materials: readonly TrinketMaterial[],
  wearer: TrinketWearer,
) {
  const hero = 'hero' in wearer ? wearer.hero : null;
  const [Request, Response] = UPGRADES[kind];
  const request = Request.create({
    character: !hero,
    ...(hero && { heroId: hero.id }),
    materials: materials.map(({ trinket, count }) => ({ cfgId: trinket.cfgId, count })),
  });
  const owner = hero ?? characterStore;
  // Read before the change is queued, so that the callback can tell whether the wearer still has
  // the same trinket.
  const { trinket: worn } = owner;
  return changeEquipment(async () => {
    // The previous change might have upgraded or removed the trinket, for example if the player tapped twice.
    if (owner.trinket !== worn) return false;
    // At the highest level `nextId` is 0, and the wearer's trinket is then left as it is instead
    // of being set to 0.
    return perform(request, Response, 'dialog', { after: () => nextId && owner.setTrinket(nextId) });
  });
}

export const TrinketService = {
  sell: (cfgId: number, count: number) =>
    perform(m.TrinketSellRequest.create({ cfgId, count }), m.TrinketSellResponse, 'auto'),
  disassemble: (cfgId: number, count: number) =>
    perform(m.TrinketDisassembleRequest.create({ cfgId, count }), m.TrinketDisassembleResponse, 'dialog'),
  revert: (cfgId: number, count: number) =>
    perform(m.TrinketRevertRequest.create({ cfgId, count }), m.TrinketRevertResponse, 'dialog'),

  // The gears are read inside the callback, so the request contains those worn when the change
  // runs. A `trinketId` of null takes the trinket off.
  equip: (hero: Hero, trinketId: number | null) =>
    changeEquipment(() => GearService.equip(hero, trinketId, hero.getGears())),
  unequip: (hero: Hero) => TrinketService.equip(hero, null),
  // As for heroes, the gears and the mount are read only when the change runs.
  equipOnCharacter: (trinketId: number | null) =>
    changeEquipment(() =>
      IdentifiedGearService.equip(characterStore.getGears(), characterStore.mount, trinketId),
    ),
  unequipCharacter: () => TrinketService.equipOnCharacter(null),

  starUp: (cfg: TrinketCfg, materials: readonly TrinketMaterial[], wearer: TrinketWearer) =>
    upgrade('star', cfg, materials, wearer),
  /** `cfg` must be a trinket with six stars. */
  tierUp: (cfg: TrinketCfg, materials: readonly TrinketMaterial[], wearer: TrinketWearer) =>
    upgrade('tier', cfg, materials, wearer),
};
