// @vitest-environment jsdom
import { runInAction } from 'mobx';
import { beforeEach, describe, expect, it } from 'vitest';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { HeroPb } from '@/hero/messages';
import { itemStore } from '@/inventory/item/item-store';
import { ItemPb } from '@/inventory/item/messages';
import '@/inventory/tables';
import { campaignStore } from '@/modes/campaign/campaign-store';
import { authState } from '@/net/auth-state';
import { CharacterPb } from '@/player/character/messages';
import { characterStore } from '@/player/character/character-store';
import { playerStore } from '@/player/player-store';
import { FeatureType, MailStatus, SummonType } from '@/proto-enums';
import { locationStore } from '@/core/location-store';
import { setStoresReady } from '@/core/store-tiers';
import { dotsSwitch } from '@/attention/attention-dots';
import { registerGuideFacts } from './guide-facts';
import { ONBOARDING_GUIDE_STORAGE_KEY } from './guide-progress';
import { GUIDE_STEPS } from './guide-steps';
import { onboardingGuide } from './onboarding-guide';

const HERO = 110_101;
const CHEST = 20_025;

const mail = { attention: false };
const free = { basic: false, premium: true };
const tower = { stage: 20, claimable: false };
registerGuideFacts({
  mailAttention: () => mail.attention,
  freeSummons: () => free,
  towerStage: () => tower.stage,
  towerQuestClaimable: () => tower.claimable,
});

const go = (url: string) => {
  const { pathname, search } = new URL(url, 'http://localhost');
  locationStore.update({ pathname, search, hash: '', key: url });
};
const startStores = (started = true) => setStoresReady(started);
const stored = () => localStorage.getItem(ONBOARDING_GUIDE_STORAGE_KEY);

/** A player who has done everything but what the case takes back. */
function play({ id = 'p1', level = 30, heroes = [30, 25], cleared = 60, gear = true } = {}) {
  runInAction(() => {
    Object.assign(mail, { attention: false });
    Object.assign(free, { basic: false, premium: true });
    Object.assign(tower, { stage: 20, claimable: false });
    heroStore.setHeroes(
      heroes.map((at, index) =>
        Hero.fromPb(
          HeroPb.create({ id: `h${index}`, cfgId: HERO, level: at, weapon: gear ? 1056 : undefined }),
        ),
      ),
    );
    itemStore.records = [];
    characterStore.update(CharacterPb.create({ weapon: gear ? '7' : undefined }));
    campaignStore.update({ clearedId: cleared, claimedQuest: 1000, fastLoot: 20 });
    Object.assign(playerStore, { id, level });
  });
}

beforeEach(() => {
  play({ id: '', level: 1 });
  localStorage.clear();
  go('/game/tabs/home');
  startStores(false);
});

it('has 17 steps with names of their own', () => {
  expect(new Set(GUIDE_STEPS.map(({ id }) => id)).size).toBe(17);
});

describe('the current step', () => {
  it.each<[step: string, setUp: () => void]>([
    ['mail', () => (mail.attention = true)],
    ['starter-chest', () => itemStore.addOrUpdate([ItemPb.create({ id: '1', cfgId: CHEST, count: 1 })])],
    ['character-equip', () => characterStore.update(CharacterPb.create({}))],
    ['hero-tab', () => heroStore.setHeroes([])],
    ['summon-hero', () => (free.basic = true)],
    ['hero-upgrade', () => play({ heroes: [19, 19, 19] })],
    ['campaign', () => play({ cleared: 29 })],
    ['tower', () => (tower.stage = 19)],
    ['tower-quest-treasure', () => (tower.claimable = true)],
    ['hero-growth', () => play({ heroes: [25, 24] })],
    ['hero-equip', () => play({ gear: false })],
    ['campaign-2', () => play({ cleared: 49 })],
    ['campaign-fast-reward', () => campaignStore.update({ clearedId: 60, claimedQuest: 1000, fastLoot: 0 })],
  ])('is %s', (step, setUp) => {
    play();
    onboardingGuide.markStepTried('character-equip-tab');
    if (step === 'hero-equip') onboardingGuide.markStepTried('character-equip');
    setUp();
    // The facts of other features are plain values here, so ask anew.
    expect(GUIDE_STEPS.find((each) => !onboardingGuide.isStepDone(each))?.id).toBe(step);
  });

  it('leads nobody while its feature is closed', () => {
    play({ level: 23 });
    tower.stage = 3;
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    expect([onboardingGuide.currentStep?.id, onboardingGuide.active]).toEqual(['tower', false]);
    runInAction(() => (playerStore.level = 24));
    expect(onboardingGuide.active).toBe(true);
    expect(onboardingGuide.guidedFeatureAttention(FeatureType.tower)).toBe(true);
  });
});

it('hides every red dot until the guide is complete, and remembers that for this player', () => {
  const seen = () => dotsSwitch.showNativeAttention;
  expect(seen()).toBe(true);
  runInAction(() => (authState.roles = new Set(['player'])));
  play({ heroes: [3], cleared: 0 });
  expect(seen()).toBe(false);
  expect(onboardingGuide.complete).toBe(false);
  go('/game/tabs/character?tab=mount');
  startStores();
  expect(seen()).toBe(false);
  runInAction(() => (playerStore.level = 35));
  expect(seen()).toBe(true);
  expect(stored()).toBe('{"complete":true,"id":"p1","triedStepIds":["character-equip-tab"]}');

  runInAction(() => Object.assign(playerStore, { id: 'p2', level: 2 }));
  expect(onboardingGuide.complete).toBe(false);
  runInAction(() => Object.assign(playerStore, { id: 'p1' }));
  expect(onboardingGuide.complete).toBe(true);
  authState.dispose();
});

it('judges nothing done before the stores have loaded', () => {
  play({ id: 'p3' });
  onboardingGuide.markStepTried('character-equip-tab');
  expect(onboardingGuide.currentStep).toBeNull();
  expect(stored()).toContain('"complete":false');
  startStores();
  expect(stored()).toContain('"complete":true');
});

describe('badges', () => {
  const badges = () =>
    ['home', 'adventure', 'character', 'hero', 'bag', 'social'].filter((tab) =>
      onboardingGuide.guidedBottomTabAttention(tab),
    );

  it('a new player with a mail sees one badge, on the social tab', () => {
    mail.attention = true;
    play({ heroes: [1], cleared: 0, gear: false });
    mail.attention = true;
    startStores();
    expect(badges()).toEqual(['social']);
    expect(onboardingGuide.guidedMailClaimAttention({ status: MailStatus.claimable })).toBe(true);
  });

  it.each<[step: string, setUp: () => void, url: string, expected: string[]]>([
    ['hero-upgrade', () => play({ heroes: [15, 5] }), '/game/tabs/home', ['hero']],
    ['hero-growth', () => play({ heroes: [25, 24] }), '/game/tabs/hero', []],
    ['campaign', () => play({ cleared: 5 }), '/game/tabs/home', ['adventure']],
    ['campaign', () => play({ cleared: 5 }), '/game/tabs/campaign', []],
  ])('at %s', (_, setUp, url, expected) => {
    setUp();
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    go(url);
    expect(badges()).toEqual(expected);
  });

  it('leads to one hero only', () => {
    play({ heroes: [15, 5] });
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    go('/game/tabs/hero');
    expect(['h0', 'h1'].map((id) => onboardingGuide.guidedHeroListAttention(id))).toEqual([true, false]);
    onboardingGuide.setHeroPageTab('codex');
    expect(onboardingGuide.guidedHeroListAttention('h0')).toBe(false);
    expect(onboardingGuide.guidedHeroInnerTabAttention).toBe(true);
    onboardingGuide.setHeroPageTab(null);
  });

  it('leads through the summoning until its page is open, there to the free button', () => {
    play();
    free.basic = true;
    onboardingGuide.markStepTried('character-equip-tab');
    startStores();
    expect([badges(), onboardingGuide.guidedFeatureAttention(FeatureType.summonHero)]).toEqual([
      ['home'],
      true,
    ]);
    go('/game/tabs/summon?tab=normal');
    expect([badges(), onboardingGuide.guidedSummonButtonAttention(SummonType.basic, true)]).toEqual([
      [],
      true,
    ]);
  });
});
