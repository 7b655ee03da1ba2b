import { observer } from 'mobx-react-lite';
import { playerStore } from '@/player/player-store';
import { useSettled } from '@/page/use-settled';
import { useConfig } from '@/core/local-config';
import { PageContainer, PageContent, usePageVisible } from '@/page';
import { isTownWhole } from './buildings';
import { FloatingFeatureMenu } from './floating-feature-menu';
import { HomeMenus } from './home-menus';
import { HomePageLabels } from './home-page-labels';
import { PlayerInfoBar } from './player-info-bar';
import { usePictureBox } from './use-picture-box';
import './home.css';

/** The town from which the player reaches everything. */
export const HomePage = observer(function HomePage() {
  const { darkMode } = useConfig().config.ui;
  const visible = usePageVisible();
  const settled = useSettled();
  // What is open to the player shows once it is known.
  const known = playerStore.id !== '';
  const box = usePictureBox();
  const listed = darkMode || !isTownWhole(box);
  return (
    <PageContainer>
      <header className="z-10 mx-auto w-full max-w-page pt-[calc(var(--safe-top)+0.5rem)]">
        <PlayerInfoBar />
      </header>
      {listed ? (
        <PageContent data-perf-ready={known ? 'home' : undefined}>
          {visible && known && <HomeMenus />}
        </PageContent>
      ) : (
        <>
          <div data-perf-ready={known ? 'home' : undefined} className="flex-1" />
          {visible && known && box && <HomePageLabels box={box} />}
          {known && settled && <FloatingFeatureMenu />}
        </>
      )}
    </PageContainer>
  );
});
