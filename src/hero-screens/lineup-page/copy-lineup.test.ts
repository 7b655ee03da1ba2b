import { expect, it, vi } from 'vitest';
import { provide } from '@/core/container';
import { Hero } from '@/hero/hero';
import { heroStore } from '@/hero/hero-store';
import { Lineup } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { expeditionStore } from '@/modes/expedition/expedition-store';
import { RsocketClient } from '@/net/rsocket-client';
import { LineupType } from '@/proto-enums';
import { copyAttackLineup } from './copy-lineup';

const hero = (id: string, level: number) => {
  const made = new Hero(id, 110_705);
  made.update({ id, cfgId: 110_705, level });
  return made;
};

const attack = ['fit', 'young', '0', 'fallen', 'given away', null];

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
