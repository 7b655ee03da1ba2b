/*
 * Provides the building blocks of asset detail dialogs and a complete dialog for assets that have
 * only an amount. `openAssetInfoDialog` opens `AssetInfoDialog`, which looks up the configuration
 * of the asset type and combines `DialogItemHeader` with `DialogItemDetail`. The detail part
 * arranges the icon, name and description with `IconTitleBlock`, and adds a `DeltaCount` if a
 * change is given. Colors of names come from the quality, those of changes from `metClass`.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { formatCompact, formatNumber } from '@/i18n-shared/numbers';
import { mergeClassNames } from '@/kit/class-names';
import {
  Dialog,
  DialogAside,
  DialogContent,
  DialogDescription,
  DialogHeader,
  DialogSubtitle,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import type { AssetType, Quality } from '@/proto-enums';
import { type DetailOptions } from '../assets/asset-detail';
import { AssetHelper } from '../assets/asset-helper';
import { type AssetTypeRow, AssetTypeConfigService } from '../assets/asset-type-table';
import { cfgAssetView } from '../assets/asset-views';
import { AssetIcon, type AssetIconProps } from './asset-icon';
import { metClass } from './met-class';
import { HeldCount } from './resource-bar';

interface ItemHeaderProps {
  name: ReactNode;
  quality?: Quality | null;
  /** How many the player owns. 0 is only shown with `showHoldLabel`. */
  count?: number;
  /**
   * Puts the word for "owned" before the number. It has no effect if `count` is undefined.
   */
  showHoldLabel?: boolean;
  subtitle?: ReactNode;
  subtitleClassName?: string;
}

export function DialogItemHeader({
  name,
  quality,
  count,
  showHoldLabel = false,
  subtitle,
  subtitleClassName,
}: ItemHeaderProps) {
  const { t } = useTranslation();
  // With the label, any given count is shown, so 0 reads as owning none. Without it, 0 and
  // undefined both hide the number. If there is no subtitle either, the whole aside is left out.
  const counted = showHoldLabel ? count !== undefined : !!count;
  return (
    <>
      <DialogHeader>
        <DialogTitle className={mergeClassNames('font-medium', QualityStyle.text(quality))}>
          {name}
        </DialogTitle>
      </DialogHeader>
      {(counted || subtitle) && (
        <DialogAside>
          <DialogSubtitle className={mergeClassNames('items-baseline', subtitleClassName)}>
            {counted && showHoldLabel && <span className="text-xs text-primary">{t.ui.word.owned}</span>}
            {counted && formatNumber(t, count!)}
            {subtitle}
          </DialogSubtitle>
        </DialogAside>
      )}
      <DialogDescription className="sr-only" />
    </>
  );
}

interface IconTitleBlockProps {
  icon: ReactNode;
  title?: ReactNode;
  titleClassName?: string;
  /**
   * For places that already show the name, such as a dialog with the name in its title.
   */
  hideName?: boolean;
  /** Shown below the title. */
  meta?: ReactNode;
  children?: ReactNode;
}

export const IconTitleBlock = ({
  icon,
  title,
  titleClassName,
  hideName,
  meta,
  children,
}: IconTitleBlockProps) => (
  <div className="flex items-start gap-3">
    <div className="w-14 shrink-0 md:w-16">{icon}</div>
    <div className="flex min-w-0 flex-1 flex-col gap-1">
      {!hideName && title && (
        <div className={mergeClassNames('text-lg leading-6 font-medium', titleClassName)}>{title}</div>
      )}
      {meta}
      {children}
    </div>
  </div>
);

/**
 * Zero counts as a gain: it gets a plus sign and the color of a met condition. For negative
 * counts, no sign is added here. The text is always left-to-right, so that the sign stays in front
 * of the number in right-to-left languages.
 */
export function DeltaCount({ count }: { count: number }) {
  const { t } = useTranslation();
  return (
    <span
      dir="ltr"
      className={mergeClassNames('self-start text-sm leading-none font-medium', metClass(count >= 0))}
    >
      {count >= 0 && '+'}
      {formatCompact(t, count)}
    </span>
  );
}

/**
 * `view` and `countOnIcon` are left out because `AssetCfgCell` derives them from `cfg` and
 * `count`.
 */
interface CfgCellProps extends Omit<AssetIconProps, 'view' | 'countOnIcon'> {
  cfg: AssetTypeRow;
  count?: number;
}

/**
 * Whether the icon carries a number depends on `count` being given, not on its size, so 0 still
 * sets `countOnIcon`.
 */
export const AssetCfgCell = ({ cfg, count, ...props }: CfgCellProps) => (
  <AssetIcon view={cfgAssetView(cfg, count)} countOnIcon={count !== undefined} {...props} />
);

interface DetailBodyProps<Cfg> {
  cfg: Cfg;
  count?: number;
  /**
   * How much the amount changes. 0 is shown too, as "+0"; only undefined hides the line.
   */
  deltaCount?: number;
  /**
   * Keeps the number off the icon even if `count` is given. The change in `deltaCount` is still
   * shown.
   */
  hideCount?: boolean;
  hideName?: boolean;
}

/** The details of an asset that has only an amount, such as gold. */
export function DialogItemDetail({
  cfg,
  count,
  deltaCount,
  hideCount,
  hideName,
}: DetailBodyProps<AssetTypeRow>) {
  const { t } = useTranslation();
  return (
    <IconTitleBlock
      icon={<AssetCfgCell cfg={cfg} count={hideCount ? undefined : count} />}
      title={AssetHelper.getName(t, cfg.type)}
      titleClassName={QualityStyle.text(cfg.quality)}
      hideName={hideName}
      meta={deltaCount !== undefined && <DeltaCount count={deltaCount} />}
    >
      <p className="text-sm">{AssetHelper.desc(t, cfg.type)}</p>
    </IconTitleBlock>
  );
}

interface AssetInfoProps extends Partial<DetailOptions> {
  type: AssetType;
  dismiss?: Dismiss;
}

/**
 * The body hides the name, because the header already shows it, and the number on the icon,
 * because `HeldCount` has its place at the end of the overlay. The header gets no count for the
 * same reason.
 */
export function AssetInfoDialog({ type, holdCount, deltaCount }: AssetInfoProps) {
  const { t } = useTranslation();
  const cfg = resolve(AssetTypeConfigService).cfg(type);
  return (
    <Dialog>
      <DialogContent overlayEnd={<HeldCount asset={type} />}>
        <DialogItemHeader name={AssetHelper.getName(t, type)} quality={cfg.quality} />
        <DialogItemDetail cfg={cfg} count={holdCount} deltaCount={deltaCount} hideCount hideName />
      </DialogContent>
    </Dialog>
  );
}

/**
 * The options are optional, so a type alone is enough to open the dialog. `dismiss` comes after
 * them and can't be replaced by an option.
 */
export const openAssetInfoDialog = (type: AssetType, options: Partial<DetailOptions> = {}) =>
  openDialog(({ dismiss }) => <AssetInfoDialog type={type} {...options} dismiss={dismiss} />);
