// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { BattlePb, BattleRoleCharacterPb } from '@/alias/battle';
import { DialogContainer } from '@/kit/dialog-container';
import { mount, settle } from '@/kit/testing/mount';
import { BattleParty, BattleRoleType } from '@/proto-enums';
import { INLINE_BATTLE_OPTIONS } from './battle-options';
import { battleStore } from './battle-store';
import { openBattleStatsDialog } from './log/battle-stats-dialog';
import { DuelCards } from './ui/duel-cards';

// Silences `playSound` but keeps the other exports of the module, which the imported code may
// need.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

it('shows an opponent whose portrait and skills only a newer client knows', async () => {
  // jsdom has no `document.fonts`, so this provides a `load` that resolves at once.
  Object.assign(document, { fonts: { load: async () => [] } });
  const opponent = BattleRoleCharacterPb.create({
    id: 1,
    type: BattleRoleType.character,
    party: BattleParty.DEF,
    cfgId: 199_905,
    skillIds: [1_999_051],
  });
  // The promise is deliberately not awaited, as the test looks at the cards and the dialog without
  // waiting for the end of the battle.
  void battleStore.run(BattlePb.create({ roles: [opponent] }), INLINE_BATTLE_OPTIONS);
  const { find } = await mount(
    <>
      <DuelCards />
      <DialogContainer />
    </>,
  );
  await settle(openBattleStatsDialog);
  expect(find('[data-testid=battle-role-card]')).toBeDefined();
  // The battle has one role, so the statistics list one entry.
  expect(document.querySelectorAll('[role=dialog] li')).toHaveLength(1);
});

it('plays a fight with skills, buffs and artifacts that only a newer client knows', async () => {
  // The fight waits on timers. Fake ones let it finish without real delays.
  vi.useFakeTimers();
  const battle = BattlePb.fromAlias({
    a: { a: 1, b: 'b1', d: Date.now(), e: 15 },
    b: [
      { a: 1, b: 1, c: 199_905, g: 0, h: 0, i: 900, j: 100, k: 900, l: 50, o: 900, p: 75 },
      { a: 2, b: 2, c: 120_204, g: 1, h: 0, i: 500, j: 100, k: 500, l: 50, o: 380, p: 50 },
    ],
    c: [{ a: 0, b: 99 }],
    d: [
      {
        a: 33,
        b: 1,
        c: 1_999_051,
        d: [
          { a: 1, b: 199_905_101, c: 1, d: 2, e: 199_905_102, f: 3 },
          // The client knows this id, but as an effect that isn't a buff.
          { a: 1, b: 11_011_101, c: 2, d: 2, e: 11_011_102, f: 3 },
          { a: 16, b: 199_905_103, c: 2, d: 120 },
        ],
      },
    ],
    e: 0,
  });
  // Awaiting the battle right here would hang, because the fake timers only advance in the next
  // line.
  const done = battleStore.run(battle, INLINE_BATTLE_OPTIONS);
  await vi.runAllTimersAsync();
  await done;
  const { health, buffs } = battleStore.findRole(2)!;
  // The health is 500 minus the 120 in the action's last entry, which matches the 380 given for
  // this role. Neither of the two entries before it may leave a buff behind.
  expect([health, buffs, battleStore.artifacts, battleStore.logs]).toEqual([380, [], [], []]);
});
