import type { CSSProperties, ComponentProps } from 'react';
import { isLegacyDevice } from '@/core/device-class';
import { mergeClassNames } from './class-names';
import { type IconMetrics, getIconMetrics } from './icon-metrics';
import { loadSprite } from './sprites';

/** Whether an icon fills the width or the height of its container. */
export enum IconSizeBase {
  width = 1,
  height = 2,
}

/** The visible part of an icon, in pixels of its image. `x` and `y` are the center. */
export interface IconFocus {
  x: number;
  y: number;
  width: number;
}

export interface IconProps extends Omit<ComponentProps<'span'>, 'children' | 'style'> {
  /** Name of the image, such as "hero-110705". If it is missing, nothing is drawn. */
  icon: string | null | undefined;
  /** Adds a frame with these CSS classes around the image. */
  borderClass?: string;
  focus?: IconFocus;
  imgWidth?: number;
  imgHeight?: number;
  sizeBased?: IconSizeBase;
  autoMirror?: boolean;
}

const percent = (part: number) => `${part * 100}%`;

function focusStyle({ x, y, width }: IconFocus, { frameWidth }: IconMetrics): CSSProperties {
  const scale = frameWidth / width;
  return {
    width: percent(scale),
    height: percent(scale),
    left: percent(0.5 - (x / frameWidth) * scale),
    top: percent(0.5 - (y / frameWidth) * scale),
  };
}

const SIZE_CLASSES = {
  [IconSizeBase.width]: 'w-full h-auto max-h-full',
  [IconSizeBase.height]: 'h-full w-auto max-w-full',
};

/** Draws an icon from the sprite sheets, as large as its container. */
export const Icon = ({ icon, ...props }: IconProps) => (icon ? <SpriteIcon {...props} icon={icon} /> : null);

function SpriteIcon({
  icon,
  className,
  borderClass,
  focus,
  imgWidth,
  imgHeight,
  sizeBased = IconSizeBase.width,
  autoMirror = true,
  ...props
}: IconProps & { icon: string }) {
  void loadSprite(icon);
  const metrics = getIconMetrics(icon);
  const share =
    sizeBased === IconSizeBase.height
      ? metrics.frameHeight / (imgHeight ?? metrics.height)
      : metrics.frameWidth / (imgWidth ?? metrics.width);
  const square = metrics.width === metrics.height;
  // Most icons need no inner element, which makes grids with thousands of icons faster.
  const plain = share === 1 && !focus && !borderClass;
  const box = {
    'aria-hidden': true,
    ...props,
    style: square ? undefined : { aspectRatio: metrics.width / metrics.height },
    className: mergeClassNames(
      'relative',
      plain ? 'block' : 'grid place-items-center',
      square && 'aspect-square',
      SIZE_CLASSES[sizeBased],
      (focus || share > 1) && !borderClass && !isLegacyDevice && 'overflow-hidden rounded-md',
      autoMirror && metrics.mirrorable && 'rtl:-scale-x-100',
      className,
    ),
  };
  if (plain) return <span {...box} className={`sprite ${icon} ${box.className}`} />;
  const sprite = (
    <i
      className={`sprite pointer-events-none touch-none ${icon} ${focus ? 'absolute' : ''}`}
      style={focus ? focusStyle(focus, metrics) : { width: percent(share), height: percent(share) }}
    />
  );
  return (
    <span {...box}>
      {borderClass ? (
        <span className={`absolute inset-0 grid place-items-center ${borderClass}`}>{sprite}</span>
      ) : (
        sprite
      )}
    </span>
  );
}
