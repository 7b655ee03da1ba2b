/*
 * Draws sample tiles for items, gear, heroes and other assets, then star rows and bare icons, all
 * from fixed configs. `Tiles` picks values that show different qualities, star counts and
 * overlays. `ManyTiles` instead gives 2,000 hero tiles to a virtual grid, and both build their
 * hero configs with `hero`.
 */
import { Icon, IconSizeBase } from '@/kit/icon';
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
import { AvatarTile, LockedOverlay, QualityBorder, StarRow, TILE_STACK_CLASS } from '@/kit/tiles';
import { VIRTUAL_GRID_DEFAULTS, VirtualGrid } from '@/kit/virtual-grid';
import { FactionType, Quality } from '@/proto-enums';

/**
 * The cast turns plain numbers into `Quality` without a check, so this list has to be kept in step
 * with the enum by hand.
 */
const QUALITIES = [0, 1, 2, 3, 4, 5] as Quality[];
/**
 * Only star and quality vary; icon and faction are the same for every sample hero.
 */
const hero = (star: number, quality: Quality) => ({
  icon: 'hero-110101',
  quality,
  star,
  faction: FactionType.light,
});

/**
 * Item counts are the quality times 60,000, so they go from 0 to 300,000 and show how short and
 * long numbers fit. In the hero row the index doubles as the quality: star 3 gets quality 0, star
 * 15 gets quality 4, and star 8, at index 1, is the locked one. Star values serve as keys, so they
 * must stay unique within each list.
 */
export const Tiles = () => (
  <div className="flex flex-col gap-6">
    <div className="grid grid-cols-6 gap-2">
      {QUALITIES.map((quality) => (
        <ItemIconTile key={quality} cfg={{ icon: 'item-10005', quality }} count={quality * 60_000} />
      ))}
      <GearIconTile cfg={{ icon: 'gear-1', quality: 3, star: 5 }} count={3} />
      <TrinketIconTile cfg={{ icon: 'trinket-1001', quality: 4, star: 3, tier: 3 }} />
      <MountIconTile cfg={{ icon: 'mount-1001', quality: 2 }} selected />
      <AssetTypeTile cfg={{ icon: 'asset-gold', quality: 4 }} count={2_500_000} />
      <IdentifiedGearIconTile cfg={{ icon: 'gear-2', quality: 3 }} label="Lv.60" equipped locked />
      <HeroShardIconTile
        cfg={{ icon: 'shard-5', quality: 3 }}
        faction={FactionType.light}
        star={5}
        count={12}
      />
      {[3, 8, 10, 12, 15].map((star, index) => (
        <HeroIconTile key={star} cfg={hero(star, index as Quality)} label="120" locked={index === 1} />
      ))}
      <div className="relative aspect-square">
        <AvatarTile icon="hero-110101" />
        <LockedOverlay locked />
      </div>
      <div className={TILE_STACK_CLASS}>
        <QualityBorder />
      </div>
    </div>
    <div className="flex flex-wrap items-center gap-4">
      {[1, 5, 7, 9, 10, 13].map((star) => (
        <StarRow key={star} star={star} sizeBased={IconSizeBase.height} />
      ))}
    </div>
    <div className="flex items-end gap-4">
      <Icon icon="asset-gold" className="w-15" />
      <Icon icon="hero-110101" className="w-15" focus={{ x: 100, y: 60, width: 100 }} />
      <span className="h-6">
        <Icon icon="star-wing-1012" sizeBased={IconSizeBase.height} />
      </span>
    </div>
  </div>
);

/**
 * Each number is both the label and the seed of a tile. Item 17 gets star 17 % 15 + 1 = 3 and
 * quality 17 % 6 = 5, and the pattern repeats every 30 tiles. Created once at module level, so the
 * grid gets the same array on every render.
 */
const MANY = Array.from({ length: 2000 }, (_, index) => index);

/** As many tiles as in a full bag, to check that scrolling is smooth. */
export const ManyTiles = () => (
  <VirtualGrid
    {...VIRTUAL_GRID_DEFAULTS}
    items={MANY}
    renderItem={(index) => (
      <HeroIconTile cfg={hero((index % 15) + 1, (index % 6) as Quality)} label={index} />
    )}
  />
);
