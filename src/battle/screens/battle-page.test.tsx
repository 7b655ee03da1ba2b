// @vitest-environment jsdom
import { MemoryRouter } from 'react-router-dom';
import { expect, it, vi } from 'vitest';
import { BattlePb, BattleRoleHeroPb } from '@/alias/battle';
import { ROUTES } from '@/core/routes';
import { mount, settle } from '@/kit/testing/mount';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { PlayerPb } from '@/player/messages';
import { playerStore } from '@/player/player-store';
import { BattleParty } from '@/proto-enums';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';
import { BattlePage } from './battle-page';

// Replaces only `playSound`. The other exports stay real, because the page also needs `SoundId`
// from this module.
vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
vi.mock('../ui/battle-formation-view', () => ({ BattleFormationView: () => null }));
vi.mock('../vfx/preload', () => ({ preloadBattleArt() {} }));

/**
 * `hasNext` gives the page content. Without any, it would end the battle and navigate away right
 * after mounting.
 */
const options = { ...DEFAULT_BATTLE_OPTIONS, skip: true, hasNext: () => true };

async function mountPage() {
  // Runs before mounting, because the page checks for content in its first effects.
  await battleStore.run(BattlePb.create({}), options);
  return mount(
    <MemoryRouter initialEntries={[ROUTES.GAME_BATTLE]}>
      <PageViewContext value={{ ...NO_PAGE, pageEl: document.body }}>
        <BattlePage />
      </PageViewContext>
    </MemoryRouter>,
  );
}

it('has a title for screen readers if the battle has none', async () => {
  await mountPage();
  // Reads the focused element, so this also fails if the title exists but doesn't get the focus.
  expect(document.activeElement?.textContent).toBe('Battle');
});

it('announces the outcome to screen readers', async () => {
  // The attacking hero below has the same player id, so a win of the defenders is a defeat for
  // this player.
  playerStore.update(PlayerPb.create({ id: '1001' }));
  const { find } = await mountPage();
  const status = find('[role=status]');
  expect(status?.textContent).toBe('');
  const roles = [BattleRoleHeroPb.create({ cfgId: 110_705, party: BattleParty.ATK, playerId: '1001' })];
  await settle(() => battleStore.run(BattlePb.create({ roles, winner: BattleParty.DEF }), options));
  // `toBe` compares identity: the outcome must appear inside the same DOM node that was empty
  // before, not in a new one.
  expect(find('[role=status]')).toBe(status);
  expect(status?.textContent).toBe('Defeat');
});
