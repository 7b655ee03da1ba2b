import type { ComponentProps, ReactNode } from 'react';
import { FactionType, type Quality } from '@/proto-enums';
import { Icon, type IconFocus } from './icon';
import { mergeClassNames } from './class-names';
import { pressProps } from './press-props';
import {
  CountBadge,
  EquippedBadge,
  QualityIconTile,
  QualityTile,
  SelectedOverlay,
  ShardIconTile,
  StarRow,
} from './tiles';

/** What a tile reads of a configuration row. */
export interface TileCfg {
  icon: string;
  quality: Quality;
}

interface TileProps<C extends TileCfg = TileCfg> extends Omit<ComponentProps<'div'>, 'children'> {
  cfg: C;
  count?: number;
  selected?: boolean;
}

const BOTTOM_STARS = 'absolute inset-x-0 bottom-px';

/** The square that every tile is; what only shows is drawn inside. */
const TileBox = ({ className, onClick, ...props }: ComponentProps<'div'>) => (
  <div
    className={mergeClassNames('relative aspect-square w-full cursor-pointer rounded-md', className)}
    {...pressProps(onClick)}
    {...props}
  />
);

const PlainTile = ({ cfg, count, selected, children, ...props }: TileProps & { children?: ReactNode }) => (
  <TileBox {...props}>
    <QualityIconTile icon={cfg.icon} quality={cfg.quality} />
    {children}
    <CountBadge count={count} />
    <SelectedOverlay selected={selected} />
  </TileBox>
);

export const ItemIconTile = (props: TileProps) => <PlainTile {...props} />;
export const MountIconTile = (props: TileProps) => <PlainTile {...props} />;
/** Currencies and counters. */
export const AssetTypeTile = (props: TileProps) => <PlainTile {...props} />;

export const GearIconTile = (props: TileProps<TileCfg & { star: number }>) => (
  <PlainTile {...props}>
    <StarRow star={props.cfg.star} className={BOTTOM_STARS} />
  </PlainTile>
);

export const TrinketIconTile = (props: TileProps<TileCfg & { star: number; tier: number }>) => (
  <PlainTile {...props}>
    <StarRow star={props.cfg.star} className={BOTTOM_STARS} />
    {props.cfg.tier > 0 && (
      <span
        dir="ltr"
        className="absolute start-1 top-0.5 text-sm leading-4 font-medium text-white text-outline"
      >
        +{props.cfg.tier}
      </span>
    )}
  </PlainTile>
);

const FactionMark = ({ faction, className }: { faction: FactionType; className: string }) => (
  <Icon
    icon={`faction-${1000 + faction}`}
    className={mergeClassNames('absolute start-0.5 top-0.5 rounded-full shadow-[0_1px_3px_#000]', className)}
  />
);

/** A level, in the corner where counts stand. */
export const TopEndLabel = ({ children }: { children?: ReactNode }) =>
  children ? (
    <span className="absolute end-1 top-0.5 text-xs leading-4 font-medium text-white text-outline">
      {children}
    </span>
  ) : null;

type HeroCfg = TileCfg & { star: number; faction: FactionType; iconFocus?: IconFocus };

interface HeroTileProps extends TileProps<HeroCfg> {
  label?: ReactNode;
  locked?: boolean;
}

export const HeroIconTile = ({ cfg, count = 0, selected, label, locked, ...props }: HeroTileProps) => (
  <TileBox {...props}>
    <QualityTile quality={cfg.quality}>
      <Icon icon={cfg.icon} focus={cfg.iconFocus} />
    </QualityTile>
    <FactionMark faction={cfg.faction} className="w-[32%] max-w-6" />
    <TopEndLabel>{label}</TopEndLabel>
    <StarRow star={cfg.star} className={BOTTOM_STARS} />
    <CountBadge count={count > 1 ? count : 0} />
    <SelectedOverlay selected={selected} />
    {locked && <Icon icon="icon-slot-lock" className="absolute start-0.5 bottom-0.5 w-[28%] max-w-5" />}
  </TileBox>
);

interface ShardTileProps extends TileProps {
  /** Of the hero that the shards summon, as far as it is known. */
  faction?: FactionType | null;
  star?: number;
}

export const HeroShardIconTile = ({ cfg, count, selected, faction, star = 0, ...props }: ShardTileProps) => (
  <TileBox {...props}>
    <ShardIconTile icon={cfg.icon} quality={cfg.quality} />
    <Icon icon="icon-shard" className="absolute end-0.5 top-5 w-[30%] max-w-5" />
    {faction != null && <FactionMark faction={faction} className="w-[30%] max-w-5" />}
    <StarRow star={star} className={BOTTOM_STARS} />
    <CountBadge count={count} />
    <SelectedOverlay selected={selected} />
  </TileBox>
);

interface IdentifiedGearTileProps extends TileProps {
  equipped?: boolean;
  label?: ReactNode;
  locked?: boolean;
  /** The rolled one; by default that of the row. */
  quality?: Quality;
}

export const IdentifiedGearIconTile = ({
  cfg,
  count,
  selected,
  equipped,
  label,
  locked,
  quality = cfg.quality,
  ...props
}: IdentifiedGearTileProps) => (
  <TileBox {...props}>
    <QualityIconTile icon={cfg.icon} quality={quality} />
    <TopEndLabel>{label}</TopEndLabel>
    <CountBadge count={count} />
    <SelectedOverlay selected={selected} />
    {locked && (
      <Icon
        icon="icon-slot-lock"
        className={mergeClassNames('absolute bottom-0.5 w-[36%] max-w-6', equipped ? 'end-0.5' : 'start-0.5')}
      />
    )}
    <EquippedBadge equipped={equipped} />
  </TileBox>
);
