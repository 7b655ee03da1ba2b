/*
 * Guards the numbers of the shared enums, because the server uses the same ones. Samples detect
 * shifted or missing members, and further tests cover the order of buffs, duplicates and the
 * lookup helpers.
 */
import { describe, expect, it } from 'vitest';
import * as enums from '.';

const { Attribute, BuffType, CmdSource, ErrorCode, HttpStatus, NoticeChannel } = enums;
const numbersOf = (members: object) => enums.enumValues(members as typeof ErrorCode);

type EnumSamples = readonly [
  members: object,
  countUpToLastSample: number,
  samples: Readonly<Record<string, number>>,
  unusedNumbers: readonly number[],
];
/**
 * The count includes 0 and leaves out unused numbers. For CmdSource, 0 to 161 are 162 numbers;
 * without 156, 161 remain. A member inserted or removed before the last sample changes the count
 * or shifts a sample.
 */
const SAMPLES: readonly EnumSamples[] = [
  [ErrorCode, 510, { OK: 0, LEVEL_BELOW_REQUIREMENT: 49, REGION_NOT_OPEN: 444, SERVER_FULL: 509 }, []],
  [CmdSource, 161, { WORLD_BOSS_ATTACK: 155, WORLD_BOSS_CLAIM: 157, TRAVEL_BATTLE: 161 }, [156]],
  [HttpStatus, 65, { CONTINUE: 100, NOT_FOUND: 404, NETWORK_AUTHENTICATION_REQUIRED: 511 }, [306, 427]],
  [Attribute, 26, { attack: 0, initEnergy: 20, moveSpeed: 23, stamina: 27 }, [21, 22]],
  [BuffType, 99, { addAtk: 0, bleed: 24, petrify: 68, polymorph: 70, shrink: 83, stun: 88, weak: 98 }, []],
  [NoticeChannel, 8, { friendBoss: 4, guild: 6, worldBoss: 8 }, [5]],
  [enums.AssetType, 23, { crystal: 22 }, []],
  [enums.CondType, 62, { costDiamond: 13, teamArenaTimes: 61 }, []],
  [enums.CmdType, 47, { weightGroup: 36, changeSolitary: 37, teamArenaBattleStart: 46 }, []],
  [enums.EffectType, 40, { damage: 16, turn: 39 }, []],
];

describe('shared enums', () => {
  it.each(SAMPLES)(
    'have the same numbers as on the server (%#)',
    (members, countUpToLastSample, samples, unusedNumbers) => {
      // A numeric enum also maps each number back to its name, which the checks below use.
      const byNumber = members as Record<number, string>;
      const last = Math.max(...Object.values(samples));
      // Ignore members after the last sample, so that adding a member doesn't fail this test.
      expect(numbersOf(members).filter((number) => number <= last)).toHaveLength(countUpToLastSample);
      for (const [name, value] of Object.entries(samples)) expect(byNumber[value]).toBe(name);
      for (const number of unusedNumbers) expect(byNumber[number]).toBeUndefined();
    },
  );

  it('have the original 99 buffs in alphabetical order, like the server. New buffs get the next free number', () => {
    // Covers only numbers 0 to 98, so a buff with a higher number needn't fit the alphabetical
    // order.
    const buffs = Array.from({ length: 99 }, (_, number) => BuffType[number]);
    expect(buffs).toEqual(buffs.toSorted());
  });

  it('have no duplicate numbers or names', () => {
    // Selects the enums by their names: a capital and then a small letter, as in AssetType. This
    // skips helpers such as enumValues and constants such as FACTION_TYPE_LIST.
    const tables = Object.entries(enums).filter(([name]) => /^[A-Z][a-z]/.test(name));
    for (const [name, members] of tables) {
      const numbers = numbersOf(members as object);
      expect(new Set(numbers).size, name).toBe(numbers.length);
      // Each member adds two keys to the enum object, its name and its number. Two names with the
      // same number would share a key and make the total too small.
      expect(Object.keys(members), name).toHaveLength(2 * numbers.length);
    }
  });

  it('list their numbers in the order of declaration, and find a number only by its exact name', () => {
    expect(enums.FACTION_TYPE_LIST).toEqual([0, 1, 2, 3, 4, 5, 100, 101, 102, 103]);
    // The enum object has twice as many keys, so equal counts show that the lookup table holds
    // names alone.
    expect(Object.keys(enums.ERROR_CODE_BY_NAME)).toHaveLength(numbersOf(ErrorCode).length);
    expect(enums.BUFF_TYPE_BY_NAME['twine']).toBe(97);
    // The number 83 is a key of the enum object itself, "constructor" is inherited by ordinary
    // objects, and "Twine" differs from a real name only in its capital. None of them may find a
    // buff.
    expect(['83', 'constructor', 'Twine'].map((name) => enums.BUFF_TYPE_BY_NAME[name])).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
  });
});
