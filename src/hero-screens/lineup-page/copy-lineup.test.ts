/*
 * Checks `copyAttackLineup` together with the hero and lineup stores, replacing only the network
 * client and the expedition's hero lookup. The first test copies one attack lineup to two types
 * and compares both the copy and the source afterwards. The second covers a copy that ends up
 * empty.
 */
import { expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { expeditionStore } from '@/modes/expedition/expedition-store';
import { RsocketClient } from '@/net/rsocket-client';
import { ErrorCode, LineupType } from '@/proto-enums';
import { copyAttackLineup } from './copy-lineup';

const hero = (id: string, level: number) => {
  const made = new Hero(id, 110_705);
  made.update({ id, cfgId: 110_705, level });
  return made;
};

/**
 * Each entry is one case: level 40, level 39, the player's character, a hero without health, a
 * hero missing from the store, and an empty slot.
 */
const attack = ['fit', 'young', '0', 'fallen', 'given away', null];

// Members that are left out become null in place, and nobody moves up. On the expedition, `'0'`
// therefore stays third although `'young'` before it is gone.
it.each([
  [
    'the expedition, but only members that can fight',
    LineupType.expedition,
    ['fit', null, '0', null, null, null],
  ],
  [
    'the arena defense, but only members that the player still owns',
    LineupType.arenaDefense,
    ['fit', 'young', '0', 'fallen', null, null],
  ],
])('copies the attack lineup to %s', async (_, type, copied) => {
  // An empty answer is enough for the save to succeed.
  provide(RsocketClient, { request: async () => ({}) } as unknown as RsocketClient);
  heroStore.setHeroes([hero('fit', 40), hero('young', 39), hero('fallen', 90)]);
  vi.spyOn(expeditionStore, 'findHero').mockImplementation((id) =>
    id === 'fallen' ? { heroId: id, healthRatio: 0, energyRatio: 0 } : undefined,
  );
  const lineup = new Lineup(LineupType.attack);
  lineup.setAll(attack, 'sword');
  lineupStore.update(lineup);
  expect(await copyAttackLineup(type)).toBe(true);
  expect([lineupStore.findByType(type), lineupStore.findByType(LineupType.attack)]).toMatchObject([
    { positions: copied, artifact: 'sword' },
    { positions: attack, artifact: 'sword' },
  ]);
});

// The only attacker is level 39, so nobody is left for the expedition. The copy must stop before
// saving, and `'fit'` keeps its place.
it('keeps the expedition lineup if no member of the attack lineup can fight there', async () => {
  heroStore.setHeroes([hero('fit', 40), hero('young', 39)]);
  const expedition = new Lineup(LineupType.expedition);
  expedition.setHeroId(0, 'fit');
  lineupStore.update(expedition);
  const attack = new Lineup(LineupType.attack);
  attack.setHeroId(0, 'young');
  lineupStore.update(attack);
  const errors: ErrorCode[] = [];
  eventBus.on('error', (code) => void errors.push(code));
  expect(await copyAttackLineup(LineupType.expedition)).toBe(false);
  expect(lineupStore.findByType(LineupType.expedition)!.positions[0]).toBe('fit');
  expect(errors).toEqual([ErrorCode.LINEUP_CANNOT_BE_EMPTY]);
});
