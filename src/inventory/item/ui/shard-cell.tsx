/*
 * Draws a stack of shards as an icon with a progress bar, and opens the same dialog as a bag cell
 * on a click. The bar compares the owned count with the number from `shardsNeeded`.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { NamedCell } from '@/kit/named-cell';
import { ProgressBar } from '@/kit/progress-bar';
import { ItemAssetIcon } from '@/rules/ui/asset-icon';
import { ItemHelper } from '../item-helper';
import { type ItemRecord, shardsNeeded } from '../item-store';
import { openItemDialog } from './item-dialogs';

interface ShardCellProps {
  item: ItemRecord;
  children?: ReactNode;
}

/** Shows how many shards the player has and needs. */
export const ShardCell = observer(function ShardCell({ item, children }: ShardCellProps) {
  const { cfg, count } = item;
  const { t } = useTranslation();
  // With 12 of 30 shards, the label reads 12/30 and the bar gets the cyan class. From 30 on, the
  // bar uses its default look, and the label can go past the goal, as in 45/30. The `bdi` element
  // keeps the count in front of the slash in right-to-left languages.
  const needed = shardsNeeded(cfg);
  return (
    <NamedCell
      data-testid="shard-cell"
      name={ItemHelper.getName(t, cfg.id)}
      showName={false}
      onClick={() => openItemDialog(item)}
    >
      <ItemAssetIcon cfg={cfg} />
      <ProgressBar
        variant="compact"
        size="sm"
        value={count}
        maxValue={needed}
        label={() => <bdi dir="ltr">{`${count}/${needed}`}</bdi>}
        indicatorClass={count < needed ? 'bg-cyan-700' : undefined}
        className="mt-1"
      />
      {children}
    </NamedCell>
  );
});
