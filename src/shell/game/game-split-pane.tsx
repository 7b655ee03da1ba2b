// Loads early, because the town shows the player's level and gold before the other features have loaded.
import '@/player/register';
import { useLocation } from 'react-router-dom';
import { ROUTES, pathMatches } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { useMediaQuery } from '../use-media-query';
import { GameTabsRouter } from './game-tabs-router';
import { PANES } from './panes';
import { SidePane } from './side-pane';

const SOCIAL_ROUTES = [ROUTES.TAB_SOCIAL, ROUTES.TABS_CHAT, ROUTES.TABS_MAIL, ROUTES.TABS_CONTACTS];

/** Shows the current page. Wide screens also show a social pane, and even wider ones the bag. */
export function GameSplitPane() {
  const { pathname } = useLocation();
  const { tabs } = useTranslation().t.ui.main;
  const social = useMediaQuery('(min-width: 992px)');
  const bag = useMediaQuery('(min-width: 1200px)');
  return (
    <div id="game-pane" className={mergeClassNames('game-pane', social && 'split-pane-visible')}>
      {/* The page is first in the DOM for screen readers and keyboards, although the bag appears before it. */}
      <div id="game-content">
        <GameTabsRouter />
      </div>
      {bag && (
        <SidePane
          name={tabs.bag}
          className="game-pane-start"
          route={ROUTES.TAB_BAG}
          load={PANES.bag}
          hidden={pathMatches(pathname, ROUTES.TAB_BAG)}
        />
      )}
      {social && (
        <SidePane
          name={tabs.social}
          className="game-pane-end"
          route={ROUTES.TAB_SOCIAL}
          load={PANES.social}
          hidden={SOCIAL_ROUTES.some((route) => pathMatches(pathname, route))}
        />
      )}
    </div>
  );
}
