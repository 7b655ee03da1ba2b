// @vitest-environment jsdom
import { afterEach, expect, test } from 'vitest';
import { resolve } from '@/core/container';
import { mount, settle } from '@/kit/testing/mount';
import { guildStore } from '../../guild-store';
import { GuildBossConfig } from '../guild-boss-table';
import { GuildBossClaimedPb, GuildBossPb } from '../messages';
import { GuildBossEntry } from './guild-boss-entry';

// The tests share one store object, so its data has to be cleared after each of them.
afterEach(() => settle(() => guildStore.dispose()));

test('the reward for the last boss can be claimed', async () => {
  const { maxKey } = resolve(GuildBossConfig);
  // Only slot 0 gets health, so `health0` alone decides whether the boss is defeated.
  const update = (health0: number, claimed: object[]) =>
    guildStore.update({
      boss: GuildBossPb.create({ cfgId: maxKey, totalHealth: 9, health0 }),
      claims: claimed.map((fields) => GuildBossClaimedPb.create(fields)),
    });
  update(4, []);
  const { host } = await mount(<GuildBossEntry cfg={resolve(GuildBossConfig).cfg(maxKey)} />);
  // The last button is the one that changes, as the rewards and ranking buttons come before it.
  // The query runs again on each call.
  const action = () => [...host.querySelectorAll('button')].at(-1)!.textContent;
  expect(action()).toBe('Challenge');
  // `cfgId` stays at `maxKey` here, so only the health of 0 can turn the current boss into a
  // defeated one. The claim leaves out `claimed`, which must count as not yet claimed.
  await settle(() => update(0, [{ cfgId: maxKey, rank: 1 }]));
  expect(action()).toBe('Claim');
});
