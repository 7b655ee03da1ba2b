/*
 * Lets the player choose trinkets to consume and then upgrade the worn one by a star or a tier.
 * The page finds the wearer from the query parameters, looks up the configuration of the worn
 * trinket and shows either the upgrade view or a view for a finished trinket. The upgrade view
 * creates one `TrinketMaterialSelection` and hands it to the header, the grid cells and the count
 * dialog. They all read from and write to this object, so a choice made in one appears in the
 * others without callbacks between them.
 */
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo, useState } from 'react';
import { resolve } from '@/core/container';
import { ROUTES } from '@/core/routes';
import { heroStore } from '@/hero/hero-store';
import { useTranslation } from '@/i18n-shared';
import {
  TRINKET_BASE_ID,
  type TrinketCfg,
  TrinketConfigService,
} from '@/inventory/trinket/tables/trinket-config';
import { TrinketHelper, type TrinketRecord } from '@/inventory/trinket/trinket-helper';
import { TrinketService, type TrinketWearer } from '@/inventory/trinket/trinket-service';
import { TrinketCell } from '@/inventory/trinket/ui/trinket-cell';
import { AssetDetailBody } from '@/inventory/ui/asset-detail-dialog';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { ProgressBar } from '@/kit/progress-bar';
import { SliderWithInput } from '@/kit/slider-with-input';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { PageContainer, PageContent, PageFooter, PageHeader, renderEmptyPage, usePageLocation } from '@/page';
import { characterStore } from '@/player/character/character-store';
import { AssetType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { cmdAddTrinket, cmdDelTrinket } from '@/rules/commands';
import { CostGainView } from '@/rules/ui/cost-gain-view';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import { TrinketMaterialSelection } from './trinket-materials';

interface CountDialogProps {
  selection: TrinketMaterialSelection;
  trinket: TrinketRecord;
  dismiss: Dismiss;
}

/**
 * Asks how many trinkets of one stack to consume. The selection stays untouched until the player
 * confirms; closing the dialog otherwise discards the count.
 */
const TrinketMaterialCountDialog = observer(function TrinketMaterialCountDialog({
  selection,
  trinket,
  dismiss,
}: CountDialogProps) {
  const { t } = useTranslation();
  const { cfg } = trinket;
  // Calculated once when the dialog opens, so the range of the slider stays fixed while the player
  // drags it.
  const [max] = useState(() => selection.maxUsefulCount(trinket));
  // Starts at the maximum, like the slider, so confirming at once selects as many as are useful.
  const [count, setCount] = useState(max);
  return (
    <Dialog>
      <DialogContent>
        <DialogItemHeader name={TrinketHelper.getName(t, cfg.id)} quality={cfg.quality} />
        <AssetDetailBody type={AssetType.trinket} cfgId={cfg.id} count={trinket.count} hideName />
        <SliderWithInput min={0} max={max} defaultValue={max} onValueChange={setCount} />
        <DialogFooter>
          <Button
            variant="bounce"
            onClick={() => {
              // Replaces the earlier count of this stack instead of adding to it. That is why the
              // maximum includes trinkets that are already selected.
              selection.select(trinket, count);
              dismiss();
            }}
          >
            {t.ui.word.confirm}
          </Button>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
});

const openTrinketMaterialCountDialog = (selection: TrinketMaterialSelection, trinket: TrinketRecord) =>
  openDialog(({ dismiss }) => (
    <TrinketMaterialCountDialog selection={selection} trinket={trinket} dismiss={dismiss} />
  ));

interface SelectionProps {
  selection: TrinketMaterialSelection;
}

const UpgradeHeader = observer(function UpgradeHeader({ selection }: SelectionProps) {
  const { t } = useTranslation();
  // Reading the getters during the render lets the observer track them, so each change of the
  // selection updates the preview and the bar.
  const { worn, need, selectedValue, surplus, selected, byStar } = selection;
  const { starTitle, tierTitle } = t.ui.trinket.upgrade;
  // Shows the upgrade as a swap of the worn trinket for its successor. The surplus appears as base
  // trinkets, one for each point: a surplus of 3 adds 3 of them.
  const preview = new AssetList([
    cmdDelTrinket(worn.id, 1),
    cmdAddTrinket(worn.nextId, 1),
    ...(surplus > 0 ? [cmdAddTrinket(TRINKET_BASE_ID, surplus)] : []),
  ]);
  return (
    <PageHeader
      title={byStar ? starTitle : tierTitle}
      headerClassName="trinket-page-header"
      bottom={
        <div className="flex flex-col gap-3">
          <CostGainView assets={preview} />
          <ProgressBar variant="compact" value={Math.min(selectedValue, need)} maxValue={need} />
          {selected.length > 0 && (
            <div className="-mx-1 flex gap-2 overflow-x-auto px-1 pb-1">
              {selected.map(({ trinket, count }) => (
                <div key={trinket.cfgId} className="w-14 shrink-0">
                  <TrinketCell
                    data={{ cfg: trinket.cfg, count }}
                    onClick={() => selection.select(trinket, 0)}
                  />
                </div>
              ))}
            </div>
          )}
        </div>
      }
    />
  );
});

/**
 * Reads its own count as an observer. The grid's render function stays the same when the selection
 * changes, so the cell has to notice the change itself.
 */
const MaterialEntry = observer(({ selection, trinket }: SelectionProps & { trinket: TrinketRecord }) => (
  <TrinketCell
    data={trinket}
    selected={selection.countOf(trinket) > 0}
    onClick={() => openTrinketMaterialCountDialog(selection, trinket)}
  />
));
/**
 * The selection also counts by `cfgId`, so a cell and its count share the same key.
 */
const keyOf = ({ cfgId }: TrinketRecord) => cfgId;

interface WornProps {
  cfg: TrinketCfg;
  wearer: TrinketWearer;
}

const UpgradeView = observer(function UpgradeView({ cfg, wearer }: WornProps) {
  const { t } = useTranslation();
  // Tied to the configuration: once the worn trinket has a new star or tier, a fresh and empty
  // selection with the new cost replaces the old one.
  const selection = useMemo(() => new TrinketMaterialSelection(cfg), [cfg]);
  // Keeps its identity as long as the selection does, so selecting material doesn't give the grid
  // a new render function.
  const renderItem = useCallback(
    (trinket: TrinketRecord) => <MaterialEntry selection={selection} trinket={trinket} />,
    [selection],
  );
  const { byStar, enough, selected } = selection;
  // The method is taken off the service and called on its own, so `starUp` and `tierUp` must not
  // depend on `this`.
  const upgrade = byStar ? TrinketService.starUp : TrinketService.tierUp;
  return (
    <>
      <UpgradeHeader selection={selection} />
      <PageContent data-testid="trinket-materials">
        <VirtualGrid
          {...VIRTUAL_GRID_DEFAULTS}
          items={selection.candidates}
          renderItem={renderItem}
          getItemKey={keyOf}
        />
      </PageContent>
      <PageFooter defaultHref={backTarget(wearer)}>
        <div className="flex flex-wrap justify-center gap-2 px-3 *:px-2.5">
          <Button variant="outline" onClick={() => selection.deselectAll()}>
            {t.ui.word.reset}
          </Button>
          <Button variant="outline" onClick={() => selection.autoSelect()}>
            {t.ui.word.autoSelect}
          </Button>
          <AsyncButton disabled={!enough} onClick={() => upgrade(cfg, selected, wearer)}>
            {byStar ? t.ui.trinket.upgrade.star : t.ui.word.upgrade}
          </AsyncButton>
        </div>
      </PageFooter>
    </>
  );
});

/**
 * For a trinket without a successor. The value of 1 out of 1 draws a full bar, and there is no
 * selection because there is nothing to pay for.
 */
const TrinketMaxTierView = ({ cfg, wearer }: WornProps) => {
  const { t } = useTranslation();
  return (
    <>
      <PageHeader hideTitle title={t.ui.trinket.maxTier} />
      <PageContent columnClassName="flex flex-col items-center gap-4">
        <div className="w-20">
          <TrinketCell data={{ cfg }} />
        </div>
        <ProgressBar
          variant="compact"
          value={1}
          maxValue={1}
          label={() => t.ui.trinket.maxTier}
          className="max-w-64"
        />
      </PageContent>
      <PageFooter defaultHref={backTarget(wearer)} />
    </>
  );
};

/**
 * The character's trinket leads back to the bag, a hero's to the hero tab. Without a wearer, the
 * hero tab is the fallback. The views above can use this constant because they call it while
 * rendering, after the module has loaded.
 */
const backTarget = (wearer: TrinketWearer | null) =>
  wearer && 'character' in wearer ? `${ROUTES.TAB_BAG}?tab=trinket` : ROUTES.TAB_HERO;

/** Upgrades the trinket of a hero or of the character by consuming other trinkets. */
export const TrinketUpgradePage = observer(function TrinketUpgradePage() {
  const { t } = useTranslation();
  const { queries } = usePageLocation(ROUTES.TABS_TRINKET_UPGRADE);
  const hero = heroStore.findById(queries.getString('id'));
  const ownWearer: TrinketWearer | null = hero && { hero };
  // The `character` parameter wins over `id`, even if `id` names an existing hero.
  const wearer = queries.getBoolean('character') ? ({ character: true } as const) : ownWearer;
  const worn = wearer && ('hero' in wearer ? wearer.hero : characterStore).trinket;
  // Stays without a result if nothing is worn, for example after the trinket was taken off while
  // the page is open. The page then shows the empty state instead of a view.
  const cfg = resolve(TrinketConfigService).tryCfg(worn);
  if (!wearer || !cfg) return renderEmptyPage(t, backTarget(wearer));
  // `nextId` is the id of the next star or tier. `UpgradeView` relies on it for the preview, so it
  // must not be shown without one.
  const View = cfg.nextId ? UpgradeView : TrinketMaxTierView;
  return (
    <PageContainer>
      <View cfg={cfg} wearer={wearer} />
    </PageContainer>
  );
});
