import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import { resolve } from '@/core/container';
import { performWithResponse, change, perform, save } from '@/core/requests';
import { playerStore } from '@/player/player-store';
import { AssetType } from '@/proto-enums';
import { ResultSummary } from '@/rules/results/result-summary';
import { showRewardDialog } from '@/rules/ui/reward-dialog';
import { heroCodexStore } from './codex/hero-codex-store';
import type { Hero } from './hero';
import { heroStore } from './hero-store';
import * as m from './messages';
import { heroShopStore } from './shop/hero-shop-store';
import { HeroConfigService } from './tables/hero-config';

function performWithSound<T extends { results?: CmdResultsPb | null }>(
  ...args: Parameters<typeof perform<T>>
) {
  playSound(SoundId.effUpgrade);
  return perform(...args);
}

/** Replaces the array so that sorted lists update. */
const refreshHeroLists = () => heroStore.setHeroes([...heroStore.heroes]);

/** Turns a hero into another one and shows the new hero like a reward. */
function replaceHeroCfgId(hero: Hero, cfgId: number) {
  hero.setCfgId(cfgId);
  heroCodexStore.addCfgId(cfgId);
  refreshHeroLists();
  const summary = new ResultSummary();
  summary.addAsset({ type: AssetType.hero, cfgId, count: 1, id: hero.id });
  showRewardDialog(summary);
}

export const HeroService = {
  levelUp: (hero: Hero, levels: number) =>
    performWithSound(
      m.HeroLevelUpRequest.create({ id: hero.id, level: levels }),
      m.HeroLevelUpResponse,
      'none',
      {
        after() {
          hero.levelUp(levels);
          refreshHeroLists();
        },
      },
    ),

  lock: (hero: Hero, locked: boolean) =>
    save(m.HeroLockRequest.create({ id: hero.id, locked }), m.HeroLockResponse, () => hero.setLocked(locked)),

  /** `ids` contains the id of `hero`, which is kept, and the ids of the consumed heroes. */
  fuse: (hero: Hero, newCfgId: number, ids: string[]) =>
    perform(m.HeroFuseRequest.create({ cfgId: newCfgId, ids }), m.HeroFuseResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, newCfgId),
    }),

  convert: (hero: Hero, newCfgId: number, ids: string[]) =>
    perform(
      m.HeroConvertRequest.create({ id: hero.id, cfgId: newCfgId, ids }),
      m.HeroConvertResponse,
      'dialog',
      { after: () => replaceHeroCfgId(hero, newCfgId) },
    ),

  /** The heroes in `ids` are consumed. */
  ascend: (hero: Hero, newCfgId: number, ids: string[]) =>
    performWithSound(m.HeroAscendRequest.create({ id: hero.id, ids }), m.HeroAscendResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, newCfgId),
    }),

  async expandCapacity() {
    if (await playerStore.hasPriceChanged(() => playerStore.bagExpandTimes)) return false;
    return performWithSound(m.HeroExpandCapacityRequest.create({}), m.HeroExpandCapacityResponse, 'none');
  },

  /** The returned attributes only apply after `gemReplace`. */
  async gemConvert(hero: Hero) {
    const request = m.HeroGemConvertRequest.create({ id: hero.id });
    return (await performWithResponse(request, m.HeroGemConvertResponse, 'none'))?.gemAttr ?? null;
  },

  /** Applies the attributes from the last `gemConvert`. */
  gemReplace(hero: Hero) {
    const request = m.HeroGemReplaceRequest.create({ id: hero.id });
    playSound(SoundId.effUpgrade);
    return change(request, m.HeroGemReplaceResponse, (response) =>
      hero.setGem(response.gem ?? 0, response.gemAttr || null),
    );
  },

  gemRefine: (hero: Hero) =>
    performWithSound(m.HeroGemRefineRequest.create({ id: hero.id }), m.HeroGemRefineResponse, 'none', {
      after: ({ gemRefine }) => hero.setRefine(gemRefine ?? 0),
    }),

  /** The first upgrade creates the gem. `lock` keeps the gem's attributes for an extra cost. */
  gemUpgrade: (hero: Hero, lock = false) =>
    performWithSound(
      m.HeroGemUpgradeRequest.create({ id: hero.id, lock }),
      m.HeroGemUpgradeResponse,
      'none',
      {
        after: ({ gem, gemAttr }) => hero.setGem(gem ?? 0, gemAttr || null),
      },
    ),

  /**
   * Returns the `cfgId` of the replacement that the server offers for a hero. `replaceConfirm` accepts the offer. Returns
   * null if only a newer client knows the offered hero.
   */
  async replace(id: string) {
    playSound(SoundId.effUpgrade);
    const response = await performWithResponse(
      m.HeroReplaceRequest.create({ id }),
      m.HeroReplaceResponse,
      'dialog',
    );
    return resolve(HeroConfigService).tryCfg(response?.cfgId)?.id ?? null;
  },

  replaceConfirm: (hero: Hero, cfgId: number) =>
    performWithSound(
      m.HeroReplaceConfirmRequest.create({ id: hero.id }),
      m.HeroReplaceConfirmResponse,
      'dialog',
      {
        after: () => replaceHeroCfgId(hero, cfgId),
      },
    ),

  revert: (id: string) => perform(m.HeroRevertRequest.create({ id }), m.HeroRevertResponse, 'dialog'),

  disassemble: (ids: string[]) =>
    perform(m.HeroDisassembleRequest.create({ ids }), m.HeroDisassembleResponse, 'toast'),

  shopBuy: (cfgId: number, count: number) =>
    perform(m.HeroShopBuyRequest.create({ cfgId, count }), m.HeroShopBuyResponse, 'auto', {
      after: ({ shop }) => heroShopStore.update(shop),
    }),

  shopRefresh: () =>
    perform(m.HeroShopRefreshRequest.create({}), m.HeroShopRefreshResponse, 'none', {
      after: ({ shop }) => heroShopStore.update(shop),
    }),
};
