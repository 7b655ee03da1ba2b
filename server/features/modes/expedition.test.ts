/*
 * Plays whole expedition runs through the request handlers and checks battles, treasures, supplies
 * and the minimum hero level. `createPlayer` prepares a world, a line-up and short helpers that
 * send one request each. The tests use `set` to write straight into the stored run, which lets
 * them reach late stages or wounds without fighting for them. A run must be started before `set`
 * is used, because starting one resets the fields of the run.
 */
import { beforeEach, expect, test, vi, afterEach } from 'vitest';
import { DAY_MS } from '@/core/time-units';
import { LineupPb, LineupUpdateRequest } from '@/hero/lineup/messages';
import * as m from '@/modes/expedition/messages';
import { AssetType, BattleParty, Difficulty, ErrorCode, LineupType } from '@/proto-enums';
import { heroes, items } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';

// Replaces only `Date`, so that a test can jump to the next day while real timers and promises
// keep working.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

/**
 * Compares only the code of a refusal, so other properties of the error don't matter.
 */
const refused = (code: ErrorCode) => expect.objectContaining({ code });

/**
 * `level` applies to the heroes, while the player's own level stays at 100. This way a test can
 * make the heroes too weak without changing the player. The first six heroes fill the six
 * positions of the expedition line-up in this order.
 */
async function createPlayer(level = 100) {
  const { player, send } = await createWorldWithPlayer('Traveller');
  player.profile.level = 100;
  const ids = Object.keys(heroes(player)).slice(0, 6);
  for (const hero of Object.values(heroes(player))) hero.level = level;
  const [pos0, pos1, pos2, pos3, pos4, pos5] = ids;
  const lineup = LineupPb.create({ type: LineupType.expedition, pos0, pos1, pos2, pos3, pos4, pos5 });
  await send(LineupUpdateRequest.create({ lineup }));
  const start = (difficulty = Difficulty.easy) =>
    send<m.ExpeditionStartResponse>(m.ExpeditionStartRequest.create({ difficulty }));
  const challenge = () => send<m.ExpeditionChallengeResponse>(m.ExpeditionChallengeRequest.create({}));
  const claim = (stage: number) =>
    send<m.ExpeditionClaimResponse>(m.ExpeditionClaimRequest.create({ stage }));
  const supply = (heroId: string, type: AssetType) =>
    send<m.ExpeditionSupplyResponse>(m.ExpeditionSupplyRequest.create({ heroId, type }));
  const data = () => send<m.ExpeditionDataResponse>(m.ExpeditionDataRequest.create({}));
  const set = (fields: object) => void Object.assign(player.parts.expedition!, fields);
  return { player, ids, start, challenge, claim, supply, data, set };
}

test('heroes keep their health and energy between battles', async () => {
  const { ids, player, start, challenge, set } = await createPlayer();
  const { expedition, heroes: fresh, mobs } = await start();
  // A new easy run begins at 1000, one below its first stage. No hero has a stored state yet, and
  // the enemies of the whole run already exist: 90 are six for each of 15 stages.
  expect([expedition!.stage, fresh, mobs!.length]).toEqual([1000, [], 90]);
  const before = player.profile.gold;
  const first = await challenge();
  expect([first.battle!.winner, first.expedition!.stage]).toEqual([BattleParty.ATK, 1001]);
  expect(player.profile.gold).toBeGreaterThanOrEqual(before + 30_000);
  // After one battle, each hero of the line-up has a stored state, in the order of the positions.
  expect(first.heroes!.map(({ heroId }) => heroId)).toEqual(ids);

  // Replaces the stored states of all heroes with one for the first hero. The next battle has to
  // begin with these values: 40% of the maximum health, and an energy ratio of 0.3 that appears as
  // 30 energy.
  set({ wounds: { [ids[0]!]: { healthRatio: 0.4, energyRatio: 0.3 } } });
  const next = await challenge();
  const hurt = next.battle!.roles!.find((role) => (role as { heroId?: string }).heroId === ids[0])!;
  expect([hurt.initHealth! / hurt.maxHealth!, hurt.initEnergy]).toEqual([expect.closeTo(0.4, 2), 30]);

  // With almost no health, the team loses.
  set({
    stage: 1014,
    wounds: Object.fromEntries(ids.map((id) => [id, { healthRatio: 0.01, energyRatio: 0 }])),
  });
  const lost = await challenge();
  // A defeat leaves the run at 1014, so the same stage could be tried again, but the dead heroes
  // in the line-up now block any further challenge.
  expect([lost.battle!.winner, lost.expedition!.stage]).toEqual([BattleParty.DEF, 1014]);
  expect(lost.heroes!.map(({ healthRatio }) => healthRatio)).toEqual([0, 0, 0, 0, 0, 0]);
  await expect(challenge()).rejects.toEqual(refused(ErrorCode.EXPEDITION_HERO_IS_DEAD));
});

test('a treasure can be claimed once per run, and a new day allows a new run', async () => {
  const { player, start, claim, data, set } = await createPlayer();
  await start();
  await expect(start()).rejects.toEqual(refused(ErrorCode.EXPEDITION_DIFFICULTY_IS_SET));
  await expect(claim(1003)).rejects.toEqual(refused(ErrorCode.EXPEDITION_STAGE_NOT_CLEARED));
  // Moves the run to stage 1003 without fighting, so that its treasure counts as reached.
  set({ stage: 1003 });
  await claim(1003);
  expect(items(player)[10_003]).toBe(50);
  await expect(claim(1003)).rejects.toEqual(refused(ErrorCode.EXPEDITION_STAGE_GAIN_CLAIMED));
  // Stage 1002 is cleared as well, but it has no treasure. This is refused with a different code
  // from a treasure that was already taken.
  await expect(claim(1002)).rejects.toEqual(refused(ErrorCode.EXPEDITION_STAGE_HAS_NO_REWARD));
  vi.setSystemTime(Date.now() + DAY_MS);
  // Reading the data is enough to end yesterday's run. The second claim of 1003 below succeeds
  // because the list of claimed stages was emptied too.
  expect((await data()).expedition).toMatchObject({ stage: 0, claimed: [] });
  await start();
  set({ stage: 1003 });
  await claim(1003);
});

test('refuses supplies that would have no effect', async () => {
  const { ids, start, supply, data, set } = await createPlayer();
  await start();
  const [id] = ids as [string];
  const { expeditionHeal, expeditionEnergy, expeditionRevive } = AssetType;
  // A hero who hasn't fought has no stored state and counts as having full health, so there is
  // nothing to heal or revive.
  await expect(supply(id, expeditionHeal)).rejects.toEqual(refused(ErrorCode.EXPEDITION_HERO_IS_FULL_HEALTH));
  await expect(supply(id, expeditionRevive)).rejects.toEqual(refused(ErrorCode.EXPEDITION_HERO_IS_NOT_DEAD));
  set({ wounds: { [id]: { healthRatio: 0, energyRatio: 0.2 } } });
  await expect(supply(id, expeditionEnergy)).rejects.toEqual(refused(ErrorCode.EXPEDITION_HERO_IS_DEAD));
  // Revival gives full health and half energy, and replaces the 0.2 energy that the hero had
  // before. This leaves room for the energy supply in the next step.
  expect((await supply(id, expeditionRevive)).hero).toMatchObject({ healthRatio: 1, energyRatio: 0.5 });
  expect((await supply(id, expeditionEnergy)).hero).toMatchObject({ energyRatio: 1 });
  // The refused requests cost nothing: both heals are left, while the one revival and the one
  // energy supply are used up.
  expect((await data()).expedition).toMatchObject({ heal: 2, energy: 0, revive: 0 });
});

test('refuses heroes below the minimum level', async () => {
  // Starting a run doesn't look at hero levels. The check happens when the line-up enters a
  // battle, so the refusal is expected from `challenge`.
  const { start, challenge } = await createPlayer(39);
  await start();
  await expect(challenge()).rejects.toEqual(refused(ErrorCode.HERO_LEVEL_TOO_LOW));
});
