/*
 * Provides the building blocks that show identified gear: an icon made from a config, a tappable
 * cell for grids and pickers, and a summary with the attributes. The cell and the summary both
 * build on the icon and take a concrete piece, while the icon alone also works for gear that
 * exists just as a config. This module and the detail dialog import each other, which works
 * because neither uses the other's exports while loading.
 */
import { observer } from 'mobx-react-lite';
import { AttrDeltaList, CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { classIf } from '@/kit/class-names';
import { NamedCell } from '@/kit/named-cell';
import { QualityStyle } from '@/kit/quality-style';
import type { SelectionStore } from '@/kit/selection-store';
import type { Quality } from '@/proto-enums';
import { identifiedGearAssetView } from '@/rules/assets/asset-views';
import { AssetIcon, type AssetIconProps } from '@/rules/ui/asset-icon';
import { IconTitleBlock } from '@/rules/ui/item-detail';
import { GearHelper } from '../../gear/gear-helper';
import type { GearCfg } from '../../gear/tables/gear-config';
import type { IdentifiedGear } from '../identified-gear';
import { IdentifiedGearRules } from '../identified-gear-rules';
import { isWorn } from '../protected-gear';
import { openIdentifiedGearDetail } from './identified-gear-detail';

/**
 * `view` is left out because the icon builds it from the config, count and quality. The remaining
 * icon props are passed through.
 */
interface IdentifiedGearIconProps extends Omit<AssetIconProps, 'view' | 'countOnIcon'> {
  cfg: GearCfg;
  count?: number;
  /** Default: `cfg.quality`. */
  quality?: Quality;
}

export const IdentifiedGearIcon = ({ cfg, count, quality, ...props }: IdentifiedGearIconProps) => (
  <AssetIcon view={identifiedGearAssetView(cfg, { count, quality })} {...props} />
);

interface IdentifiedGearCellProps {
  gear: IdentifiedGear;
  /** With a selection, a tap selects the gear instead of showing its details. */
  selection?: SelectionStore<IdentifiedGear>;
  /**
   * Replaces both default reactions to a tap, even if there is a selection. The gear picker uses
   * it to return the tapped piece.
   */
  onClick?: (gear: IdentifiedGear) => void;
}

/**
 * The default for `onClick` is worked out from `selection`, so the list can pass a selection or
 * nothing and needs no handler of its own.
 */
export const IdentifiedGearCell = observer(function IdentifiedGearCell({
  gear,
  selection,
  onClick = (tapped) => (selection ? selection.toggle(tapped) : openIdentifiedGearDetail(tapped)),
}: IdentifiedGearCellProps) {
  const { t } = useTranslation();
  // The quality comes from the piece and not from `cfg.quality`, because it depends on the rolled
  // values.
  const { cfg, quality } = gear;
  // Undefined without a selection, so React leaves out `aria-pressed` and the cell isn't announced
  // as a toggle. Gear that fails the selection's check is dimmed, which in the sale means worn or
  // locked gear.
  const selected = selection?.isSelected(gear);
  return (
    <NamedCell
      data-testid="identified-gear-cell"
      name={GearHelper.getName(t, cfg.id)}
      quality={quality}
      aria-pressed={selected}
      className={classIf(!!selection?.checkDisabled?.(gear), 'opacity-50')}
      onClick={() => onClick(gear)}
    >
      <IdentifiedGearIcon
        cfg={cfg}
        quality={quality}
        label={IdentifiedGearRules.formatIconLevelLabel(gear.level)}
        equipped={isWorn(gear)}
        locked={gear.locked}
        selected={selected}
      />
    </NamedCell>
  );
});

interface IdentifiedGearSummaryProps {
  gear: IdentifiedGear;
  /**
   * For dialogs whose header already shows the name.
   */
  hideName?: boolean;
}

/** The color of an attribute shows how good its value is. */
export const IdentifiedGearSummary = observer(function IdentifiedGearSummary({
  gear,
  hideName,
}: IdentifiedGearSummaryProps) {
  const { t } = useTranslation();
  const { cfg, quality } = gear;
  // The same array goes to the list and to the quality lookup, so the colors are worked out for
  // exactly the attributes that are displayed.
  const attrs = IdentifiedGearRules.getDisplayAttrs(gear);
  return (
    <IconTitleBlock
      icon={<IdentifiedGearIcon cfg={cfg} quality={quality} locked={gear.locked} />}
      title={GearHelper.getName(t, cfg.id)}
      titleClassName={QualityStyle.text(quality)}
      hideName={hideName}
      meta={
        <div className="flex items-center gap-3 text-sm">
          <span className="text-muted-foreground">
            {IdentifiedGearRules.formatIconLevelLabel(gear.level)}
          </span>
          <CombatPowerBadge value={gear.combatPower} />
        </div>
      }
    >
      <AttrDeltaList
        columns={1}
        deltas={attrs}
        qualities={IdentifiedGearRules.getDisplayAttrQualities(gear, attrs)}
      />
    </IconTitleBlock>
  );
});
