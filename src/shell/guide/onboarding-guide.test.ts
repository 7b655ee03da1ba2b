// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { beforeEach, describe, expect, it } from 'vitest';
import { dotsSwitch } from '@/attention/attention-dots';
import { locationStore } from '@/core/location-store';
import { setStoresReady } from '@/core/store-tiers';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import '@/inventory/register-tables';
import '@/player/register';
import { HeroPb } from '@/hero/messages';
import { itemStore } from '@/inventory/item/item-store';
import { ItemPb } from '@/inventory/item/messages';
import { campaignStore } from '@/modes/campaign/campaign-store';
import { towerStore } from '@/modes/tower/tower-store';
import { authState } from '@/net/auth-state';
import { characterStore } from '@/player/character/character-store';
import { CharacterPb } from '@/player/character/messages';
import { playerStore } from '@/player/player-store';
import { FeatureType, MailStatus, NoticeChannel, SummonType } from '@/proto-enums';
import { summonStore } from '@/shops/summon/summon-store';
import { evictStore } from '@/social/evict-store';
import { mailStore } from '@/social/mail/mail-store';
import { ONBOARDING_GUIDE_STORAGE_KEY } from './guide-progress';
import { GUIDE_STEPS } from './guide-steps';
import { onboardingGuide } from './onboarding-guide';

const HERO = 110_101;
/**
 * Must equal STARTER_CHEST_ITEM_ID in the guide and be an item that the store recognizes as the
 * starter chest.
 */
const CHEST = 20_025;

// The reactions are never disposed, so this runs once for the whole file and not before each test.
// All tests share this one guide.
onboardingGuide.start();

const openUrl = (url: string) => {
  const { pathname, search } = new URL(url, 'http://localhost');
  locationStore.update({ pathname, search, hash: '', key: url });
};
const startStores = (started = true) => setStoresReady(started);
const stored = () => localStorage.getItem(ONBOARDING_GUIDE_STORAGE_KEY);

/** Sets up a player who, by default, has completed the guide. */
function setUpPlayer({ id = 'p1', level = 30, heroes = [30, 25], cleared = 60, gear = true } = {}) {
  // One action for all stores: the guide's reactions run only after it ends and never see a
  // half-configured player.
  runInAction(() => {
    mailStore.loader.setHasNew(true);
    // After this the mail step counts as done, until a test calls markOutdated.
    evictStore.reset(NoticeChannel.mail);
    summonStore.loaded = true;
    // The summon step is done as soon as one of the two free summons is gone, so the basic one is
    // enough.
    summonStore.update({ freeBasicAt: Date.now() });
    // Stage 20 just reaches the target of the tower step, and with 20 claimed no treasure is left.
    towerStore.update({ stage: 20, claimed: 20 });
    // The default levels 30 and 25 add up to 55, above the 50 that hero-growth needs, and 30 is
    // above the 20 of hero-upgrade.
    heroStore.setHeroes(
      heroes.map((at, index) =>
        Hero.fromPb(
          HeroPb.create({ id: `h${index}`, cfgId: HERO, level: at, weapon: gear ? 1056 : undefined }),
        ),
      ),
    );
    itemStore.records = [];
    characterStore.update(CharacterPb.create({ weapon: gear ? '7' : undefined }));
    // The default of 60 cleared stages passes both campaign targets, 30 and 50.
    campaignStore.update({ clearedId: cleared, claimedQuest: 1000, fastLoot: 20 });
    Object.assign(playerStore, { id, level });
  });
}

beforeEach(() => {
  // The empty id makes the guide forget its owner. When a test then sets up a player, even p1
  // again, progress is loaded anew from storage, which is empty by then.
  setUpPlayer({ id: '', level: 1 });
  localStorage.clear();
  openUrl('/game/tabs/home');
  startStores(false);
});

it('each step has a unique id', () => {
  // Tried steps are looked up by id, so marking one of two steps with the same id would finish
  // both.
  expect(new Set(GUIDE_STEPS.map(({ id }) => id)).size).toBe(GUIDE_STEPS.length);
});

describe('the current step', () => {
  // Each row reopens a step of a player who has otherwise finished. Levels 19, 19, 19 add up to
  // 57, so hero-upgrade is open but hero-growth isn't; 25 and 24 make 49, one short of 50. At
  // stage 19 without attempts, the tower step gives way to a claimable treasure, but is still
  // returned if nothing else is open.
  it.each<[step: string, setUp: () => void]>([
    ['mail', () => evictStore.markOutdated(NoticeChannel.mail)],
    ['starter-chest', () => itemStore.addOrUpdate([ItemPb.create({ id: '1', cfgId: CHEST, count: 1 })])],
    ['character-equip', () => characterStore.update(CharacterPb.create({}))],
    ['hero-tab', () => heroStore.setHeroes([])],
    ['summon-hero', () => summonStore.update({})],
    ['hero-upgrade', () => setUpPlayer({ heroes: [19, 19, 19] })],
    ['campaign', () => setUpPlayer({ cleared: 29 })],
    ['tower', () => towerStore.update({ stage: 19, claimed: 15, times: 1 })],
    ['tower', () => towerStore.update({ stage: 19, claimed: 15 })],
    ['tower-quest-treasure', () => towerStore.update({ stage: 19, claimed: 10 })],
    ['tower-quest-treasure', () => towerStore.update({ stage: 20, claimed: 15 })],
    ['hero-growth', () => setUpPlayer({ heroes: [25, 24] })],
    ['hero-equip', () => setUpPlayer({ gear: false })],
    ['campaign-2', () => setUpPlayer({ cleared: 49 })],
    ['campaign-fast-reward', () => campaignStore.update({ clearedId: 60, claimedQuest: 1000, fastLoot: 0 })],
  ])('is the first incomplete one: %s', (step, setUp) => {
    // The stores still count as not loaded here, so the guide can't complete itself and turn
    // currentStep into null.
    setUpPlayer();
    // No game state finishes a step of the kind 'visited', only this mark does.
    onboardingGuide.markStepTried('character-equip-tab');
    // Without gear, the character's own equipment step is open too and would come first.
    if (step === 'hero-equip') onboardingGuide.markStepTried('character-equip');
    setUp();
    expect(onboardingGuide.currentStep?.id).toBe(step);
  });

  it('is inactive while its feature is locked', () => {
    // One level below the unlocking of the tower.
    setUpPlayer({ level: 23 });
    towerStore.update({ stage: 3, times: 1 });
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    expect([onboardingGuide.currentStep?.id, onboardingGuide.active]).toEqual(['tower', false]);
    runInAction(() => (playerStore.level = 24));
    expect(onboardingGuide.active).toBe(true);
    expect(onboardingGuide.guidedFeatureAttention(FeatureType.tower)).toBe(true);
    // Without `times` no attempt is left. The guide pauses, but it isn't complete, because the
    // tower step is still open.
    towerStore.update({ stage: 3 });
    expect([onboardingGuide.active, onboardingGuide.complete]).toEqual([false, false]);
  });
});

it('hides normal red dots until the guide is complete, and stores the progress of each player separately', () => {
  const seen = () => dotsSwitch.showNativeAttention;
  // Users who aren't signed in as players see the normal dots.
  expect(seen()).toBe(true);
  runInAction(() => (authState.roles = new Set(['player'])));
  setUpPlayer({ heroes: [3], cleared: 0 });
  expect(seen()).toBe(false);
  expect(onboardingGuide.complete).toBe(false);
  // Opening the character page marks the step as tried, even before the stores have loaded.
  openUrl('/game/tabs/character?tab=mount');
  startStores();
  expect(seen()).toBe(false);
  // Reaching level 35 ends the guide, although many steps are still open.
  runInAction(() => (playerStore.level = 35));
  expect(seen()).toBe(true);
  expect(stored()).toBe('{"complete":true,"id":"p1","triedStepIds":["character-equip-tab"]}');

  runInAction(() => Object.assign(playerStore, { id: 'p2', level: 2 }));
  expect(onboardingGuide.complete).toBe(false);
  // The level stays at 2, so the completion can come only from the stored entry of p1.
  runInAction(() => Object.assign(playerStore, { id: 'p1' }));
  expect(onboardingGuide.complete).toBe(true);
  authState.dispose();
});

it('keeps the progress that another tab has stored', () => {
  setUpPlayer({ id: 'p4', heroes: [3] });
  // Written after p4 was loaded, so the guide in memory doesn't know of it, just as if another tab
  // had saved it. The next save must merge both.
  localStorage.setItem(
    ONBOARDING_GUIDE_STORAGE_KEY,
    '{"complete":true,"id":"p4","triedStepIds":["character-equip"]}',
  );
  onboardingGuide.markStepTried('character-equip-tab');
  expect(stored()).toBe(
    '{"complete":true,"id":"p4","triedStepIds":["character-equip","character-equip-tab"]}',
  );
});

it('does not count steps as done before the stores have loaded', () => {
  setUpPlayer({ id: 'p3' });
  onboardingGuide.markStepTried('character-equip-tab');
  // No step is open, yet the guide must not complete, since missing data could look the same.
  expect(onboardingGuide.currentStep).toBeNull();
  expect(stored()).toContain('"complete":false');
  startStores();
  expect(stored()).toContain('"complete":true');
});

describe('the guide', () => {
  // The result follows the order of this list, not the order of the steps.
  const tabsWithDot = () =>
    ['home', 'adventure', 'character', 'hero', 'bag', 'social'].filter((tab) =>
      onboardingGuide.guidedBottomTabAttention(tab),
    );

  it('shows a red dot only on the social tab if a new player has a mail', () => {
    // This player has many open steps, but mail is the first one, so the others show no dot.
    setUpPlayer({ heroes: [1], cleared: 0, gear: false });
    evictStore.markOutdated(NoticeChannel.mail);
    startStores();
    expect(tabsWithDot()).toEqual(['social']);
    expect(onboardingGuide.guidedMailClaimAttention({ status: MailStatus.claimable })).toBe(true);
  });

  // The second and fourth rows start on the page that the step leads to, so the bottom tab has
  // lost its dot.
  it.each<[tabs: string[], step: string, url: string, setUp: () => void]>([
    [['hero'], 'hero-upgrade', '/game/tabs/home', () => setUpPlayer({ heroes: [15, 5] })],
    [[], 'hero-growth', '/game/tabs/hero', () => setUpPlayer({ heroes: [25, 24] })],
    [['adventure'], 'campaign', '/game/tabs/home', () => setUpPlayer({ cleared: 5 })],
    [[], 'campaign', '/game/tabs/campaign', () => setUpPlayer({ cleared: 5 })],
  ])('shows red dots on the tabs %j during the step "%s" on the page %s', (tabs, _, url, setUp) => {
    setUp();
    // Must follow setUp, because the change of player replaces the tried steps with the stored
    // ones.
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    openUrl(url);
    expect(tabsWithDot()).toEqual(tabs);
  });

  it('shows a red dot on only one hero', () => {
    setUpPlayer({ heroes: [15, 5] });
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    openUrl('/game/tabs/hero');
    // Both heroes are below level 20, and the stronger one, h0 with level 15, is chosen.
    expect(['h0', 'h1'].map((id) => onboardingGuide.guidedHeroListAttention(id))).toEqual([true, false]);
    // With another inner tab open the list is hidden, so the mark moves from the hero to the
    // list's tab.
    onboardingGuide.setHeroPageTab('codex');
    expect(onboardingGuide.guidedHeroListAttention('h0')).toBe(false);
    expect(onboardingGuide.guidedHeroInnerTabAttention).toBe(true);
    onboardingGuide.setHeroPageTab(null);
  });

  it('shows red dots on the way to the summon page, then on the free summon', () => {
    setUpPlayer();
    // Without freeBasicAt, the free basic summon is available again and the step reopens.
    summonStore.update({});
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    expect([tabsWithDot(), onboardingGuide.guidedFeatureAttention(FeatureType.summonHero)]).toEqual([
      ['home'],
      true,
    ]);
    openUrl('/game/tabs/summon?tab=normal');
    expect([tabsWithDot(), onboardingGuide.guidedSummonButtonAttention(SummonType.basic, true)]).toEqual([
      [],
      true,
    ]);
  });
});
