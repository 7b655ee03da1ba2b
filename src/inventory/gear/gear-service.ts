import { perform } from '@/core/requests';
import type { Hero } from '@/hero/hero';
import type { Quality } from '@/proto-enums';
import { changeEquipment } from '../equipment-queue';
import { TrinketHelper } from '../trinket/trinket-helper';
import { trinketStore } from '../trinket/trinket-store';
import { GearHelper } from './gear-helper';
import { gearStore } from './gear-store';
import * as m from './messages';

const key = (gears: readonly number[], trinket?: number | null) =>
  `${[...gears].sort((a, b) => a - b).join()};${trinket || ''}`;

export const GearService = {
  sell: (cfgId: number, count: number) =>
    perform(m.GearSellRequest.create({ cfgId, count }), m.GearSellResponse, 'auto'),

  forge: (cfgId: number, count: number) =>
    perform(m.GearForgeRequest.create({ cfgId, count }), m.GearForgeResponse, 'auto'),

  /** `sigils` is the number of sigils for each piece of gear. They guarantee `minQuality`. */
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

  /** Replaces all gear and the trinket of the hero. Call it in the callback of `changeEquipment`. */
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

  /** Equips the best gear and the best trinket. */
  equipAll: (hero: Hero) =>
    changeEquipment(() =>
      GearService.equip(
        hero,
        TrinketHelper.autoSelectEquipped(hero.trinket, trinketStore.records),
        GearHelper.autoSelectUnidentified(hero.getGears(), gearStore.records),
      ),
    ),

  unequip: (hero: Hero, cfgId: number) =>
    changeEquipment(() =>
      GearService.equip(
        hero,
        hero.trinket,
        hero.getGears().filter((id) => id !== cfgId),
      ),
    ),
  unequipAll: (hero: Hero) => changeEquipment(() => GearService.equip(hero, null, [])),
};
