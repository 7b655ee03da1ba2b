import type { CmdResultsPb } from '@/alias/cmd-results';
import { SoundId, playSound } from '@/audio';
import type { CmdsDisplayMode } from '@/core/event-bus';
import { change, perform } from '@/core/requests';
import type { RecordClass } from '@/net/record';
import { AssetType } from '@/proto-enums';
import { ResultSummary } from '@/rules/results/result-summary';
import { showRewardDialog } from '@/rules/ui/reward-dialog';
import { heroCodexStore } from './codex/hero-codex-store';
import type { Hero } from './hero';
import { heroStore } from './hero-store';
import * as m from './messages';
import { heroShopStore } from './shop/hero-shop-store';

/** Changes a hero with the sound of something that grows, which starts before the answer is there. */
function improve<T extends { results?: CmdResultsPb | null }>(
  request: object,
  type: RecordClass<T>,
  mode: CmdsDisplayMode,
) {
  playSound(SoundId.effUpgrade);
  return perform(request, type, mode);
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
  async levelUp(hero: Hero, levels: number) {
    const request = m.HeroLevelUpRequest.create({ id: hero.id, level: levels });
    const reply = await improve(request, m.HeroLevelUpResponse, 'none');
    if (!reply) return false;
    hero.levelUp(levels);
    resortHeroes();
    return true;
  },

  async lock(hero: Hero, locked: boolean) {
    const request = m.HeroLockRequest.create({ id: hero.id, locked });
    return !!(await change(request, m.HeroLockResponse, () => hero.setLocked(locked)));
  },

  /** All chosen heroes are named; the first one stays and becomes the target. */
  async fuse(hero: Hero, cfgId: number, ids: string[]) {
    const reply = await perform(m.HeroFuseRequest.create({ cfgId, ids }), m.HeroFuseResponse, 'dialog');
    if (reply) replaceHeroCfgId(hero, cfgId);
    return !!reply;
  },

  async convert(hero: Hero, cfgId: number, ids: string[]) {
    const request = m.HeroConvertRequest.create({ id: hero.id, cfgId, ids });
    const reply = await perform(request, m.HeroConvertResponse, 'dialog');
    if (reply) replaceHeroCfgId(hero, cfgId);
    return !!reply;
  },

  /** Raises a hero to the next star. */
  async ascend(hero: Hero, nextCfgId: number, ids: string[]) {
    const request = m.HeroAscendRequest.create({ id: hero.id, ids });
    const reply = await improve(request, m.HeroAscendResponse, 'dialog');
    if (reply) replaceHeroCfgId(hero, nextCfgId);
    return !!reply;
  },

  expandCapacity: async () =>
    !!(await improve(m.HeroExpandCapacityRequest.create({}), m.HeroExpandCapacityResponse, 'none')),

  /** Gives the attribute option that the gem may take on; the gem stays as it is. */
  async gemConvert(hero: Hero) {
    const request = m.HeroGemConvertRequest.create({ id: hero.id });
    return (await perform(request, m.HeroGemConvertResponse, 'none'))?.gemAttr ?? null;
  },

  /** Takes on what the last conversion gave. */
  async gemReplace(hero: Hero) {
    const request = m.HeroGemReplaceRequest.create({ id: hero.id });
    playSound(SoundId.effUpgrade);
    return !!(await change(request, m.HeroGemReplaceResponse, (reply) =>
      hero.setGem(reply.gem ?? 0, reply.gemAttr || null),
    ));
  },

  async gemRefine(hero: Hero) {
    const request = m.HeroGemRefineRequest.create({ id: hero.id });
    const reply = await improve(request, m.HeroGemRefineResponse, 'none');
    if (reply) hero.setRefine(reply.gemRefine ?? 0);
    return !!reply;
  },

  /** The first upgrade makes the gem. */
  async gemUpgrade(hero: Hero, lock = false) {
    const request = m.HeroGemUpgradeRequest.create({ id: hero.id, lock });
    const reply = await improve(request, m.HeroGemUpgradeResponse, 'none');
    if (reply) hero.setGem(reply.gem ?? 0, reply.gemAttr || null);
    return !!reply;
  },

  /** Gives the hero that this one may become. */
  async replace(id: string) {
    const reply = await improve(m.HeroReplaceRequest.create({ id }), m.HeroReplaceResponse, 'dialog');
    return reply?.cfgId ?? null;
  },

  async replaceConfirm(hero: Hero, cfgId: number) {
    const request = m.HeroReplaceConfirmRequest.create({ id: hero.id });
    const reply = await improve(request, m.HeroReplaceConfirmResponse, 'dialog');
    if (reply) replaceHeroCfgId(hero, cfgId);
    return !!reply;
  },

  revert: async (id: string) =>
    !!(await perform(m.HeroRevertRequest.create({ id }), m.HeroRevertResponse, 'dialog')),

  disassemble: async (ids: string[]) =>
    !!(await perform(m.HeroDisassembleRequest.create({ ids }), m.HeroDisassembleResponse, 'toast')),

  async shopBuy(cfgId: number, count: number) {
    const reply = await perform(m.HeroShopBuyRequest.create({ cfgId, count }), m.HeroShopBuyResponse, 'auto');
    heroShopStore.update(reply?.shop);
    return !!reply;
  },

  async shopRefresh() {
    const reply = await perform(m.HeroShopRefreshRequest.create({}), m.HeroShopRefreshResponse, 'none');
    heroShopStore.update(reply?.shop);
    return !!reply;
  },
};
