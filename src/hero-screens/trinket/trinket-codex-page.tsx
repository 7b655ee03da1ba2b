/*
 * Shows one cell for each kind of trinket in a scrolling grid, whether or not the player owns it.
 * The list comes from the configuration alone and is built once when the page mounts; the quality
 * filter in the footer then narrows it on each render. Ownership is looked up in the trinket store
 * by the cells themselves, so a change of the bag redraws cells and leaves the list as it is.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import {
  type TrinketCfg,
  TrinketConfigService,
  trinketBaseId,
} from '@/inventory/trinket/tables/trinket-config';
import { TrinketHelper } from '@/inventory/trinket/trinket-helper';
import { trinketStore } from '@/inventory/trinket/trinket-store';
import { TrinketCell } from '@/inventory/trinket/ui/trinket-cell';
import { openTrinketCfgDialog } from '@/inventory/trinket/ui/trinket-detail';
import { EmptyState } from '@/kit/empty-state';
import { QualityFilter } from '@/kit/quality-filter';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import type { Quality } from '@/proto-enums';

/**
 * Below this number of stars, a missing `nextId` marks the last star of a kind. From here on
 * `nextId` can lead to a tier, so tier 0 is the mark instead.
 */
const TOP_STAR = 6;

/**
 * One trinket of each kind, with its highest number of stars. Some trinkets with six stars also have tiers: the codex
 * shows them at tier 0.
 */
const codexTrinkets = () =>
  resolve(TrinketConfigService)
    .cfgs.filter(({ star, tier, nextId }) => (star < TOP_STAR ? !nextId : tier === 0))
    .sort(TrinketHelper.sortCfg);

/** Dark if the bag contains no trinket of this kind. */
const CodexTrinket = observer(({ cfg }: { cfg: TrinketCfg }) => (
  <TrinketCell
    data={{ cfg }}
    unowned={!trinketStore.records.some(({ cfgId }) => trinketBaseId(cfgId) === trinketBaseId(cfg.id))}
    onClick={() => openTrinketCfgDialog(cfg)}
  />
));
/**
 * Defined outside the component so that the grid receives the same function on every render.
 */
const renderTrinket = (cfg: TrinketCfg) => <CodexTrinket cfg={cfg} />;
const idOf = ({ id }: TrinketCfg) => id;

export function TrinketCodexPage() {
  const { t } = useTranslation();
  const { title, empty } = t.ui.trinket.codex;
  // Passes the function itself, so React calls it on mount and not on each render.
  const [all] = useState(codexTrinkets);
  // Undefined means no filter. An empty array would match nothing and lead to the empty state.
  const [qualities, setQualities] = useState<readonly Quality[]>();
  const shown = qualities ? all.filter(({ quality }) => qualities.includes(quality)) : all;
  return (
    <PageContainer>
      <PageHeader title={title} headerClassName="trinket-codex-page-header" />
      <PageContent>
        {shown.length ? (
          <VirtualGrid
            {...VIRTUAL_GRID_DEFAULTS}
            items={shown}
            renderItem={renderTrinket}
            getItemKey={idOf}
          />
        ) : (
          <EmptyState fill message={empty} />
        )}
      </PageContent>
      <PageFooter defaultHref={`${ROUTES.TAB_BAG}?tab=trinket`}>
        <div className="px-3">
          <QualityFilter size="sm" selected={qualities} onSelect={setQualities} />
        </div>
      </PageFooter>
    </PageContainer>
  );
}
