/*
 * Picks the icon tile that fits an asset's type and passes it the table row, the count and the
 * state to show. `AssetIcon` handles identified gear and heroes itself, looks up other types in
 * `TILES` and falls back to `AssetTypeTile`. Items pass through `ItemTile`, which separates shards
 * from ordinary items. The components at the end take a table row instead of a view and build the
 * view first.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { type Translator, useTranslation } from '@/i18n-shared';
import {
  AssetTypeTile,
  GearIconTile,
  HeroIconTile,
  HeroShardIconTile,
  IdentifiedGearIconTile,
  ItemIconTile,
  MountIconTile,
  TrinketIconTile,
} from '@/kit/icon-tiles';
import { EquippedBadge, SlotLockBadge } from '@/kit/tiles';
import { AssetType, type FactionType, UseResultType } from '@/proto-enums';
import type { AssetView } from '../assets/asset-entry';
import { type AssetCfg, tryAssetTable } from '../assets/asset-tables';
import { itemAssetView, mountAssetView, trinketAssetView } from '../assets/asset-views';
import { ownedGearLabelAndQuality } from '../assets/identified-gear-reader';
import { heroStarFaction } from '../commands/hero-pools';

/**
 * A set of `unknown`, so that `has` accepts a missing type or an `AssetType` without a cast.
 */
const SHARDS: ReadonlySet<unknown> = new Set([
  UseResultType.heroShard,
  UseResultType.factionShard,
  UseResultType.trinketShard,
]);
/** Items with a larger id are hero shards. Their id is that of the hero. */
const LAST_NORMAL_ITEM = 100_000;

interface ItemCfg extends AssetCfg {
  id?: number;
  type?: UseResultType | AssetType;
  star?: number;
  faction?: FactionType;
}

function ItemTile({ cfg, ...props }: Omit<ComponentProps<typeof ItemIconTile>, 'cfg'> & { cfg: ItemCfg }) {
  if (!SHARDS.has(cfg.type)) return <ItemIconTile cfg={cfg} {...props} />;
  // Above the limit, the id names a hero: 110_705 gives that hero's faction and 110_705 % 100 = 5
  // stars. Other shards get 0 here and take both values from their own row, with 1 star by
  // default.
  const heroId = (cfg.id ?? 0) > LAST_NORMAL_ITEM ? cfg.id! : 0;
  return (
    <HeroShardIconTile
      cfg={cfg}
      faction={heroId ? heroStarFaction(heroId) : cfg.faction}
      star={heroId ? heroId % 100 : (cfg.star ?? 1)}
      {...props}
    />
  );
}

/**
 * An empty name also falls through to the table, and an empty result becomes undefined. Rows
 * without an id are looked up as 0.
 */
const nameOf = (t: Translator, { name, type, cfg }: AssetView) =>
  name || tryAssetTable(type)?.getName(t, (cfg as ItemCfg).id ?? 0) || undefined;

export interface AssetIconProps extends Omit<ComponentProps<'div'>, 'children'> {
  view: AssetView;
  countOnIcon?: boolean;
  equipped?: boolean;
  /**
   * Reaches only identified gear and hero tiles.
   */
  label?: ReactNode;
  locked?: boolean;
  /** If the player owns this gear, shows its current level and quality instead of `label` and `view.quality`. */
  resolveIdentifiedGear?: boolean;
  selected?: boolean;
}

export const AssetIcon = observer(function AssetIcon({
  view,
  countOnIcon = false,
  equipped,
  label,
  locked,
  resolveIdentifiedGear = false,
  ...tileProps
}: AssetIconProps) {
  const { type, count, id } = view;
  const { t } = useTranslation();
  // Tiles that can be clicked need a name for screen readers.
  const props = { name: tileProps.onClick && nameOf(t, view), ...tileProps };
  // TypeScript can't check `cfg`: each tile component expects a table row of its own asset type.
  const cfg = view.cfg as never;
  if (type === AssetType.identifiedGear) {
    // If this is null, quality and label fall back to the values passed in.
    const owned = resolveIdentifiedGear ? ownedGearLabelAndQuality(id) : null;
    return (
      <IdentifiedGearIconTile
        cfg={cfg}
        count={countOnIcon ? undefined : count}
        quality={owned?.quality ?? view.quality}
        label={owned?.label ?? label}
        equipped={equipped}
        locked={locked}
        {...props}
      />
    );
  }
  const tile = { cfg, count: countOnIcon ? count : undefined, ...props };
  // Hero tiles take the lock as a prop, so they return before the badges below.
  if (type === AssetType.hero) return <HeroIconTile label={label} locked={locked} {...tile} />;

  const Tile = TILES[type] ?? AssetTypeTile;
  // The wrapper exists only to position the badges, so a tile without them is returned bare.
  if (!locked && !equipped) return <Tile {...tile} />;
  return (
    <div className="relative aspect-square w-full">
      <Tile {...tile} />
      <SlotLockBadge locked={locked} />
      <EquippedBadge equipped={equipped} />
    </div>
  );
});

/**
 * The casts hide that a tile expects its own kind of row, so key and component must be matched by
 * hand. `AssetIcon` stands above this constant but reads it only when rendering, after the module
 * has loaded.
 */
const TILES: { readonly [type in AssetType]?: typeof ItemIconTile } = {
  [AssetType.gear]: GearIconTile as typeof ItemIconTile,
  [AssetType.item]: ItemTile,
  [AssetType.trinket]: TrinketIconTile as typeof ItemIconTile,
  [AssetType.mount]: MountIconTile,
};

interface CfgIconProps extends Omit<AssetIconProps, 'view' | 'countOnIcon'> {
  cfg: AssetCfg;
  count?: number;
}

/**
 * Call this at module level: a component created during a render would be a new type each time,
 * and React would mount it again. A count of 0 is still shown as a count; only undefined turns it
 * off.
 */
const cfgIcon =
  (toView: typeof itemAssetView) =>
  ({ cfg, count, ...props }: CfgIconProps) => (
    <AssetIcon view={toView(cfg, count)} countOnIcon={count !== undefined} {...props} />
  );
export const ItemAssetIcon = cfgIcon(itemAssetView);
export const MountAssetIcon = cfgIcon(mountAssetView);
export const TrinketAssetIcon = cfgIcon(trinketAssetView);
