/*
 * Shows an item, mount or trinket with its icon, description and attributes. `AssetDetailBody` is
 * the part that other dialogs can embed, and `AssetDetailDialog` puts it in a dialog with the held
 * count, the possible rewards and a way to obtain the item. The openers at the end fix the asset
 * type, so callers need only an id.
 */
import type { AttrDelta } from '@/hero/attributes/attr-delta';
import { AttrDeltaList } from '@/hero/ui/attr-list';
import { renderLocaleValue, useTranslation } from '@/i18n-shared';
import { Dialog, DialogContent, DialogFooter } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { AssetType } from '@/proto-enums';
import type { DetailOptions } from '@/rules/assets/asset-detail';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetList } from '@/rules/assets/asset-list';
import { type AssetCfg, assetTable } from '@/rules/assets/asset-tables';
import type { Cmd } from '@/rules/commands/cmd';
import { ObtainRules } from '@/rules/obtain/obtain-rules';
import { AssetIcon } from '@/rules/ui/asset-icon';
import { GainList } from '@/rules/ui/gain-list';
import { GoObtainButton } from '@/rules/ui/go-obtain-button';
import { DeltaCount, DialogItemHeader, IconTitleBlock } from '@/rules/ui/item-detail';
import { HeldCount } from '@/rules/ui/resource-bar';

/**
 * The fields that only some asset types have. Configs are cast to this type, so each field must
 * stay optional and be tested before use.
 */
interface DetailCfg extends AssetCfg {
  gain?: readonly Cmd[];
  route?: string;
  attrs?: readonly AttrDelta[];
}

interface AssetProps {
  type: AssetType.item | AssetType.mount | AssetType.trinket;
  cfgId: number;
}

interface AssetDetailBodyProps extends AssetProps {
  count?: number;
  deltaCount?: number;
  hideCount?: boolean;
  hideName?: boolean;
}

/**
 * The count appears on the icon only if it is given and `hideCount` isn't set. `deltaCount` is
 * compared with undefined, so a change of 0 is still shown.
 */
export function AssetDetailBody({
  type,
  cfgId,
  count,
  deltaCount,
  hideCount,
  hideName,
}: AssetDetailBodyProps) {
  const { t } = useTranslation();
  const view = AssetHelper.getAssetView(t, { type, cfgId, count });
  const { attrs } = view.cfg as DetailCfg;
  // Not every table has `getDesc`, and without a description the line is left out.
  const desc = assetTable(type).getDesc?.(t, cfgId);
  return (
    <IconTitleBlock
      icon={<AssetIcon view={view} countOnIcon={!hideCount && count !== undefined} />}
      title={view.name}
      titleClassName={QualityStyle.text(view.quality)}
      hideName={hideName}
      meta={deltaCount !== undefined && <DeltaCount count={deltaCount} />}
    >
      {desc && <div className="text-sm">{renderLocaleValue(desc)}</div>}
      {attrs && <AttrDeltaList deltas={attrs} columns="responsive" />}
    </IconTitleBlock>
  );
}

/** Longer lists of possible rewards are collapsed at first. */
export const MAX_OPEN_GAINS = 15;

interface AssetDetailDialogProps extends AssetProps, Partial<DetailOptions> {
  dismiss: Dismiss;
}

/**
 * The body gets `hideName` because the header already has the name, and `hideCount` because
 * `HeldCount` shows the amount. The button for obtaining more is limited to items, so mounts and
 * trinkets have no footer.
 */
function AssetDetailDialog({ type, cfgId, deltaCount, dismiss }: AssetDetailDialogProps) {
  const { t } = useTranslation();
  const asset = { type, cfgId };
  const { name, quality, cfg } = AssetHelper.getAssetView(t, asset);
  const { gain, route } = cfg as DetailCfg;
  const item = { id: cfgId, route };
  return (
    <Dialog>
      <DialogContent overlayEnd={<HeldCount asset={asset} />}>
        <DialogItemHeader name={name} quality={quality} />
        <AssetDetailBody {...asset} deltaCount={deltaCount} hideCount hideName />
        {gain && <GainList assets={new AssetList(gain)} collapseSize={MAX_OPEN_GAINS} tall />}
        {type === AssetType.item && ObtainRules.canObtain(item) && (
          <DialogFooter>
            <GoObtainButton cfg={item} dismiss={dismiss} />
          </DialogFooter>
        )}
      </DialogContent>
    </Dialog>
  );
}

/**
 * `dismiss` comes after the spread options, so they can't replace it.
 */
const createOpener =
  (type: AssetProps['type']) =>
  (cfgId: number, options: Partial<DetailOptions> = {}) =>
    openDialog(({ dismiss }) => (
      <AssetDetailDialog type={type} cfgId={cfgId} {...options} dismiss={dismiss} />
    ));
export const openItemDetail = createOpener(AssetType.item);
export const openMountDetail = createOpener(AssetType.mount);
/**
 * Needs just an id and offers no actions, unlike `openTrinketActionsDialog`, which works on a
 * stack or a worn trinket.
 */
export const openTrinketDetail = createOpener(AssetType.trinket);
