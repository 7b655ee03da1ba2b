import type { ComponentProps, ReactNode } from 'react';
import { currentTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { Quality } from '@/proto-enums';
import { mergeClassNames } from './class-names';
import { GrowingNumber } from './growing-number';
import { Icon, type IconFocus, type IconProps, IconSizeBase } from './icon';
import { ICON_TILE_SHADOW_CLASS } from './panel-styles';
import { QualityStyle } from './quality-style';
import { useAnimatesRisingValues } from './rising-values';

type MaybeQuality = Quality | null;

interface TileProps extends ComponentProps<'div'> {
  quality?: MaybeQuality;
  borderClass?: string;
  /** Drawn over the border. */
  marks?: ReactNode;
}

/** A square with an image, a border over it and badges on top. Each badge sets its own position. */
export const TILE_STACK_CLASS = 'tile-stack relative aspect-square w-full rounded-md';

/** A border in the color of the quality or, without a quality, in the colors of all qualities. */
export const QualityBorder = ({ quality, className }: { quality?: MaybeQuality; className?: string }) => (
  <span
    className={mergeClassNames(
      'quality-border pointer-events-none rounded-md border-2',
      QualityStyle.border(quality),
      className,
    )}
  />
);

/** Rounds the corners of the image, so the tile doesn't need to clip it. */
const TilePicture = (props: IconProps) => (
  <Icon {...props} className={mergeClassNames('rounded-md', !props.focus && 'static')} />
);

export const QualityTile = ({ quality, borderClass, marks, className, children, ...props }: TileProps) => (
  <div
    className={mergeClassNames(
      TILE_STACK_CLASS,
      ICON_TILE_SHADOW_CLASS,
      QualityStyle.background(quality),
      className,
    )}
    {...props}
  >
    {children}
    <QualityBorder quality={quality} className={borderClass} />
    {marks}
  </div>
);

interface IconTileProps extends Omit<TileProps, 'marks'> {
  icon: string;
  focus?: IconFocus;
}

export const QualityIconTile = ({ icon, focus, children, ...props }: IconTileProps) => (
  <QualityTile {...props} marks={children}>
    <TilePicture icon={icon} focus={focus} />
  </QualityTile>
);
export const ShardIconTile = QualityIconTile;

/** Places a `StarRow` at the bottom of a tile. */
export const BOTTOM_STARS_CLASS = 'static mb-px w-[92%] self-end';

interface StarRowProps {
  star: number;
  className?: string;
  sizeBased?: IconSizeBase;
}

/**
 * Shows a star level as a single image, because lists can contain thousands of tiles. Levels above 5 don't have more
 * stars, but stars of another color or wings.
 */
export function StarRow({ star, className, sizeBased = IconSizeBase.width }: StarRowProps) {
  if (star <= 0) return null;
  const winged = star > 10;
  const look =
    sizeBased === IconSizeBase.height
      ? `w-auto ${winged ? 'h-6' : 'h-4'}`
      : winged
        ? 'max-w-19'
        : 'max-w-16.5 md:max-w-18.5';
  return (
    <Icon
      icon={`star-${winged ? 'wing' : 'row'}-${1000 + star}`}
      sizeBased={sizeBased}
      className={mergeClassNames('mx-auto', look, className)}
    />
  );
}

/** Places counts and levels in the top right corner of a tile (in Arabic: top left). */
export const TOP_END_CLASS =
  'me-1 mt-0.5 self-start justify-self-end text-box-xs font-medium text-white text-outline';

export const TopEndLabel = ({ children }: { children?: ReactNode }) =>
  children ? <span className={TOP_END_CLASS}>{children}</span> : null;

const formatCount = (count: number) => formatCompact(currentTranslation.t, count);

export function CountBadge({ count }: { count?: number }) {
  const animated = useAnimatesRisingValues();
  if (!count) return null;
  return (
    <span className={mergeClassNames(TOP_END_CLASS, 'text-box-sm')}>
      {/* Only counts inside `AnimateRisingValues` are animated: lists with thousands of tiles would be slow. */}
      <bdi dir="ltr">
        {animated ? <GrowingNumber value={count} format={formatCount} /> : formatCount(count)}
      </bdi>
    </span>
  );
}

export const SelectedOverlay = ({ selected }: { selected?: boolean }) =>
  selected ? (
    <span className="absolute inset-0 flex items-center justify-center rounded-md bg-black/50">
      <Icon icon="icon-checked" className="w-10 max-w-[70%]" />
    </span>
  ) : null;

interface CornerProps {
  children: ReactNode;
  className?: string;
}

const BottomStartCorner = ({ children, className }: CornerProps) => (
  <span className={mergeClassNames('absolute start-0.5 bottom-0.5', className)}>{children}</span>
);

export const EquippedBadge = ({ equipped, className }: { equipped?: boolean; className?: string }) =>
  equipped ? (
    <BottomStartCorner className={mergeClassNames('w-[28%] max-w-5 rounded-full bg-black/70', className)}>
      <Icon icon="tab-character" />
    </BottomStartCorner>
  ) : null;

export const SlotLockBadge = ({ locked, className }: { locked?: boolean; className?: string }) =>
  locked ? (
    <BottomStartCorner className={mergeClassNames('w-[36%] max-w-6', className)}>
      <Icon icon="icon-slot-lock" />
    </BottomStartCorner>
  ) : null;

/** Darkens the tile of an asset that the player doesn't own. Taps still reach the tile. */
export const LockedOverlay = ({ locked, className }: { locked?: boolean; className?: string }) =>
  locked ? (
    <span
      className={mergeClassNames(
        'pointer-events-none absolute inset-0 flex items-center justify-center rounded-md bg-black/55',
        className,
      )}
    >
      <Icon icon="icon-slot-lock" className="w-[45%] max-w-8" />
    </span>
  ) : null;

export const AVATAR_TILE_CLASS = `avatar-ground ${ICON_TILE_SHADOW_CLASS} ${QualityStyle.background(Quality.common)}`;

interface AvatarTileProps extends ComponentProps<'div'> {
  icon: string;
  borderClass?: string;
  autoMirror?: boolean;
}

export const AvatarTile = ({ icon, borderClass, autoMirror, className, ...props }: AvatarTileProps) => (
  <div className={mergeClassNames(TILE_STACK_CLASS, AVATAR_TILE_CLASS, className)} {...props}>
    <TilePicture icon={icon} autoMirror={autoMirror} />
    <QualityBorder quality={Quality.common} className={borderClass} />
  </div>
);
