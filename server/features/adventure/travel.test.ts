/*
 * Plays the travel feature through its requests, as a client would, and checks the replies and the
 * stored player data. A shared helper wraps one player's connection and can also overwrite the
 * travel state directly, which puts a test into a situation without many rolls. Only the date is
 * faked, and it stands still until a test moves it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import * as m from '@/adventure/travel/messages';
import { CmdAddIdentifiedGearResultPb } from '@/alias/cmd-results';
import { DAY_MS } from '@/core/time-units';
import {
  BattleParty,
  ErrorCode,
  Quality,
  TravelEventType,
  TravelRollStatus,
  WaveStatus,
} from '@/proto-enums';
import { addTestPlayer, createWorldWithPlayer } from '../../testing';
import { botPlayers } from '../guild/guilds';
import { identifiedGears } from '../inventory/identified-gear';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const refused = (code: ErrorCode) => expect.objectContaining({ code });

async function travelPlayer(playerPromise = createWorldWithPlayer('Rover')) {
  const { player, send } = await playerPromise;
  const data = () => send<m.TravelDataResponse>(m.TravelDataRequest.create({}));
  // The first request makes sure that `parts.travel` exists before `set` writes to it.
  await data();
  return {
    player,
    data,
    set: (fields: object) => void Object.assign(player.parts.travel!, fields),
    roll: () => send<m.TravelRollResponse>(m.TravelRollRequest.create({})),
    battle: () => send<m.TravelBattleResponse>(m.TravelBattleRequest.create({})),
    restore: () => send<m.TravelRestoreResponse>(m.TravelRestoreRequest.create({})),
    claim: () => send<m.TravelClaimRestoreResponse>(m.TravelClaimRestoreRequest.create({})),
    sell: (quality?: Quality) =>
      send<m.TravelSetAutoSellResponse>(m.TravelSetAutoSellRequest.create({ quality })),
    wave: (encounterId: string) => send<m.TravelWaveResponse>(m.TravelWaveRequest.create({ encounterId })),
    waveBack: (waveId: string) => send<m.TravelWaveBackResponse>(m.TravelWaveBackRequest.create({ waveId })),
    waves: async () =>
      (await send<m.TravelWaveListResponse>(m.TravelWaveListRequest.create({ cursorId: '' }))).waves!,
  };
}

test('a new player meets all types of events and wins most battles', async () => {
  const { player, roll, battle, data, set } = await travelPlayer();
  botPlayers();
  const met = new Set<unknown>();
  const fights: unknown[] = [];
  for (let step = 1; step <= 120; step++) {
    // Traps and battles can use up health, and a blocked roll wouldn't advance the step that is
    // checked below.
    set({ healthRatio: 1 });
    const { event, travel } = await roll();
    expect(travel!.step).toBe(step);
    expect((await data()).event).toEqual(event);
    met.add(event!.type);
    if (event instanceof m.TravelEventEncounterPb) expect(event.encounter!.step).toBeGreaterThan(0);
    // The battle clears the stored event, so it comes after the comparison with `data()`.
    if (event!.type === TravelEventType.battle && fights.length < 15)
      fights.push((await battle()).battle!.winner);
  }
  expect(met.size).toBe(6);
  // With 15 fights, at least 11 must be won: 10 of 15 is only 0.67.
  expect(fights.filter((winner) => winner === BattleParty.ATK).length / fights.length).toBeGreaterThan(0.7);
  set({ event: null });
  await expect(battle()).rejects.toEqual(refused(ErrorCode.TRAVEL_BATTLE_INVALID));
  expect(Object.keys(identifiedGears(player)).length).toBeGreaterThan(0);
});

test('a player without health cannot walk, and healing uses daily free charges or costs diamonds', async () => {
  const { player, roll, restore, claim, data, set } = await travelPlayer();
  set({ healthRatio: 0 });
  // An exhausted player gets a normal reply with a blocked status instead of an error, and the
  // step isn't counted.
  expect(await roll()).toMatchObject({ status: TravelRollStatus.hpBlocked, travel: { step: 0 } });
  player.profile.diamond = 150;
  // No charges have been claimed yet, so this costs 100 of the 150 diamonds. The remaining 50
  // don't pay for a second restore.
  expect((await restore()).travel!.healthRatio).toBe(1);
  expect(player.profile.diamond).toBe(50);
  await expect(restore()).rejects.toEqual(refused(ErrorCode.PLAYER_DIAMOND_INSUFFICIENT));
  expect((await data()).travel!.claimableRestores).toBe(2);
  expect((await claim()).travel).toMatchObject({ claimableRestores: 0, restoreCharges: 2 });
  await expect(claim()).rejects.toEqual(refused(ErrorCode.TRAVEL_RESTORE_CHARGES_INSUFFICIENT));
  expect((await restore()).travel!.restoreCharges).toBe(1);
  expect(player.profile.diamond).toBe(50);
  vi.setSystemTime(Date.now() + DAY_MS);
  // A new day allows another claim. The one unused charge doesn't reduce it, as it leaves enough
  // room below the maximum.
  expect((await data()).travel!.claimableRestores).toBe(2);
});

test('unwanted gear is sold immediately', async () => {
  const { player, roll, sell, set } = await travelPlayer();
  const owned = Object.keys(identifiedGears(player)).length;
  expect((await sell(Quality.common)).travel!.autoSellQuality).toBe(Quality.common);
  // Without a quality the setting is switched off, and the reply leaves the field out.
  expect((await sell()).travel!.autoSellQuality).toBeUndefined();
  await expect(sell(Quality.artifact)).rejects.toEqual(refused(ErrorCode.BAD_REQUEST));
  await sell(Quality.legendary);
  let sold = 0;
  for (let step = 0; step < 100; step++) {
    set({ healthRatio: 1 });
    const { gold } = player.profile;
    const { event, results } = await roll();
    // A gear result is reported for kept and for sold pieces, so it shows that gear was found and
    // not what became of it.
    const gear = results?.results?.some((result) => result instanceof CmdAddIdentifiedGearResultPb) ?? false;
    if (!(event instanceof m.TravelEventLootPb)) continue;
    expect(event.gearAutoSold).toBe(gear);
    if (gear) expect(player.profile.gold).toBeGreaterThan(gold);
    sold += Number(gear);
  }
  // `sold > 0` keeps the test from passing without any gear found.
  expect([sold > 0, Object.keys(identifiedGears(player)).length]).toEqual([true, owned]);
});

test('players can wave to each other once a day', async () => {
  const one = await travelPlayer();
  const other = await travelPlayer(addTestPlayer('Other'));
  const encounter = {
    encounterId: '77',
    playerId: other.player.id,
    name: 'Other',
    level: 1,
    bot: false,
    step: 0,
  };
  one.set({ event: { type: TravelEventType.encounter, encounter } });
  await expect(one.wave('78')).rejects.toEqual(refused(ErrorCode.TRAVEL_ENCOUNTER_INVALID));
  expect((await one.wave('77')).wave).toMatchObject({
    playerId: other.player.id,
    status: WaveStatus.pending,
  });
  await expect(one.wave('77')).rejects.toEqual(refused(ErrorCode.TRAVEL_WAVE_ALREADY_SENT));
  const [wave] = await other.waves();
  expect(wave).toMatchObject({ playerId: one.player.id, encounterId: '77' });
  // The sender can't answer their own wave; only the receiver finds it.
  await expect(one.waveBack(wave!.id!)).rejects.toEqual(refused(ErrorCode.TRAVEL_WAVE_NOT_FOUND));
  expect((await other.waveBack(wave!.id!)).wave!.status).toBe(WaveStatus.wavedBack);
  await expect(other.waveBack(wave!.id!)).rejects.toEqual(refused(ErrorCode.TRAVEL_WAVE_NOT_PENDING));
  // After four days the wave is past its retention. No bot wave fills the list, as this player
  // hasn't taken 12 steps.
  vi.setSystemTime(Date.now() + 4 * DAY_MS);
  expect(await other.waves()).toEqual([]);
});
