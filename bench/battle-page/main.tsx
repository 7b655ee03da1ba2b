/** The battle page without the rest of the game. `read` decodes a battle from the server's format, `fight` plays it. */
import { createRoot } from 'react-dom/client';
import { BrowserRouter } from 'react-router-dom';
import { BattlePb } from '@/alias/battle';
import { DEFAULT_BATTLE_OPTIONS } from '@/battle/battle-options';
import { battleStore } from '@/battle/battle-store';
import { BattlePage } from '@/battle/screens/battle-page';
import { VfxOverlayRoot } from '@/battle/vfx/vfx-layer';
import { TranslationProvider, gameTextsReady, useTranslation } from '@/i18n-shared';
import type { WireMap } from '@/net/record';
import { ConfigProvider } from '@/shell/config-provider';
import '@/theme.css';

declare global {
  interface Window {
    read(record: WireMap): Promise<void>;
    fight(skip: boolean): Promise<void>;
  }
}

let record: BattlePb;
window.read = async (wire) => {
  await gameTextsReady();
  record = BattlePb.fromAlias(wire);
};
window.fight = (skip) => battleStore.run(record, { ...DEFAULT_BATTLE_OPTIONS, skip, navigate: () => {} });

function Screen() {
  const { locale } = useTranslation();
  return locale ? (
    <>
      <BattlePage />
      <VfxOverlayRoot />
    </>
  ) : null;
}

history.replaceState(null, '', '/game/tabs/battle');
createRoot(document.getElementById('root')!).render(
  <ConfigProvider>
    <TranslationProvider>
      <BrowserRouter>
        <Screen />
      </BrowserRouter>
    </TranslationProvider>
  </ConfigProvider>,
);
