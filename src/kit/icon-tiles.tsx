/*
 * Draws the square tiles for items, gear, heroes and other things a player can own. `PlainTile`
 * does the common work: it takes the icon and quality from `cfg` and adds the name, the count and
 * the selection. The other tiles pass their props on to it and add their own marks, such as stars
 * or a lock, as its children. None of them holds state, so what they show depends only on their
 * props.
 */
import type { ComponentProps, ReactNode } from 'react';
import { FactionType, type Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { Icon, type IconFocus } from './icon';
import { pressProps } from './press-props';
import { ScreenReaderText } from './screen-reader-text';
import {
  BOTTOM_STARS_CLASS,
  CountBadge,
  EquippedBadge,
  LockedOverlay,
  QualityIconTile,
  SelectedOverlay,
  StarRow,
  TopEndLabel,
} from './tiles';

interface TileCfg {
  icon: string;
  quality: Quality;
}

/**
 * `C` lets a tile demand more of its `cfg`, such as stars. `children` is left out because most
 * tiles fill that place with their own marks; `PlainTile` adds it again.
 */
interface TileProps<C extends TileCfg = TileCfg> extends Omit<ComponentProps<'div'>, 'children'> {
  cfg: C;
  /** Name for screen readers. Omit it if the name is also visible. */
  name?: string;
  count?: number;
  selected?: boolean;
}

interface PlainTileProps extends TileProps {
  /** Default: the quality in `cfg`. */
  quality?: Quality;
  /**
   * Not used by name in `PlainTile`: it reaches `QualityIconTile` with the remaining props.
   */
  focus?: IconFocus;
  /** Marks on the icon. The count is drawn over them. */
  children?: ReactNode;
}

/**
 * `onClick` is taken out of the props and reaches the tile only through `pressProps`. The
 * remaining props are spread after it, so they replace results of `pressProps` that have the same
 * name.
 */
export const PlainTile = ({
  cfg,
  name,
  quality = cfg.quality,
  count,
  selected,
  className,
  onClick,
  children,
  ...props
}: PlainTileProps) => (
  <QualityIconTile
    icon={cfg.icon}
    quality={quality}
    className={mergeClassNames('cursor-pointer', className)}
    {...pressProps(onClick)}
    {...props}
  >
    {name && <ScreenReaderText>{name}</ScreenReaderText>}
    {children}
    <CountBadge count={count} />
    <SelectedOverlay selected={selected} />
  </QualityIconTile>
);

export const ItemIconTile = (props: TileProps) => <PlainTile {...props} />;
export const MountIconTile = (props: TileProps) => <PlainTile {...props} />;
/** For currencies, points and other counters. */
export const AssetTypeTile = (props: TileProps) => <PlainTile {...props} />;

export const GearIconTile = (props: TileProps<TileCfg & { star: number }>) => (
  <PlainTile {...props}>
    <StarRow star={props.cfg.star} className={BOTTOM_STARS_CLASS} />
  </PlainTile>
);

/**
 * Tier 0 has no mark, and tier 3 shows "+3". `dir="ltr"` keeps the plus sign in front of the
 * number in right-to-left languages.
 */
export const TrinketIconTile = (props: TileProps<TileCfg & { star: number; tier: number }>) => (
  <PlainTile {...props}>
    <StarRow star={props.cfg.star} className={BOTTOM_STARS_CLASS} />
    {props.cfg.tier > 0 && (
      <span className="ms-1 mt-0.5 self-start justify-self-start text-box-sm font-medium text-white text-outline">
        <bdi dir="ltr">+{props.cfg.tier}</bdi>
      </span>
    )}
  </PlainTile>
);

/**
 * Icon names count from 1000: faction 3 has the icon "faction-1003".
 */
const FactionMark = ({ faction, className }: { faction: FactionType; className: string }) => (
  <Icon
    icon={`faction-${1000 + faction}`}
    className={mergeClassNames(
      'static mt-0.5 ms-0.5 self-start rounded-full shadow-[0_1px_3px_#000]',
      className,
    )}
  />
);

type HeroCfg = TileCfg & { star: number; faction: FactionType; iconFocus?: IconFocus };

interface HeroTileProps extends TileProps<HeroCfg> {
  label?: ReactNode;
  /**
   * Draws only a small lock in the corner, whereas `unowned` puts an overlay on the tile.
   */
  locked?: boolean;
  /** The player has never owned this hero. */
  unowned?: boolean;
}

/**
 * A single hero needs no number, so a count of 1 is passed on as 0, while 2 stays 2. `focus` and
 * `count` stand after the spread props and therefore win over them.
 */
export const HeroIconTile = ({ count = 0, label, locked, unowned, ...props }: HeroTileProps) => (
  <PlainTile {...props} focus={props.cfg.iconFocus} count={count > 1 ? count : 0}>
    <FactionMark faction={props.cfg.faction} className="w-[32%] max-w-6" />
    <TopEndLabel>{label}</TopEndLabel>
    <StarRow star={props.cfg.star} className={BOTTOM_STARS_CLASS} />
    {locked && <Icon icon="icon-slot-lock" className="absolute start-0.5 bottom-0.5 w-[28%] max-w-5" />}
    <LockedOverlay locked={unowned} />
  </PlainTile>
);

interface ShardTileProps extends TileProps {
  /** The faction of the shard's hero, if known. */
  faction?: FactionType | null;
  /**
   * Separate from `cfg`, which has no stars here. With the default of 0, no star icon is drawn.
   */
  star?: number;
}

/**
 * The faction is compared with null, not tested for truth, so that a faction with the number 0
 * would also get its mark.
 */
export const HeroShardIconTile = ({ faction, star = 0, ...props }: ShardTileProps) => (
  <PlainTile {...props}>
    <Icon icon="icon-shard" className="absolute end-0.5 top-5 w-[30%] max-w-5" />
    {faction != null && <FactionMark faction={faction} className="w-[30%] max-w-5" />}
    <StarRow star={star} className={BOTTOM_STARS_CLASS} />
  </PlainTile>
);

interface IdentifiedGearTileProps extends TileProps {
  equipped?: boolean;
  label?: ReactNode;
  locked?: boolean;
  /** Default: the quality in `cfg`. */
  quality?: Quality;
}

/**
 * The lock is in the bottom start corner, but moves to the bottom end corner if the gear is
 * equipped.
 */
export const IdentifiedGearIconTile = ({ equipped, label, locked, ...props }: IdentifiedGearTileProps) => (
  <PlainTile {...props}>
    <TopEndLabel>{label}</TopEndLabel>
    {locked && (
      <Icon
        icon="icon-slot-lock"
        className={mergeClassNames('absolute bottom-0.5 w-[36%] max-w-6', equipped ? 'end-0.5' : 'start-0.5')}
      />
    )}
    <EquippedBadge equipped={equipped} />
  </PlainTile>
);
