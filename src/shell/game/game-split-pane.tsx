// The town asks for the player's level and gold before the other features have loaded.
import '@/player/register';
import { useLocation } from 'react-router-dom';
import { mergeClassNames } from '@/kit/class-names';
import { ROUTES, pathMatches } from '@/core/routes';
import { useMediaQuery } from '../use-media-query';
import { GameTabsRouter } from './game-tabs-router';
import { PANES } from './panes';
import { SidePane } from './side-pane';

const SOCIAL_ROUTES = [ROUTES.TAB_SOCIAL, ROUTES.TABS_CHAT, ROUTES.TABS_MAIL, ROUTES.TABS_CONTACTS];

/** The game: the page in the middle, on wide screens the social pane at its end, on wider ones also the bag. */
export function GameSplitPane() {
  const { pathname } = useLocation();
  const social = useMediaQuery('(min-width: 992px)');
  const bag = useMediaQuery('(min-width: 1200px)');
  return (
    <div id="game-pane" className={mergeClassNames('game-pane', social && 'split-pane-visible')}>
      {bag && (
        <SidePane
          className="game-pane-start"
          route={ROUTES.TAB_BAG}
          load={PANES.bag}
          hidden={pathMatches(pathname, ROUTES.TAB_BAG)}
        />
      )}
      <div id="game-content">
        <GameTabsRouter />
      </div>
      {social && (
        <SidePane
          className="game-pane-end"
          route={ROUTES.TAB_SOCIAL}
          load={PANES.social}
          hidden={SOCIAL_ROUTES.some((route) => pathMatches(pathname, route))}
        />
      )}
    </div>
  );
}
