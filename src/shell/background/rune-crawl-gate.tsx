import { useLocation } from 'react-router-dom';
import { useConfig } from '@/core/local-config';
import { ROUTES, isGamePath } from '@/core/routes';
import { LoadWhenIdle } from '../load-when-idle';
import { LazyComponent } from '../router/lazy-component';

const background = new LazyComponent(
  async () => (await import('./rune-crawl-background')).RuneCrawlBackground,
);

/** Animates the runes of the stone background, but not during battles if battle animations are off. */
export function RuneCrawlGate() {
  const { pathname } = useLocation();
  const { animation, ui } = useConfig().config;
  const isBattleWithoutAnimations = pathname === ROUTES.GAME_BATTLE && !animation.battleScene;
  if (!animation.ui || !ui.darkMode || !isGamePath(pathname) || isBattleWithoutAnimations) return null;
  return <LoadWhenIdle source={background} />;
}
