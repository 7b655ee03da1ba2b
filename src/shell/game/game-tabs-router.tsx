/*
 * Shows the page stack with the bottom tab bar below it. A tap marks the tab switch, remembers the
 * tapped tab and starts the navigation; the highlight then comes from that tab or, failing that,
 * from the path.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useLocation } from 'react-router-dom';
import { guidedTabAttention } from '@/attention/guide-status';
import { tabAttention } from '@/attention/tab-attention';
import { navigateTo } from '@/core/navigation';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { GRID_KEY_HANDLERS } from '@/kit/grid-keys';
import { markTabSwitch } from '@/page/tab-switch';
import { GAME_ROUTES } from '../router/game-routes';
import { PageStack } from '../router/page-stack';
import { BottomTabButton } from './bottom-tab-button';
import { type BottomTabDef, bottomTabDefs, hasTabHref, isTabPath, tabForPath } from './bottom-tabs';

/** Highlights a tapped tab immediately, while React still renders its page. */
function useActiveTab(defs: readonly BottomTabDef[], pathname: string) {
  const [tapped, setTapped] = useState<BottomTabDef>();
  // `window.location` can already hold the new URL while `pathname` from the router is still the
  // old one. After a tap on the bag from home, the bag is highlighted in that gap. Once the URL no
  // longer matches the tapped tab, the path decides again, so `tapped` needs no reset.
  const isOpening = tapped && isTabPath(tapped, window.location.pathname);
  return [isOpening ? tapped.tab : tabForPath(defs, pathname), setTapped] as const;
}

export const GameTabsRouter = observer(function GameTabsRouter() {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  const defs = bottomTabDefs(t);
  const [activeTab, setTapped] = useActiveTab(defs, pathname);
  // Needs an exact match, so a page below a tab's path hides the bar.
  const shown = hasTabHref(defs, pathname);

  const open = (def: BottomTabDef) => {
    // Both conditions matter. While the bag is opening, `pathname` may still be home, and a tap on
    // home must get through to go back.
    if (def.href === pathname && def.tab === activeTab) return;
    markTabSwitch();
    setTapped(def);
    void navigateTo(def.href, { direction: 'none' });
  };
  return (
    <>
      <div id="game-tabs-router" className="relative min-h-0 flex-1">
        <PageStack routes={GAME_ROUTES} />
      </div>
      <nav aria-hidden={!shown} className={mergeClassNames('game-tab-bar', !shown && 'game-tab-bar-hidden')}>
        <div role="tablist" className="contents" {...GRID_KEY_HANDLERS}>
          {defs.map((def) => (
            <BottomTabButton
              key={def.tab}
              {...def}
              active={def.tab === activeTab}
              attention={tabAttention(def.tab)}
              guideAttention={guidedTabAttention(def.tab)}
              onOpen={() => open(def)}
            />
          ))}
        </div>
      </nav>
    </>
  );
});
