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

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));

it('shows an opponent whose portrait and skills only a newer client knows', async () => {
  Object.assign(document, { fonts: { load: async () => [] } });
  const opponent = BattleRoleCharacterPb.create({
    id: 1,
    type: BattleRoleType.character,
    party: BattleParty.DEF,
    cfgId: 199_905,
    skillIds: [1_999_051],
  });
  void battleStore.run(BattlePb.create({ roles: [opponent] }), INLINE_BATTLE_OPTIONS);
  const { find } = await mount(
    <>
      <DuelCards />
      <DialogContainer />
    </>,
  );
  await settle(openBattleStatsDialog);
  expect(find('[data-testid=battle-role-card]')).toBeDefined();
  expect(document.querySelectorAll('[role=dialog] li')).toHaveLength(1);
});
