/*
 * Shows one campaign area as a picture card with its name and a progress bar, and works out
 * whether the area is locked, current or passed. That state comes from the position of the area
 * compared with the position the player has reached, and it selects the styles of the banner. A
 * tap opens the drawer of the area, which in turn uses the banner and the state from here. The two
 * modules import each other, so neither may use the other's exports while it is loading, only
 * during rendering or on a click.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { centerInList } from '@/kit/center-in-list';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { ProgressBar } from '@/kit/progress-bar';
import { CampaignRules } from '../campaign-rules';
import { campaignStore } from '../campaign-store';
import { areaName } from '../stage-label';
import { type CampaignArea, CampaignAreaIndex } from '../tables/campaign-areas';
import { openCampaignAreaDrawer } from './area-drawer';

type AreaState = 'locked' | 'current' | 'passed';

/** Reads the store, so observers update when the player clears a stage. */
export function areaState(area: CampaignArea): AreaState {
  // The area must be the very object from the index, because indexOf compares by identity. A copy
  // would get -1 and so count as passed.
  const { areas, progressIndex } = resolve(CampaignAreaIndex);
  // With 10 stages cleared, the reached index is 1: area 0 is passed, area 1 is current and the
  // rest are locked. When all stages are cleared, no area has the reached index, so all are
  // passed.
  const reached = progressIndex(campaignStore.clearedId);
  const index = areas.indexOf(area);
  if (index > reached) return 'locked';
  return index === reached ? 'current' : 'passed';
}

/**
 * Has one entry per AreaState, as the banner and the card look up their classes by the state
 * without a fallback.
 */
const LOOKS = {
  locked: {
    frame: 'border-white/15',
    image: 'brightness-40 grayscale-60',
    mark: 'bg-stone-500',
    name: 'text-stone-400',
  },
  current: {
    frame: 'border-primary shadow-[0_0_12px_var(--primary)]',
    image: 'brightness-115',
    mark: 'bg-amber-400 shadow-[0_0_8px_#fbbf24]',
    name: 'text-white',
  },
  passed: { frame: 'border-white/30', image: 'brightness-75', mark: 'bg-amber-500', name: 'text-white' },
};

/**
 * Consists of spans because the card puts it inside a button, where block elements such as div
 * aren't valid. The picture is chosen by the id of the area: area 3 uses the icon map-1003. The
 * children lie above the darkening gradient, which keeps their text readable.
 */
export const CampaignAreaBanner = ({
  area,
  state,
  className,
  children,
}: {
  area: CampaignArea;
  state: AreaState;
  className?: string;
  children: React.ReactNode;
}) => (
  <span
    className={mergeClassNames(
      'relative block aspect-405/120 w-full overflow-hidden rounded-md border-2',
      LOOKS[state].frame,
      className,
    )}
  >
    <Icon icon={`map-${1000 + area.areaId}`} className={`absolute inset-0 ${LOOKS[state].image}`} />
    <span className="absolute inset-0 bg-linear-to-t from-black/80 to-transparent to-70%" />
    {children}
  </span>
);

/**
 * Only the current card gets the centring ref, so at most one card in a list asks to be centred.
 * If all areas are passed, none does.
 */
export const CampaignAreaCard = observer(function CampaignAreaCard({ area }: { area: CampaignArea }) {
  const { t } = useTranslation();
  const state = areaState(area);
  return (
    <button
      ref={state === 'current' ? centerInList : undefined}
      type="button"
      data-testid={`campaign-area-card-${area.areaId}`}
      data-state={state}
      className="w-full shrink-0 text-start transition active:scale-98"
      onClick={() => openCampaignAreaDrawer(area)}
    >
      <CampaignAreaBanner area={area} state={state}>
        <span className="absolute inset-x-3 bottom-2 flex items-center gap-2">
          <span className={mergeClassNames('h-5 w-1 rounded-full', LOOKS[state].mark)} />
          <span
            className={mergeClassNames(
              'min-w-0 flex-1 font-display leading-tight text-outline',
              LOOKS[state].name,
            )}
          >
            {areaName(t, area.areaId)}
          </span>
          <ProgressBar
            variant="compact"
            size="sm"
            value={CampaignRules.getClearedCount(area, campaignStore.clearedId)}
            maxValue={area.cfgs.length}
            className="w-24 shrink-0"
          />
        </span>
      </CampaignAreaBanner>
    </button>
  );
});
