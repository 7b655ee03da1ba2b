/*
 * Tests the hero, lineup, character and artifact requests by sending them to a fresh world and
 * then reading the player's data. Most tests set up exactly the resources a step needs, so that a
 * zero or missing remainder proves the cost. Refusals are checked by error code, often just before
 * the same request succeeds with corrected data. Steps within a test share one player and depend
 * on their order.
 */
import { expect, test } from 'vitest';
import {
  ArtifactActivateRequest,
  ArtifactClaimRequest,
  ArtifactLevelUpRequest,
  HeroAscendRequest,
  HeroCodexRequest,
  type HeroCodexResponse,
  HeroDisassembleRequest,
  HeroExpandCapacityRequest,
  HeroFuseRequest,
  HeroLevelUpRequest,
  type HeroLevelUpResponse,
  HeroLockRequest,
  HeroReplaceConfirmRequest,
  HeroReplaceRequest,
  type HeroReplaceResponse,
  HeroRevertRequest,
  LineupDrillRequest,
  type LineupDrillResponse,
  LineupListRequest,
  type LineupListResponse,
  LineupUpdateRequest,
} from '@/hero/messages';
import {
  CharacterAttrUpdateRequest,
  CharacterInheritSkillRequest,
  PlayerChangeAvatarRequest,
} from '@/player/messages';
import { BattleParty, ErrorCode, LineupType } from '@/proto-enums';
import { gears, heroes, items, newHero } from '../../rules/owned';
import { createWorldWithPlayer } from '../../testing';
import { character } from '../player/character';
import { artifacts } from './artifacts';

/**
 * Adds the given heroes to those a new player already has. `added` holds the stored objects
 * themselves, so a test sees later changes in them, and `ids` keeps the order of the arguments.
 */
async function playerWith(...cfgIds: number[]) {
  const made = await createWorldWithPlayer();
  const added = cfgIds.map((cfgId) => {
    const hero = newHero(cfgId);
    heroes(made.player)[hero.id] = hero;
    return hero;
  });
  return { ...made, added, ids: added.map(({ id }) => id) };
}
/**
 * Compares only the code, so other fields of the error don't matter.
 */
const refused = (code: ErrorCode) => expect.objectContaining({ code });

test('level-ups cost experience and gold, and stop at the maximum level of the hero', async () => {
  const { player, send, added } = await playerWith(110_705);
  const [hero] = added;
  // Exactly the price of nine level-ups, from level 1 to 10, so both amounts must end at 0.
  Object.assign(player.profile, { heroExp: 729, gold: 3168 });
  const response = await send<HeroLevelUpResponse>(HeroLevelUpRequest.create({ id: hero!.id, level: 9 }));
  expect(response.results!.results).toMatchObject([{ heroExp: 0, gold: 0 }]);
  expect(hero!.level).toBe(10);
  await expect(send(HeroLevelUpRequest.create({ id: hero!.id, level: 1 }))).rejects.toEqual(
    refused(ErrorCode.PLAYER_GOLD_INSUFFICIENT),
  );
  // The requested level is a number of steps: 10 + 91 = 101 is above the maximum. The player has
  // no gold left either, so this code also shows that the maximum is checked before the cost.
  await expect(send(HeroLevelUpRequest.create({ id: hero!.id, level: 91 }))).rejects.toEqual(
    refused(ErrorCode.HERO_LEVEL_MAX),
  );
});

test('an ascension consumes other heroes and refunds what was spent on them', async () => {
  // The first hero ascends and the other six are the materials.
  const { player, send, ids } = await playerWith(110_706, ...Array.from({ length: 6 }, () => 110_605));
  const [id, ...gone] = ids;
  items(player)[10_005] = 2000;
  // Gives one material something to refund: two level-ups and a weapon.
  Object.assign(heroes(player)[gone[0]!]!, { level: 3, weapon: 1001 });
  const { heroExp } = player.profile;
  const ascend = (materials: string[]) => send(HeroAscendRequest.create({ id, ids: materials }));
  // Five materials instead of six are refused.
  await expect(ascend(gone.slice(1))).rejects.toEqual(refused(ErrorCode.HERO_SELECTED_COUNT_NOT_MATCH));
  await send(HeroLockRequest.create({ id: gone[0], locked: true }));
  await expect(ascend(gone)).rejects.toEqual(refused(ErrorCode.HERO_IS_LOCKED));
  await send(HeroLockRequest.create({ id: gone[0], locked: false }));
  // The same six ids succeed once the lock is gone, so the refusals above consumed none of them.
  await ascend(gone);
  expect(heroes(player)[id!]!.cfgId).toBe(110_707);
  // The refund of 50 experience is the price of the two level-ups from 1 to 3, and the material
  // itself is gone.
  expect([heroes(player)[gone[0]!], player.profile.heroExp - heroExp]).toEqual([undefined, 17 + 33]);
});

test('a fusion keeps the first hero', async () => {
  const { player, send, ids } = await playerWith(
    110_705,
    110_705,
    110_605,
    210_105,
    310_405,
    410_305,
    110_405,
    110_505,
  );
  // The order of the ids matters: the first hero keeps its id and gets the new cfgId, while the
  // other seven are removed.
  await send(HeroFuseRequest.create({ cfgId: 110_706, ids }));
  expect(ids.map((id) => heroes(player)[id]?.cfgId)).toEqual([110_706, ...Array(7).fill(undefined)]);
});

test('after a confirmation, a hero is replaced by another one with the same faction and stars', async () => {
  const { player, send, ids } = await playerWith(110_404);
  items(player)[10_013] = 20;
  const [id] = ids;
  await expect(send(HeroReplaceConfirmRequest.create({ id }))).rejects.toEqual(
    refused(ErrorCode.HERO_REPLACE_TEMP_NOT_FOUND),
  );
  const { cfgId } = await send<HeroReplaceResponse>(HeroReplaceRequest.create({ id }));
  // The first digit of a cfgId is the faction and the last two are the stars: 110404 gives 1 and
  // 4. The hero itself is still unchanged at this point.
  expect([Math.floor(cfgId! / 100_000), cfgId! % 100, heroes(player)[id!]!.cfgId]).toEqual([1, 4, 110_404]);
  // The replacement has four stars. It is no longer valid if the hero gets a fifth star.
  heroes(player)[id!]!.cfgId = 110_405;
  await expect(send(HeroReplaceConfirmRequest.create({ id }))).rejects.toEqual(
    refused(ErrorCode.HERO_REPLACE_TEMP_NOT_FOUND),
  );
  // With four stars again the same offer is accepted, so the refused confirmation did not discard
  // it.
  heroes(player)[id!]!.cfgId = 110_404;
  await send(HeroReplaceConfirmRequest.create({ id }));
  expect(heroes(player)[id!]!.cfgId).toBe(cfgId);
});

test('removed and replaced heroes stay in the codex and can be the avatar', async () => {
  const { player, send, ids } = await playerWith(110_404, 110_203);
  // Only the second hero is disassembled. The first is replaced below, so neither cfgId has to be
  // among the owned heroes afterwards.
  await send(HeroDisassembleRequest.create({ ids: ids.slice(1) }));
  items(player)[10_013] = 20;
  await send(HeroReplaceRequest.create({ id: ids[0] }));
  await send(HeroReplaceConfirmRequest.create({ id: ids[0] }));
  const { cfgIds } = await send<HeroCodexResponse>(HeroCodexRequest.create({}));
  // The codex must list the old cfgId, the disassembled one and the replacement. Other entries are
  // allowed, as a new player already owns heroes.
  expect(cfgIds).toEqual(expect.arrayContaining([110_404, 110_203, heroes(player)[ids[0]!]!.cfgId]));
  // There is no assertion here: the test fails if the request is refused.
  await send(PlayerChangeAvatarRequest.create({ avatarId: 110_404 }));
});

test('disassembling and reverting heroes refunds their value', async () => {
  const { player, send, ids } = await playerWith(110_101, 110_203, 110_203, 110_706, 110_706);
  const count = () => Object.keys(heroes(player)).length;
  const before = count();
  const { gold } = player.profile;
  await send(HeroDisassembleRequest.create({ ids: ids.slice(0, 4) }));
  // The four disassembled heroes together give 150 gold and 687 of the item.
  expect([player.profile.gold - gold, items(player)[10_002], count()]).toEqual([150, 687, before - 4]);
  await send(HeroRevertRequest.create({ id: ids[4] }));
  // The fifth hero is used up by the revert and eight heroes come back, hence minus 5 plus 8.
  expect(count()).toBe(before - 5 + 8);
  const { diamond } = player.profile;
  await send(HeroExpandCapacityRequest.create({}));
  await send(HeroExpandCapacityRequest.create({}));
  // The two expansions cost 90 diamonds together, and the profile counts both.
  expect([diamond - player.profile.diamond, player.profile.bagExpandTimes]).toEqual([90, 2]);
});

test('a lineup contains each hero only once, and only heroes of the player', async () => {
  const { player, send } = await createWorldWithPlayer();
  const [first] = (await send<LineupListResponse>(LineupListRequest.create({}))).lineups!;
  // Makes sure that the id used below really belongs to one of the player's heroes.
  expect(heroes(player)[first!.pos2!]).toBeDefined();
  const update = (places: object) =>
    send(LineupUpdateRequest.create({ lineup: { type: LineupType.attack, ...places } }));
  const id = first!.pos2;
  await expect(update({ pos0: id, pos1: id })).rejects.toEqual(refused(ErrorCode.LINEUP_DUPLICATED_HERO));
  await expect(update({ pos0: '77' })).rejects.toEqual(refused(ErrorCode.HERO_NOT_FOUND));
  await expect(update({})).rejects.toEqual(refused(ErrorCode.LINEUP_CANNOT_BE_EMPTY));
  // An unknown artifact does not cause a refusal. The lineup is saved without it.
  await update({ pos0: id, artifact: 'of somebody else' });
  const [saved] = (await send<LineupListResponse>(LineupListRequest.create({}))).lineups!;
  // An update replaces the whole lineup: the hero is now at `pos0`, and the omitted `pos2` is
  // empty.
  expect([saved!.pos0, saved!.pos2, saved!.artifact]).toEqual([id, undefined, undefined]);
});

test('a training battle needs at least one valid opponent', async () => {
  const { send } = await createWorldWithPlayer();
  const drill = (lineup: object) => send<LineupDrillResponse>(LineupDrillRequest.create({ lineup }));
  // The first lineup is empty. The second names an opponent that doesn't exist, which counts as
  // nobody.
  for (const nobody of [{}, { pos0: '-5' }])
    await expect(drill(nobody)).rejects.toEqual(refused(ErrorCode.LINEUP_CANNOT_BE_EMPTY));
  const { battle } = await drill({ pos0: '-110005', pos2: '0' });
  // Both places yield a fighter, the one with id '0' as well as the puppet.
  expect(battle!.roles!.filter(({ party }) => party === BattleParty.DEF)).toHaveLength(2);
  expect(battle!.results!.length).toBeGreaterThan(1);
});

test('the character gets points from the level of the player, and skills from a consumed hero', async () => {
  const { player, send, ids } = await playerWith(110_705);
  // Six points are refused and the five below are accepted, so a new player has exactly five to
  // spend.
  await expect(send(CharacterAttrUpdateRequest.create({ strength: 6 }))).rejects.toEqual(
    refused(ErrorCode.CHARACTER_ATTR_POINT_NOT_ENOUGH),
  );
  await send(CharacterAttrUpdateRequest.create({ strength: 2, stamina: 3 }));
  // The weapon is there to show that equipment of a consumed hero is returned.
  Object.assign(heroes(player)[ids[0]!]!, { level: 40, weapon: 1001 });
  const { combatPower } = player.profile;
  await send(CharacterInheritSkillRequest.create({ heroId: ids[0] }));
  expect(player.profile.combatPower).toBeGreaterThan(combatPower);
  expect(character(player)).toMatchObject({ stamina: 3, skills: [110_711, 110_721] });
  // The weapon is back in the player's gear, which contains nothing else.
  expect(gears(player)).toEqual({ 1001: 1 });
});

test('an artifact is activated after its quests, then upgraded', async () => {
  const { player, send } = await createWorldWithPlayer();
  const claim = (cfgId: number) => send(ArtifactClaimRequest.create({ cfgId }));
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.ARTIFACT_QUEST_IS_NOT_ACHIEVED));
  // Reaching level 5 fulfils the first quest, which was refused a moment ago.
  player.profile.level = 5;
  await claim(1);
  await expect(claim(1)).rejects.toEqual(refused(ErrorCode.ARTIFACT_QUEST_IS_CLAIMED));
  const activate = () => send(ArtifactActivateRequest.create({ cfgId: 1 }));
  await expect(activate()).rejects.toEqual(refused(ErrorCode.ARTIFACT_QUEST_IS_NOT_CLAIMED));
  // Marks the remaining quests as claimed without meeting their conditions, since only activation
  // is tested from here on.
  artifacts(player).claimed.push(2, 3, 4);
  await activate();
  items(player)[10_018] = 48;
  const [artifact] = artifacts(player).artifacts;
  await send(ArtifactLevelUpRequest.create({ id: artifact!.id }));
  // The 48 items pay for exactly one level-up. An item that is used up has no entry any more, so
  // undefined is expected and not 0.
  expect([artifact!.level, items(player)[10_018]]).toEqual([2, undefined]);
});

test('the attributes of an artifact apply to its lineup', async () => {
  const { player, send } = await createWorldWithPlayer();
  // Adds the artifact directly, without quests or costs, at a level and tier where its effect is
  // clearly visible.
  artifacts(player).artifacts.push({ id: '7', cfgId: 1, level: 30, tier: 24 });
  // Saves a lineup with one fighter, then fights one puppet. The result is the maximum health of
  // both, the player's side first.
  const fight = async (artifact?: string) => {
    await send(LineupUpdateRequest.create({ lineup: { type: LineupType.attack, pos0: '0', artifact } }));
    const { battle } = await send<LineupDrillResponse>(
      LineupDrillRequest.create({ lineup: { pos0: '-110005' }, artifact }),
    );
    return battle!.roles!.map(({ maxHealth }) => maxHealth!);
  };
  const [before, dummy] = await fight();
  const { combatPower } = player.profile;
  // The drill passes the artifact to the opponent's side too, yet the puppet's health must stay
  // the same. Only the player's fighter gains 16782.
  expect(await fight('7')).toEqual([before! + 16_782, dummy]);
  // Saving the lineup with the artifact must also raise the combat power in the profile, so the
  // value before is read between the two fights.
  expect(player.profile.combatPower).toBeGreaterThan(combatPower);
});
