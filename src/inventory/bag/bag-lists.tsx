import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import type { GearRecord } from '../gear/gear-helper';
import { gearStore } from '../gear/gear-store';
import { GearCell } from '../gear/ui/gear-cell';
import { openGearDetail } from '../gear/ui/gear-detail';
import { type ItemRecord, itemStore } from '../item/item-store';
import { ItemCell } from '../item/ui/item-cell';
import { ShardCell } from '../item/ui/shard-cell';
import type { TrinketRecord } from '../trinket/trinket-helper';
import { trinketStore } from '../trinket/trinket-store';
import { TrinketCell } from '../trinket/ui/trinket-cell';

const keyOf = ({ cfgId }: { cfgId: number }) => cfgId;

const GearStackCell = observer(({ gear }: { gear: GearRecord }) => (
  <GearCell cfg={gear.cfg} count={gear.count} onClick={() => openGearDetail(gear)} />
));
const renderGear = (gear: GearRecord) => <GearStackCell gear={gear} />;

/** Lists the gear for heroes, which is called "unidentified gear". Identified gear is for the player's character. */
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

type TrinketEntry = ItemRecord | TrinketRecord;
const isShard = (entry: TrinketEntry): entry is ItemRecord => 'type' in entry.cfg;
const renderTrinket = (entry: TrinketEntry) =>
  isShard(entry) ? <ShardCell item={entry} /> : <TrinketCell data={entry} />;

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
