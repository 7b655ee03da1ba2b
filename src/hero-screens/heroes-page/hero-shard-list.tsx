/*
 * Shows the hero shards from the item store in a virtual grid, or an empty message when there are
 * none.
 */
import { observer } from 'mobx-react-lite';
import { GuidedBadge } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { type ItemRecord, itemStore } from '@/inventory/item/item-store';
import { ShardCell } from '@/inventory/item/ui/shard-cell';
import { EmptyState } from '@/kit/empty-state';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';

const keyOf = ({ cfgId }: ItemRecord) => cfgId;
/**
 * Compares by identity, so only the cell whose item is the very object in `completeHeroShard` gets
 * the badge; a copy with the same `cfgId` wouldn't match.
 */
const HeroShardCell = observer(({ item }: { item: ItemRecord }) => (
  <ShardCell item={item}>
    <GuidedBadge
      value={onboardingGuide.guidedHeroShardTabAttention && item === itemStore.completeHeroShard}
    />
  </ShardCell>
));
/**
 * Defined outside the component, so that the grid gets the same function on every render.
 */
const renderShard = (item: ItemRecord) => <HeroShardCell item={item} />;

export const HeroShardList = observer(function HeroShardList() {
  const { t } = useTranslation();
  const { heroShards } = itemStore;
  if (!heroShards.length) return <EmptyState fill message={t.ui.bag.empty.heroShard} />;
  return (
    <VirtualGrid {...VIRTUAL_GRID_DEFAULTS} items={heroShards} renderItem={renderShard} getItemKey={keyOf} />
  );
});
