// @vitest-environment jsdom
import '@/inventory/register-tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { ServerClock } from '@/core/server-clock';
import { MINUTE_MS, SECOND_MS } from '@/core/time-units';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroPb } from '@/hero/messages';
import { DIALOG_TEST_IDS } from '@/kit/dialog';
import { DialogContainer } from '@/kit/dialog-container';
import { dialogManager } from '@/kit/dialog-manager';
import { mount, settle } from '@/kit/testing/mount';
import { RsocketClient } from '@/net/rsocket-client';
import { AssetType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { SummonThemedClaimRequest } from '../messages';
import { themedSeasonEnd } from '../themed-summon-config';
import { themedSummonStore } from '../themed-summon-store';
import { ThemedSummonStageList } from './themed-stages';

// Replaces only `playSound`, and keeps the module's other exports as they are.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

/**
 * Seasons last 3 days from the Unix epoch. March 11, 2026 is day 20,523, which is 3 × 6841, so a
 * season begins on that day and ends on March 14 at 00:00 UTC.
 */
const SEASON_END = themedSeasonEnd(Date.UTC(2026, 2, 11, 12));
const SEASON_HERO = 111_105;
/**
 * These numbers fit only a hero with a `worth` of 10,000: after three stages with scrolls, stage 4
 * costs 3000 diamonds and a hero, and stage 5 is free.
 */
const EXCHANGE_STAGE = 4;
const HERO_STAGE = 5;

const claims: object[] = [];
let claimed: number[];

beforeEach(async () => {
  // One minute before the end, so that `endSeason` lands exactly on it.
  vi.useFakeTimers({ now: SEASON_END - MINUTE_MS });
  ServerClock.initialize(0, 0);
  // Gives the same answer to every request. 1000 premium summons at 1 point each are enough for
  // all stages. `claimed` is read at the time of the request, so a test has to set it before it
  // calls `showStages`.
  const request = async (record: object) => {
    if (record instanceof SummonThemedClaimRequest) claims.push({ ...record });
    return { data: { heroId: SEASON_HERO, summonPremium: 1000, claimed } };
  };
  provide(RsocketClient, { request } as unknown as RsocketClient);
  registerHeldCount(AssetType.diamond, () => 5000);
  heroStore.setHeroes([new Hero('1', SEASON_HERO)]);
  claimed = [];
  claims.length = 0;
});
afterEach(async () => {
  await settle(() => {
    dialogManager.dismissAll();
    for (const store of [themedSummonStore, heroStore]) store.dispose();
  });
  ServerClock.dispose();
  vi.useRealTimers();
});

/**
 * Loads the season before mounting, because the list is empty without a hero. The dialogs appear
 * in their own container, so `find` looks them up there, while `findIn` searches one stage,
 * counted from 1.
 */
async function showStages() {
  await themedSummonStore.forceSyncData();
  const { host, find } = await mount(
    <>
      <ThemedSummonStageList />
      <DialogContainer />
    </>,
  );
  const findIn = <E extends HTMLElement>(stage: number, selector: string) =>
    host.querySelectorAll('[data-testid="themed-stage"]')[stage - 1]!.querySelector<E>(selector)!;
  return {
    claimButton: (stage: number) => findIn<HTMLButtonElement>(stage, 'button'),
    selectHero: (stage: number) => findIn(stage, '[role=button]').click(),
    confirmButton: () => find(`[data-testid="${DIALOG_TEST_IDS.confirm}"]`),
    find,
  };
}

const endSeason = () => settle(() => vi.advanceTimersByTimeAsync(MINUTE_MS));

it('closes the confirmation at the end of a season, and allows claims when the next season has loaded', async () => {
  const { claimButton, confirmButton } = await showStages();
  await settle(() => claimButton(HERO_STAGE).click());
  expect(confirmButton()).toBeDefined();
  // The season is over, but the data of the next one hasn't been loaded. Until then, nothing can
  // be claimed.
  await endSeason();
  expect([confirmButton(), claimButton(HERO_STAGE).disabled]).toEqual([undefined, true]);
  await settle(() => themedSummonStore.forceSyncData());
  expect(claimButton(HERO_STAGE).disabled).toBe(false);
});

it.each([
  ['sends an exchange that is confirmed in the same season', false, [{ id: EXCHANGE_STAGE, heroId: '1' }]],
  ['sends no exchange if the player confirms its price in the next season', true, []],
])('%s', async (_, late, sent) => {
  // With an earlier claim, `claimThemedStage` skips its own confirmation, so the only dialog to
  // confirm is the one about the price.
  claimed = [1];
  const { claimButton, selectHero, confirmButton, find } = await showStages();
  await settle(() => selectHero(EXCHANGE_STAGE));
  await settle(() => find('[role=dialog] [role=button]')!.click());
  await settle(() => claimButton(EXCHANGE_STAGE).click());
  if (late) {
    await endSeason();
    await settle(() => themedSummonStore.forceSyncData());
  }
  // In the late case, the dialog still holds the claim from the old season. That claim returns
  // true without sending anything, which closes the dialog.
  await settle(() => confirmButton()!.click());
  await settle(() => vi.advanceTimersByTimeAsync(SECOND_MS));
  expect([confirmButton(), claims]).toEqual([undefined, sent]);
});

it('after the chosen hero was locked or gained a star, an exchange needs another one', async () => {
  const { claimButton, selectHero, find } = await showStages();
  await settle(() => selectHero(EXCHANGE_STAGE));
  await settle(() => find('[role=dialog] [role=button]')!.click());
  // Replaces the hero by another version with the same id, so the stage still finds its choice and
  // has to check it again.
  const isDisabledWith = async (fields: Partial<HeroPb>) => {
    await settle(() => heroStore.setHeroes([Hero.fromPb(HeroPb.create({ id: '1', ...fields }))]));
    return claimButton(EXCHANGE_STAGE).disabled;
  };
  expect(await isDisabledWith({ cfgId: SEASON_HERO })).toBe(false);
  expect(await isDisabledWith({ cfgId: SEASON_HERO, locked: true })).toBe(true);
  expect(await isDisabledWith({ cfgId: SEASON_HERO + 1 })).toBe(true);
});
