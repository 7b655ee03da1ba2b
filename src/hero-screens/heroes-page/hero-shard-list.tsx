import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { type ItemRecord, itemStore } from '@/inventory/item/item-store';
import { ShardCell } from '@/inventory/item/ui/shard-cell';
import { EmptyState } from '@/kit/empty-state';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';

const keyOf = ({ cfgId }: ItemRecord) => cfgId;
const renderShard = (item: ItemRecord) => <ShardCell item={item} />;

/** Shards, which make a hero when there are enough of them. */
export const HeroShardList = observer(function HeroShardList() {
  const { t } = useTranslation();
  const { heroShards } = itemStore;
  if (!heroShards.length) return <EmptyState fill message={t.ui.bag.empty.heroShard} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={heroShards} renderItem={renderShard} getItemKey={keyOf} />
  );
});
