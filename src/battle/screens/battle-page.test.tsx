// @vitest-environment jsdom
import { MemoryRouter } from 'react-router-dom';
import { expect, it, vi } from 'vitest';
import { BattlePb } from '@/alias/battle';
import { ROUTES } from '@/core/routes';
import { mount } from '@/kit/testing/mount';
import { NO_PAGE, PageViewContext } from '@/page/page-view';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';
import { BattlePage } from './battle-page';

vi.mock('@/audio', async (original) => ({ ...(await original<object>()), playSound() {} }));
vi.mock('../ui/battle-formation-view', () => ({ BattleFormationView: () => null }));
vi.mock('../vfx/preload', () => ({ preloadBattleArt() {} }));

const options = { ...DEFAULT_BATTLE_OPTIONS, skip: true, hasNext: () => true };

async function mountPage() {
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
  expect(document.activeElement?.textContent).toBe('Battle');
});
