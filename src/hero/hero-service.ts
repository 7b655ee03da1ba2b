import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import { performWithResponse, change, perform, save } from '@/core/requests';
import { AssetType } from '@/proto-enums';
import { ResultSummary } from '@/rules/results/result-summary';
import { showRewardDialog } from '@/rules/ui/reward-dialog';
import { heroCodexStore } from './codex/hero-codex-store';
import type { Hero } from './hero';
import { heroStore } from './hero-store';
import * as m from './messages';
import { heroShopStore } from './shop/hero-shop-store';

/** Changes a hero with the sound of something that grows, which starts before the answer is there. */
function improve<T extends { results?: CmdResultsPb | null }>(...order: Parameters<typeof perform<T>>) {
  playSound(SoundId.effUpgrade);
  return perform(...order);
}

/** Lists are sorted anew when the store's own list changes. */
const resortHeroes = () => heroStore.setHeroes([...heroStore.heroes]);

/** The hero becomes another, which shows as a reward. */
function replaceHeroCfgId(hero: Hero, cfgId: number) {
  hero.setCfgId(cfgId);
  heroCodexStore.addCfgId(cfgId);
  resortHeroes();
  const summary = new ResultSummary();
  summary.addAsset({ type: AssetType.hero, cfgId, count: 1, id: hero.id });
  showRewardDialog(summary);
}

/** What the server does with heroes. Failures are reported already when an operation returns. */
export const HeroService = {
  /** Raises a hero by so many levels. */
  levelUp: (hero: Hero, levels: number) =>
    improve(m.HeroLevelUpRequest.create({ id: hero.id, level: levels }), m.HeroLevelUpResponse, 'none', {
      after() {
        hero.levelUp(levels);
        resortHeroes();
      },
    }),

  lock: (hero: Hero, locked: boolean) =>
    save(m.HeroLockRequest.create({ id: hero.id, locked }), m.HeroLockResponse, () => hero.setLocked(locked)),

  /** All chosen heroes are named; the first one stays and becomes the target. */
  fuse: (hero: Hero, cfgId: number, ids: string[]) =>
    perform(m.HeroFuseRequest.create({ cfgId, ids }), m.HeroFuseResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, cfgId),
    }),

  convert: (hero: Hero, cfgId: number, ids: string[]) =>
    perform(m.HeroConvertRequest.create({ id: hero.id, cfgId, ids }), m.HeroConvertResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, cfgId),
    }),

  /** Raises a hero to the next star. */
  ascend: (hero: Hero, nextCfgId: number, ids: string[]) =>
    improve(m.HeroAscendRequest.create({ id: hero.id, ids }), m.HeroAscendResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, nextCfgId),
    }),

  expandCapacity: () => improve(m.HeroExpandCapacityRequest.create({}), m.HeroExpandCapacityResponse, 'none'),

  /** Gives the attribute option that the gem may take on; the gem stays as it is. */
  async gemConvert(hero: Hero) {
    const request = m.HeroGemConvertRequest.create({ id: hero.id });
    return (await performWithResponse(request, m.HeroGemConvertResponse, 'none'))?.gemAttr ?? null;
  },

  /** Takes on what the last conversion gave. */
  gemReplace(hero: Hero) {
    const request = m.HeroGemReplaceRequest.create({ id: hero.id });
    playSound(SoundId.effUpgrade);
    return change(request, m.HeroGemReplaceResponse, (response) =>
      hero.setGem(response.gem ?? 0, response.gemAttr || null),
    );
  },

  gemRefine: (hero: Hero) =>
    improve(m.HeroGemRefineRequest.create({ id: hero.id }), m.HeroGemRefineResponse, 'none', {
      after: ({ gemRefine }) => hero.setRefine(gemRefine ?? 0),
    }),

  /** The first upgrade makes the gem. */
  gemUpgrade: (hero: Hero, lock = false) =>
    improve(m.HeroGemUpgradeRequest.create({ id: hero.id, lock }), m.HeroGemUpgradeResponse, 'none', {
      after: ({ gem, gemAttr }) => hero.setGem(gem ?? 0, gemAttr || null),
    }),

  /** Gives the hero that this one may become. */
  async replace(id: string) {
    playSound(SoundId.effUpgrade);
    const response = await performWithResponse(
      m.HeroReplaceRequest.create({ id }),
      m.HeroReplaceResponse,
      'dialog',
    );
    return response?.cfgId ?? null;
  },

  replaceConfirm: (hero: Hero, cfgId: number) =>
    improve(m.HeroReplaceConfirmRequest.create({ id: hero.id }), m.HeroReplaceConfirmResponse, 'dialog', {
      after: () => replaceHeroCfgId(hero, cfgId),
    }),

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
