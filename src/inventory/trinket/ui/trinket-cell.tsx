/*
 * Shows one trinket as a named tile, whether it comes from the bag, is worn or is only a config.
 * The shape of the data decides which dialog a click opens.
 */
import { observer } from 'mobx-react-lite';
import type { Hero } from '@/hero/hero';
import { useTranslation } from '@/i18n-shared';
import { NamedCell } from '@/kit/named-cell';
import { LockedOverlay } from '@/kit/tiles';
import { TrinketAssetIcon } from '@/rules/ui/asset-icon';
import type { TrinketCfg } from '../tables/trinket-config';
import { TrinketHelper, type TrinketRecord } from '../trinket-helper';
import { openTrinketActionsDialog, openTrinketCfgDialog } from './trinket-detail';

interface TrinketOutsideBag {
  cfg: TrinketCfg;
  count?: number;
  /** The hero who wears the trinket. */
  hero?: Hero;
  /** Whether the player's character wears the trinket. */
  character?: boolean;
}

/**
 * The two shapes are told apart by `'id' in data`, so `TrinketOutsideBag` must not get an `id`
 * field.
 */
export type TrinketData = TrinketRecord | TrinketOutsideBag;

interface TrinketCellProps {
  data: TrinketData;
  hideCount?: boolean;
  selected?: boolean;
  unowned?: boolean;
  onClick?: () => void;
}

/**
 * By default, a trinket outside the bag opens read-only and passes on just its config, even if
 * `hero` or `character` is set. To offer the actions for a worn trinket, pass an `onClick`.
 */
export const TrinketCell = observer(function TrinketCell({
  data,
  hideCount = false,
  selected,
  unowned,
  onClick = () => ('id' in data ? openTrinketActionsDialog(data) : openTrinketCfgDialog(data.cfg)),
}: TrinketCellProps) {
  const { t } = useTranslation();
  const { cfg, count } = data;
  return (
    <NamedCell
      data-testid="trinket-cell"
      name={TrinketHelper.getName(t, cfg.id)}
      quality={cfg.quality}
      onClick={onClick}
    >
      <div className="relative">
        <TrinketAssetIcon cfg={cfg} count={hideCount ? undefined : count} selected={selected} />
        <LockedOverlay locked={unowned} />
      </div>
    </NamedCell>
  );
});
