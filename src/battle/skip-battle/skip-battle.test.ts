/*
 * Tests the skip option against the real `lineupStore`, with a fake `localStorage` and a fake
 * lineup editor. Each test creates its own option stores, but the lineups are shared, so they are
 * emptied after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { LineupType } from '@/proto-enums';
import { SkipBattleOptionStore } from './skip-battle-option';

/**
 * The mock reads this variable when the editor is opened, not when the module is mocked, so a test
 * can replace it to decide what the player does.
 */
let choose = () => {};
vi.mock('@/hero-screens/lineup-edit/open-lineup-editor', () => ({ openLineupEditor: async () => choose() }));

const { attack, expedition } = LineupType;
const key = 'quarnveil:skip-battle';
const stored = new Map<string, string>();

/**
 * One fighter in the first of six places is enough for the lineup to count as not empty.
 */
function fill(type: LineupType) {
  const lineup = new Lineup(type);
  lineup.setAll(['0', null, null, null, null, null]);
  lineupStore.update(lineup);
}

// Must run before a store is created, because `enabled` is read from storage during construction.
beforeEach(() => {
  stored.clear();
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => stored.get(name) ?? null,
    setItem: (name: string, value: string) => stored.set(name, value),
    removeItem: (name: string) => stored.delete(name),
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  for (const type of [attack, expedition]) lineupStore.update(new Lineup(type));
});

it('the skip option stays enabled after a restart, but has no effect for an empty lineup', async () => {
  fill(expedition);
  await new SkipBattleOptionStore().toggle(expedition, true);
  // A second instance stands for the restart: it knows of the first one only through `stored`.
  const option = new SkipBattleOptionStore();
  expect([option.shouldSkip(expedition), option.shouldSkip(attack)]).toEqual([true, false]);
  // Switching off stores null instead of false, which removes the key.
  await option.toggle(expedition, false);
  expect(stored.has(key)).toBe(false);
});

// Both cases start with the option on and an empty lineup. If the editor closes without a choice,
// `toggle(attack, true)` therefore ends with the option off and the key removed.
it.each([
  ['stays enabled if the player chooses fighters', () => fill(attack), true],
  ['is disabled if the player chooses none', () => {}, false],
])('opens the editor for an empty lineup, and %s', async (_, choice, on) => {
  const option = new SkipBattleOptionStore();
  option.setEnabled(true);
  choose = choice;
  await option.toggle(attack, true);
  expect([option.enabled, stored.get(key)]).toEqual([on, on ? 'true' : undefined]);
});
