/*
 * Chooses between two layouts of the home page: the town with signs and a floating menu, or a
 * plain grid of buttons. The choice follows from `town`, which is undefined in dark mode or when
 * `townBox` finds no size that fits. The state of the floating menu feeds into that calculation,
 * so switching its names on or off can resize the town.
 */
import { observer } from 'mobx-react-lite';
import { useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { remPx } from '@/kit/rem';
import { PageContainer, PageContent, PageTitle, usePageVisible } from '@/page';
import { useWasIdle } from '@/page/use-was-idle';
import { playerStore } from '@/player/player-store';
import { type Box, townBox } from './buildings';
import { FloatingFeatureMenu, fabMenu } from './floating-feature-menu';
import { HomeFeatureGrid } from './home-feature-grid';
import { HomePageLabels } from './home-page-labels';
import { HomeScenery } from './home-scenery';
import { PlayerInfoBar } from './player-info-bar';
import { usePictureBox } from './use-picture-box';
import './home.css';

/**
 * Returns the space between the town and the side where the menu is. In a box of 390 px with a
 * menu of 80 px, the town is 310 px wide, and the result is 80 in both directions of text.
 */
const endMargin = (box: Box, town: Box, rtl: boolean) =>
  rtl ? town.left - box.left : box.left + box.width - town.left - town.width;

export const HomePage = observer(function HomePage() {
  const { darkMode } = useConfig().config.ui;
  const visible = usePageVisible();
  // Delays the floating menu and the preloaded ribbon, but not the signs.
  const browserWasIdle = useWasIdle();
  // The buildings wait for the player's data, because the level decides which of them are unlocked.
  const hasPlayer = playerStore.id !== '';
  const box = usePictureBox();
  const { rtl, t } = useTranslation();
  // Text smaller than the default counts as 1, so it never lowers the minimum width of the town.
  // At 24 px per rem the scale is 1.5, and the town needs 270 * 1.5 = 405 px.
  const town = darkMode
    ? undefined
    : townBox(box, {
        menu: { width: fabMenu.reservedWidth, left: rtl },
        textScale: Math.max(1, remPx() / 16),
      });
  // `townBox` returns the `box` object itself if the town fills it, so comparing the two by
  // identity is enough to leave out `HomeScenery`.
  return (
    <PageContainer>
      <header className="z-10 mx-auto w-full max-w-page pt-[calc(var(--safe-top)+0.5rem)]">
        <PageTitle className="sr-only">{t.ui.main.tabs.home}</PageTitle>
        <PlayerInfoBar />
      </header>
      {!town ? (
        <PageContent data-perf-ready={hasPlayer ? 'home' : undefined}>
          {visible && hasPlayer && <HomeFeatureGrid />}
        </PageContent>
      ) : (
        <>
          <div data-perf-ready={hasPlayer ? 'home' : undefined} className="flex-1" />
          {visible && town !== box && <HomeScenery box={box} town={town} />}
          {visible && hasPlayer && <HomePageLabels box={town} margin={endMargin(box, town, rtl)} />}
          {hasPlayer && browserWasIdle && <FloatingFeatureMenu />}
        </>
      )}
      {/* Preloads the ribbon of the reward dialogs. */}
      {browserWasIdle && <Icon icon="ui-bg-ribbon" className="invisible absolute" />}
    </PageContainer>
  );
});
