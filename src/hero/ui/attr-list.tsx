/*
 * Draws attribute names with their values, and the combat power in the same style. A list passes
 * each delta to a row, and the row passes it on to the value, which rounds it before
 * `GrowingNumber` displays it and its gain. The layout only arranges children, so other components
 * can fill it with their own rows. Colors come from a quality unless the caller of a row sets its
 * own classes.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { type Translator, formatPercent, useTranslation } from '@/i18n-shared';
import { formatCompact, formatNumber } from '@/i18n-shared/numbers';
import { mergeClassNames } from '@/kit/class-names';
import { GrowingNumber } from '@/kit/growing-number';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { Icon } from '@/kit/icon';
import { pressProps } from '@/kit/press-props';
import { QualityStyle } from '@/kit/quality-style';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { type Attribute, LeaderboardType, Quality, ValueDeltaType } from '@/proto-enums';
import type { ValueDelta } from '@/rules/value-delta';
import { AttributeRules } from '../attributes/attribute-rules';

/**
 * Flat values become whole numbers, and the other types are fractions shown as a percentage.
 * `roundDelta` must keep the same split by type.
 */
const formatDelta = (t: Translator, type: ValueDeltaType, value: number) =>
  type === ValueDeltaType.flat ? formatNumber(t, Math.round(value)) : formatPercent(t, value);

/** Rounds like `formatDelta`. Otherwise, a number could change from 10 to 11 while the displayed gain is "+2". */
const roundDelta = ({ type, value }: ValueDelta) =>
  type === ValueDeltaType.flat ? Math.round(value) : Math.round(value * 10_000) / 10_000;

/**
 * A missing delta counts as 0 and shows a plain "0", because without a type there is no way to
 * choose between number and percentage. The format uses `at`, the number that `GrowingNumber`
 * passes in, and not `delta.value`; otherwise, the gain would show the total.
 */
export function AttrDeltaValue({ delta }: { delta?: ValueDelta | null }) {
  const { t } = useTranslation();
  return (
    <GrowingNumber
      showGain
      value={delta ? roundDelta(delta) : 0}
      format={(at) => (delta ? formatDelta(t, delta.type, at) : '0')}
    />
  );
}

interface AttrDeltaRowProps {
  attr: Attribute;
  delta?: ValueDelta | null;
  quality?: Quality | null;
  leading?: ReactNode;
  onClick?: () => void;
  nameClassName?: string;
  valueClassName?: string;
}

/**
 * The class names default to the color of `quality`. A caller that passes its own class replaces
 * this color instead of adding to it. Without `onClick`, the row shows no pointer cursor.
 */
export function AttrDeltaRow({
  attr,
  delta,
  quality,
  leading,
  onClick,
  nameClassName = QualityStyle.text(quality),
  valueClassName = QualityStyle.text(quality),
}: AttrDeltaRowProps) {
  const { t } = useTranslation();
  return (
    <div
      className={mergeClassNames('flex items-center justify-between gap-2', onClick && 'cursor-pointer')}
      {...pressProps(onClick)}
    >
      <span className="flex min-w-0 items-center gap-1">
        {leading}
        <span className={mergeClassNames('min-w-0 leading-tight hyphens-auto wrap-anywhere', nameClassName)}>
          <HyphenatedName text={AttributeRules.getName(t, attr)} />
        </span>
      </span>
      <span className={mergeClassNames('shrink-0 tabular-nums', valueClassName)}>
        <AttrDeltaValue delta={delta} />
      </span>
    </div>
  );
}

const SIZES = { base: 'text-base', sm: 'text-sm', xs: 'text-xs' };
const COLUMNS = { 1: 'grid-cols-1', 2: 'grid-cols-2', responsive: 'grid-cols-1 md:grid-cols-2' };

interface AttrListLayoutProps extends ComponentProps<'div'> {
  columns?: keyof typeof COLUMNS;
  layout?: 'grid' | 'inline';
  size?: keyof typeof SIZES;
}

/**
 * `columns` has an effect only in the grid layout. `className` comes last in the merge so that
 * callers can override the defaults, as the attribute grid does with `gap-y-0`.
 */
export const AttrListLayout = ({
  columns = 2,
  layout = 'grid',
  size = 'sm',
  className,
  ...props
}: AttrListLayoutProps) => (
  <div
    className={mergeClassNames(
      layout === 'grid' ? ['grid gap-x-6 gap-y-1', COLUMNS[columns]] : 'flex flex-wrap gap-x-4 gap-y-1',
      SIZES[size],
      className,
    )}
    {...props}
  />
);

interface AttrDeltaListProps extends Omit<AttrListLayoutProps, 'children'> {
  /**
   * The same attribute may occur more than once, for example as a flat and a percentage delta, so
   * the row keys also contain the index. `qualities` is matched by that index and must have the
   * same order.
   */
  deltas: readonly (ValueDelta & { attr: Attribute })[];
  /** The quality of each row, which sets its color. */
  qualities?: readonly Quality[];
}

export const AttrDeltaList = ({ deltas, qualities, ...props }: AttrDeltaListProps) => (
  <AttrListLayout {...props}>
    {deltas.map((delta, index) => (
      <AttrDeltaRow
        key={`${delta.attr}-${index}`}
        attr={delta.attr}
        delta={delta}
        quality={qualities?.[index]}
      />
    ))}
  </AttrListLayout>
);

interface CombatPowerBadgeProps {
  value: number;
  format?: 'separated' | 'average';
  /** The badge gets the next color each time the combat power rises by this amount. */
  qualityStep?: number;
  className?: string;
}

export const CombatPowerBadge = observer(function CombatPowerBadge({
  value,
  format = 'separated',
  qualityStep = 300_000,
  className,
}: CombatPowerBadgeProps) {
  const { t } = useTranslation();
  // With the default step, a value of 650_000 gives floor(2.17) = 2, which is used directly as a
  // `Quality`. This relies on consecutive enum values. The minimum keeps very high values at
  // `Quality.artifact`.
  const quality: Quality = Math.min(Math.floor(value / qualityStep), Quality.artifact);
  return (
    <span
      data-testid="combat-power"
      className={mergeClassNames(
        'gain-after inline-flex items-center gap-1',
        QualityStyle.text(quality),
        className,
      )}
    >
      <Icon icon="icon-swords" className="size-4" />
      <ScreenReaderText>{t.enum.leaderboardType[LeaderboardType.combatPower].name}</ScreenReaderText>
      <GrowingNumber
        showGain
        value={value}
        format={(at) => (format === 'separated' ? formatNumber(t, at) : formatCompact(t, at))}
      />
    </span>
  );
});
