import { perform } from '@/core/requests';
import type { Hero } from '@/hero/hero';
import type { Quality } from '@/proto-enums';
import { TrinketHelper } from '../trinket/trinket-helper';
import { trinketStore } from '../trinket/trinket-store';
import { GearHelper } from './gear-helper';
import { gearStore } from './gear-store';
import * as m from './messages';

const key = (gears: readonly number[], trinket?: number | null) =>
  `${[...gears].sort((a, b) => a - b).join()};${trinket || ''}`;

/** What the server does with unidentified gear. Failures are reported already when an operation returns. */
export const GearService = {
  sell: (cfgId: number, count: number) =>
    perform(m.GearSellRequest.create({ cfgId, count }), m.GearSellResponse, 'auto'),

  forge: (cfgId: number, count: number) =>
    perform(m.GearForgeRequest.create({ cfgId, count }), m.GearForgeResponse, 'auto'),

  /** So many sigils for each piece, and what they promise. */
  identify(cfgId: number, count: number, sigils = 0, minQuality: Quality | null = null) {
    const request = m.GearIdentifyRequest.create({
      cfgId,
      count,
      ...(sigils > 0 && {
        identifySigilCount: sigils,
        ...(minQuality !== null && { identifySigilMinQuality: minQuality }),
      }),
    });
    return perform(request, m.GearIdentifyResponse, 'auto');
  },

  /** All that the hero is to wear afterwards. */
  async equip(hero: Hero, trinketId: number | null, cfgIds: readonly number[]) {
    if (key(cfgIds, trinketId) === key(hero.getGears(), hero.trinket)) return true;
    const request = m.GearEquipRequest.create({ heroId: hero.id, cfgIds: [...cfgIds], trinketId });
    return perform(request, m.GearEquipResponse, 'none', {
      after() {
        hero.setGears(cfgIds);
        hero.setTrinket(trinketId);
      },
    });
  },

  /** The best of everything. */
  equipAll: (hero: Hero) =>
    GearService.equip(
      hero,
      TrinketHelper.autoSelectEquipped(hero.trinket, trinketStore.records),
      GearHelper.autoSelectUnidentified(hero.getGears(), gearStore.records),
    ),

  unequip: (hero: Hero, cfgId: number) =>
    GearService.equip(
      hero,
      hero.trinket,
      hero.getGears().filter((id) => id !== cfgId),
    ),
  /** Gear and trinket. */
  unequipAll: (hero: Hero) => GearService.equip(hero, null, []),
};
