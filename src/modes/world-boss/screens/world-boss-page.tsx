/*
 * Shows the current world boss with its health, the damage ranking and a footer for challenging
 * it. The page observes the boss in the store and hands it down as a prop, so a fight or a refresh
 * reaches the parts below as a new object. Without a boss, an empty state appears and the footer
 * keeps only the history button, so that old rewards can still be claimed. The portrait opens the
 * detail dialog, and scrolling to the end of the ranking loads its next page.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { EmptyState } from '@/kit/empty-state';
import { FractionBar } from '@/kit/fraction-bar';
import { ScrollArea } from '@/kit/scroll-area';
import { PageContainer, PageFooter, PageHeader, PageMain } from '@/page';
import { AssetType, ErrorCode, FeatureType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { renderFeatureLockedPage } from '@/rules/ui/feature-locked-page';
import { ResourceBar } from '@/rules/ui/resource-bar';
import type { WorldBoss } from '../world-boss';
import { worldBossStore } from '../world-boss-store';
import { WorldBossDamages } from './world-boss-damages';
import { openWorldBossDetailDialog } from './world-boss-detail-dialog';
import { WorldBossPortrait } from './world-boss-portrait';
import { WorldBossHistoryButton, WorldBossStats } from './world-boss-stats';

/**
 * One constant array, so that its identity stays the same between renders.
 */
const STORES = [worldBossStore];

/**
 * This is an observer of its own, so a new notice renders only this paragraph again and not the
 * whole page. The store sets the notice after the player's running fight has been seen, and it
 * stays until the next one replaces it or the store is disposed.
 */
const KillNotice = observer(function KillNotice() {
  const { killNotice } = worldBossStore;
  return (
    killNotice && (
      <p
        data-testid="world-boss-kill-notice"
        className="rounded-md border border-primary/60 bg-black/60 px-3 py-1 text-center text-sm text-foreground"
      >
        {killNotice}
      </p>
    )
  );
});

/**
 * This is not an observer, and it takes the health out of the boss in its parameters. It therefore
 * relies on the page to pass a new boss object after each change. Changing the health inside the
 * existing object would not move the bar.
 */
function CurrentBoss({ boss: { cfgId, currentHp, totalHp } }: { boss: WorldBoss }) {
  const { t } = useTranslation();
  // The name is both the visible caption and the accessible label of the health bar. If there are
  // no texts for this config id, it is undefined and both stay empty.
  const name = t.cfg.worldBoss[cfgId]?.name;
  const { detailHint } = t.ui.worldBoss;
  return (
    <section data-testid="world-boss-active" className="flex flex-col items-center gap-2">
      <button
        type="button"
        data-testid="world-boss-portrait"
        className="flex flex-col items-center gap-1 low:flex-row low:gap-3"
        onClick={() => openWorldBossDetailDialog(cfgId)}
      >
        <WorldBossPortrait cfgId={cfgId} className="w-[min(11rem,24dvh)]" />
        <span className="relative -mt-4 low:mt-0 flex flex-col items-center rounded-lg border px-3 py-1 panel-surface shadow-chrome">
          <span className="font-display text-base font-semibold text-parchment">{name}</span>
          <span data-testid="world-boss-detail-hint" className="text-xs">
            {detailHint}
          </span>
        </span>
      </button>
      <FractionBar
        data-testid="world-boss-hp"
        aria-label={name}
        value={currentHp}
        max={totalHp}
        format={formatCompact}
        className="w-full"
        indicatorClass="bg-green-700!"
      />
    </section>
  );
}

/**
 * Only the id is needed, because the rows live in the store's ranking for that boss. The ranking
 * is fetched by id on each call, since the store clears its rankings when another boss takes over.
 * Unlike the history dialog, this passes no sort function.
 */
function Ranking({ bossId }: { bossId: string }) {
  const { damages } = useTranslation().t.ui.worldBoss;
  return (
    <>
      <h2 className="self-center rounded-full bg-night/75 px-3 py-0.5 text-xs">{damages}</h2>
      <ScrollArea
        aria-label={damages}
        className="mx-0 max-h-none min-h-[8rem] flex-1 px-0"
        onReachEnd={() => worldBossStore.rankingOf(bossId).loadMore()}
      >
        <WorldBossDamages enlargeFirst bossId={bossId} />
      </ScrollArea>
    </>
  );
}

/** All players fight this boss together. */
export const WorldBossPage = observer(function WorldBossPage() {
  // This hook must stay above the early return for a locked feature, so that the order of hooks
  // does not change when the feature is unlocked.
  const { t } = useTranslation();
  if (!FeatureGate.isEnabled(FeatureType.worldBoss)) return renderFeatureLockedPage(t, FeatureType.worldBoss);
  // This can briefly be a boss that has already ended: a fight stores its result at the start of
  // the playback, and only the refresh afterwards reloads the list, which picks an active boss or
  // null.
  const { boss } = worldBossStore;
  return (
    <PageContainer lowScreenSidebar="both" stores={STORES}>
      <PageHeader
        title={FeatureGate.getName(t, FeatureType.worldBoss)}
        end={<ResourceBar assets={[AssetType.diamond]} helpTips={t.ui.worldBoss.helpTips} />}
        hasResourceBarEnd
      />
      <PageMain
        data-testid="world-boss-page"
        // Other pages leave the space below the header free to show the background. Here, the boss fills it.
        className="relative mt-[min(0px,calc(3.25rem-var(--app-one-handed-top-inset,0px)))] min-h-0 flex-1 overflow-y-auto overscroll-y-contain"
        columnClassName="mx-auto flex h-full w-full max-w-page flex-col gap-2 px-3 py-2"
      >
        <KillNotice />
        {boss && (
          <>
            <CurrentBoss boss={boss} />
            <Ranking bossId={boss.id} />
          </>
        )}
        {!boss && <EmptyState fill message={t.enum.error[ErrorCode.WORLD_BOSS_NOT_ACTIVE]} />}
      </PageMain>
      <PageFooter defaultHref={ROUTES.TAB_HOME}>
        {boss ? (
          <WorldBossStats boss={boss} />
        ) : (
          <div className="flex justify-center">
            <WorldBossHistoryButton />
          </div>
        )}
      </PageFooter>
    </PageContainer>
  );
});
