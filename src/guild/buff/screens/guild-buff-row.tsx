/*
 * Renders one guild buff with its level and total bonuses, and lets the player raise it by one or
 * five levels. The row reads the level from the buff store and passes it to the upgrade lines,
 * which calculate their prices from it. An upgrade goes through the guild service, and the row
 * shows the new level once the store has it. Only the expanded state is kept in the row itself.
 */
import { ChevronDown, ChevronUp } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { multiplyDeltas } from '@/hero/attributes/attr-delta';
import { AttrDeltaList } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { Icon } from '@/kit/icon';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { AssetList } from '@/rules/assets/asset-list';
import { MultiCostLine, SingleCostLine } from '@/rules/ui/cost-lines';
import { metClass } from '@/rules/ui/met-class';
import { GuildHelper } from '../../guild-helper';
import { GuildService } from '../../guild-service';
import { guildBuffStore } from '../guild-buff-store';
import type { GuildBuffCfg } from '../guild-buff-table';

interface UpgradeLineProps {
  cfg: GuildBuffCfg;
  level: number;
  /**
   * Also part of a translation key: `upgrade1` or `upgrade5`. Another step size needs its own
   * text.
   */
  levels: 1 | 5;
}

const UpgradeLine = observer(function UpgradeLine({ cfg, level, levels }: UpgradeLineProps) {
  const { buff } = useTranslation().t.ui.guild;
  // Prices belong to the level being reached, hence the `+ 1`. From level 3, five levels cost
  // `cost(4)` to `cost(8)`, which for the first buff of a class is 174,750 gold and 350 coins. The
  // caller must make sure that these levels exist, as `cost` doesn't check `maxLevel`.
  const cmds = Array.from({ length: levels }, (_, index) => cfg.cost(level + index + 1)).flat();
  const price = new AssetList(cmds, true);
  return (
    <div className="flex items-center justify-end gap-4">
      <MultiCostLine assets={price.cost} />
      <AsyncButton
        data-fast-taps="each"
        size="sm"
        className="min-w-28"
        disabled={!price.enough}
        onClick={() => GuildService.buffUpgrade(cfg.id, levels)}
      >
        <SingleCostLine assets={price.cost} />
        {buff[`upgrade${levels}`]}
      </AsyncButton>
    </div>
  );
});

/** When expanded, the row shows the prices of the next levels. */
export const GuildBuffRow = observer(function GuildBuffRow({ cfg }: { cfg: GuildBuffCfg }) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const { id, icon, maxLevel, attrs } = cfg;
  // A buff that the store doesn't know counts as level 0, so it can still be shown and raised.
  const level = guildBuffStore.find(id)?.level ?? 0;
  // Limits the upgrades on offer. At level 57 of 60, 3 are left, so only the single upgrade
  // appears; at 60, the expand button goes too.
  const left = maxLevel - level;
  // Reaching the maximum folds the row without changing `open`. If a reset lowers the level while
  // the row stays mounted, it unfolds again.
  const unfolded = open && left > 0;
  const name = GuildHelper.buffName(t, id);
  return (
    <div data-testid={`guild-buff-${id}`} className={`${PANEL_CLASS} flex flex-col gap-3 p-2.5`}>
      <div className="flex items-center gap-3">
        <Icon icon={icon} className="size-12 shrink-0" />
        <div className="flex min-w-0 flex-1 flex-col gap-1">
          <span className="flex items-baseline gap-2 font-semibold">
            <span className="min-w-0 leading-tight">{name}</span>
            <span className={`text-sm ${metClass(level < maxLevel)}`}>{t.tpl.fraction(level, maxLevel)}</span>
          </span>
          <AttrDeltaList layout="inline" size="xs" deltas={multiplyDeltas(attrs, level)} />
        </div>
        {left > 0 && (
          <CircleButton
            size="sm"
            vectorIcon={unfolded ? ChevronUp : ChevronDown}
            aria-label={`${t.ui.word.upgrade} ${name}`}
            aria-expanded={unfolded}
            onClick={() => setOpen(!open)}
          />
        )}
      </div>
      {unfolded && (
        <div className="flex flex-col gap-2.5">
          <UpgradeLine cfg={cfg} level={level} levels={1} />
          {left >= 5 && <UpgradeLine cfg={cfg} level={level} levels={5} />}
        </div>
      )}
    </div>
  );
});
