import type { ComponentProps, ReactNode } from 'react';
import { currentTranslation } from '@/i18n-shared';
import { Quality } from '@/proto-enums';
import { formatCompact } from '@/shell/numbers';
import { mergeClassNames } from './class-names';
import { Icon, IconSizeBase } from './icon';
import { ICON_TILE_SHADOW_CLASS } from './panel-styles';
import { QualityStyle } from './quality-style';

type MaybeQuality = Quality | null;

interface TileProps extends ComponentProps<'div'> {
  quality?: MaybeQuality;
  borderClass?: string;
}

/** Without a quality the border shows all of them in turn. */
export const QualityBorder = ({ quality, className }: { quality?: MaybeQuality; className?: string }) => (
  <span
    className={mergeClassNames(
      'quality-border pointer-events-none absolute inset-0 rounded-md border-2',
      QualityStyle.border(quality),
      className,
    )}
  />
);

export const QualityTile = ({ quality, borderClass, className, children, ...props }: TileProps) => (
  <div
    className={mergeClassNames(
      'relative aspect-square w-full overflow-hidden rounded-md',
      ICON_TILE_SHADOW_CLASS,
      QualityStyle.background(quality),
      className,
    )}
    {...props}
  >
    {children}
    <QualityBorder quality={quality} className={borderClass} />
  </div>
);

export const QualityIconTile = ({ icon, ...props }: TileProps & { icon: string }) => (
  <QualityTile {...props}>
    <Icon icon={icon} />
  </QualityTile>
);
/** The tile beneath shard marks. */
export const ShardIconTile = QualityIconTile;

interface StarRowProps {
  star: number;
  className?: string;
  iconClass?: string;
  sizeBased?: IconSizeBase;
}

/** Up to five plain stars, then up to four of the next kind, one special one, and wings from eleven on. */
function starIcons(star: number): string[] {
  if (star > 10) return [`star-wing-${1000 + star}`];
  if (star === 10) return ['star-1010'];
  if (star > 5) return Array<string>(star - 5).fill('star-1006');
  return Array<string>(Math.max(star, 0)).fill('star-1001');
}

export function StarRow({ star, className, iconClass, sizeBased = IconSizeBase.width }: StarRowProps) {
  const icons = starIcons(star);
  if (!icons.length) return null;
  const winged = star > 10;
  const byHeight = sizeBased === IconSizeBase.height;
  return (
    <div className={mergeClassNames('flex items-center justify-center', winged && 'h-6', className)}>
      {icons.map((icon, index) => (
        <Icon
          key={index}
          icon={icon}
          sizeBased={winged ? sizeBased : IconSizeBase.width}
          className={mergeClassNames(
            !winged && 'w-[22%] max-w-4 min-w-2.5 not-first:-ms-[5%] md:max-w-4.5',
            !winged && byHeight && 'w-4',
            iconClass,
          )}
        />
      ))}
    </div>
  );
}

export const CountBadge = ({ count }: { count?: number }) =>
  count ? (
    <span className="absolute end-1 top-0.5 text-sm leading-4 font-medium text-white text-outline">
      <bdi dir="ltr">{formatCompact(currentTranslation.t, count)}</bdi>
    </span>
  ) : null;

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

/** A mark in the lower start corner of a tile. */
const Corner = ({ children, className }: CornerProps) => (
  <span className={mergeClassNames('absolute start-0.5 bottom-0.5', className)}>{children}</span>
);

export const EquippedBadge = ({ equipped, className }: { equipped?: boolean; className?: string }) =>
  equipped ? (
    <Corner className={mergeClassNames('w-[28%] max-w-5 rounded-full bg-black/70', className)}>
      <Icon icon="tab-character" />
    </Corner>
  ) : null;

export const SlotLockBadge = ({ locked, className }: { locked?: boolean; className?: string }) =>
  locked ? (
    <Corner className={mergeClassNames('w-[36%] max-w-6', className)}>
      <Icon icon="icon-slot-lock" />
    </Corner>
  ) : null;

/** Darkens a whole cell that the player does not own yet; clicks go through. */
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

/** The ground of avatars: stone with a light in its middle. */
export const AVATAR_TILE_CLASS = `avatar-ground ${ICON_TILE_SHADOW_CLASS} ${QualityStyle.background(Quality.common)}`;

interface AvatarTileProps extends ComponentProps<'div'> {
  icon: string;
  borderClass?: string;
  autoMirror?: boolean;
}

export const AvatarTile = ({ icon, borderClass, autoMirror, className, ...props }: AvatarTileProps) => (
  <div
    className={mergeClassNames(
      'relative aspect-square w-full overflow-hidden rounded-md',
      AVATAR_TILE_CLASS,
      className,
    )}
    {...props}
  >
    <Icon icon={icon} autoMirror={autoMirror} />
    <QualityBorder quality={Quality.common} className={borderClass} />
  </div>
);
