// @vitest-environment jsdom
import { autorun } from 'mobx';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ServerClock } from '@/core/server-clock';
import { authState } from '@/net/auth-state';
import { FeatureType } from '@/proto-enums';
import { attentionKeys } from './attention-keys';
import { AttentionService, registerFeatureAttention } from './attention-service';

const DAY = 86_400_000;
const stored = () => JSON.parse(localStorage.getItem('attention-ignored')!);

beforeEach(() => {
  vi.useFakeTimers({ now: Date.UTC(2024, 2, 10, 10) });
  localStorage.clear();
  authState.playerId = '7';
});
afterEach(() => vi.useRealTimers());

it('dismisses a dot until the end of the UTC day', () => {
  const service = new AttentionService();
  service.ignoreForToday(attentionKeys.vip);
  vi.setSystemTime(Date.UTC(2024, 2, 10, 23, 59, 59, 999));
  expect([service.isIgnored('vip'), new AttentionService().isIgnored('vip')]).toEqual([true, true]);
  vi.setSystemTime(Date.UTC(2024, 2, 11));
  expect([service.isIgnored('vip'), service.attention('vip')]).toEqual([false, true]);
});

it('does not extend a dismissal when the dot is dismissed again without a duration', () => {
  const service = new AttentionService();
  const key = attentionKeys.sevenDayValuePack(3);
  service.ignore(key, DAY);
  service.ignore(key);
  service.ignore('socialRewards');
  expect(stored()).toEqual({
    id: '7',
    keys: { [key]: { expireAt: Date.now() + DAY }, socialRewards: { expireAt: -1 } },
  });
});

it('hides a visible dot when the player dismisses it, even if no dot was dismissed before', () => {
  const service = new AttentionService();
  const shown: boolean[] = [];
  const stop = autorun(() => shown.push(service.attention('vip')));
  service.ignoreForToday('vip');
  stop();
  expect(shown).toEqual([true, false]);
});

it('a dot that was dismissed for today reappears at midnight, even if nothing else changes', () => {
  ServerClock.initialize(Date.now(), Date.now());
  const service = new AttentionService();
  service.ignoreForToday('vip');
  const shown: boolean[] = [];
  const stop = autorun(() => shown.push(service.attention('vip')));
  vi.advanceTimersByTime(DAY);
  stop();
  ServerClock.dispose();
  expect(shown).toEqual([false, true]);
});

it('dismissing a dot in a MobX reaction does not run the reaction again', () => {
  const service = new AttentionService();
  let runs = 0;
  const stop = autorun(() => {
    if (++runs < 5) service.ignoreForToday('vip');
  });
  service.ignore('heroShard');
  stop();
  expect(runs).toBe(1);
});

it('ignores the dismissals of another player', () => {
  const service = new AttentionService();
  service.ignore('vip');
  authState.playerId = '8';
  expect(service.isIgnored('vip')).toBe(false);
  service.ignore('heroShard');
  expect(stored()).toEqual({ id: '8', keys: { heroShard: { expireAt: -1 } } });
});

it('keeps the dismissals of another tab', () => {
  const [first, second] = [new AttentionService(), new AttentionService()];
  first.ignore('vip');
  second.ignore('heroShard');
  expect(Object.keys(stored().keys)).toEqual(['vip', 'heroShard']);
});

it('shows the dot of a feature if its condition is met, unless the player has dismissed the dot', () => {
  const service = new AttentionService();
  registerFeatureAttention(FeatureType.wheel, () => true);
  expect([service.feature(FeatureType.wheel), service.feature(FeatureType.arena)]).toEqual([true, false]);
  service.ignoreForToday(attentionKeys.feature(FeatureType.wheel));
  expect(service.feature(FeatureType.wheel)).toBe(false);
});

it.each(['{broken', 'null', '{"keys":{}}', '{"id":"7","keys":{"old":{"expireAt":9999999999999}}}'])(
  'starts without dismissals if the stored data is %s',
  (text) => {
    localStorage.setItem('attention-ignored', text);
    expect(new AttentionService().dismissals.size).toBe(0);
  },
);
