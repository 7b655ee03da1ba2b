import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { ProgressBar } from '@/kit/progress-bar';
import { pressProps } from '@/kit/press-props';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { ItemAssetIcon } from '@/rules/ui/asset-icon';
import { GuidedBadge } from '@/shell/guide/attention-dots';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import type { GearRecord } from '../gear/gear-helper';
import { gearStore } from '../gear/gear-store';
import { GearCell } from '../gear/ui/gear-cell';
import { openGearDetail } from '../gear/ui/gear-detail';
import { type ItemRecord, itemStore, shardsNeeded } from '../item/item-store';
import { ItemCell } from '../item/ui/item-cell';
import { openItemDialog } from '../item/ui/item-dialogs';
import type { TrinketRecord } from '../trinket/trinket-helper';
import { trinketStore } from '../trinket/trinket-store';
import { TrinketCell } from '../trinket/ui/trinket-cell';

const keyOf = ({ cfgId }: { cfgId: number }) => cfgId;

const GearStackCell = observer(({ gear }: { gear: GearRecord }) => (
  <GearCell cfg={gear.cfg} count={gear.count} onClick={() => openGearDetail(gear)} />
));
const renderGear = (gear: GearRecord) => <GearStackCell gear={gear} />;

/** What heroes can wear. */
export const GearList = observer(function GearList() {
  const { t } = useTranslation();
  const { filtered } = gearStore;
  if (!filtered.length) return <EmptyState fill message={t.ui.bag.empty.gearUnidentified} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={filtered} renderItem={renderGear} getItemKey={keyOf} />
  );
});

const BagItemCell = observer(({ item }: { item: ItemRecord }) => (
  <ItemCell item={item}>
    <GuidedBadge value={onboardingGuide.guidedStarterChestItemAttention(item.cfgId)} />
  </ItemCell>
));
const renderItem = (item: ItemRecord) => <BagItemCell item={item} />;

export const ItemList = observer(function ItemList() {
  const { t } = useTranslation();
  const { filtered } = itemStore;
  if (!filtered.length) return <EmptyState fill message={t.ui.bag.empty.item} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={filtered} renderItem={renderItem} getItemKey={keyOf} />
  );
});

/** Shards with how far they are from a trinket; more than one may be ready. */
const TrinketShardCell = observer(function TrinketShardCell({ item }: { item: ItemRecord }) {
  const { cfg, count } = item;
  const needed = shardsNeeded(cfg);
  return (
    <div
      data-testid="trinket-shard-cell"
      className="cursor-pointer"
      {...pressProps(() => openItemDialog(item))}
    >
      <ItemAssetIcon cfg={cfg} />
      <ProgressBar
        variant="compact"
        size="sm"
        value={count}
        maxValue={needed}
        label={() => <bdi dir="ltr">{`${count}/${needed}`}</bdi>}
        className="mt-1"
      />
    </div>
  );
});

type TrinketEntry = ItemRecord | TrinketRecord;
const isShard = (entry: TrinketEntry): entry is ItemRecord => 'type' in entry.cfg;
const renderTrinket = (entry: TrinketEntry) =>
  isShard(entry) ? <TrinketShardCell item={entry} /> : <TrinketCell data={entry} />;

/** Shards first, then trinkets; the filter holds for both. */
export const TrinketList = observer(function TrinketList() {
  const { t } = useTranslation();
  const { qualities, filtered } = trinketStore;
  const shards = itemStore.trinketShards
    .filter(({ cfg }) => !qualities || qualities.includes(cfg.quality))
    .sort((a, b) => b.cfgId - a.cfgId);
  const entries: TrinketEntry[] = [...shards, ...filtered];
  if (!entries.length) return <EmptyState fill message={t.ui.bag.empty.trinket} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={entries} renderItem={renderTrinket} getItemKey={keyOf} />
  );
});
