/*
 * Builds the faction, quality and star filters above or below a hero list. `HeroFilterBar` derives
 * the options from the given configurations and writes each choice back to the store, whose
 * observable fields then render the bar again. `HeroSelectionFilterBar` adapts it to a
 * `HeroSelectionStore` by passing the options that this store allows. A filter without a real
 * choice is left out.
 */
import { observer } from 'mobx-react-lite';
import { ALL_FACTIONS } from '@/hero/factions';
import { HeroRules } from '@/hero/hero-rules';
import type { HeroCfgFilters } from '@/hero/selection/hero-cfg-filters';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { MultiSelectFilter } from '@/kit/multi-select-filter';
import { QualityFilter } from '@/kit/quality-filter';
import { StarRow } from '@/kit/tiles';
import type { FactionType } from '@/proto-enums';

interface FilterProps<T> {
  candidates: readonly T[];
  /**
   * Null means that the filter is inactive. `isUseful` treats a list, even an empty one, as
   * active.
   */
  selected: readonly T[] | null;
  /**
   * Undefined removes the filter.
   */
  onSelect: (values: T[] | undefined) => void;
}

/** A filter with a single option is useless, but players must be able to remove an active filter. */
const isUseful = (candidates: readonly unknown[], selected: readonly unknown[] | null) =>
  candidates.length > 1 || !!selected;

/** Offers only single factions. `FactionType` also contains groups of factions. */
export function FactionFilter({ candidates, selected, onSelect }: FilterProps<FactionType>) {
  const { t } = useTranslation();
  // Filtering `ALL_FACTIONS`, not `candidates`, gives the options a fixed order and drops
  // duplicates.
  const plain = ALL_FACTIONS.filter((faction) => candidates.includes(faction));
  // An empty list also ends here, which is how a store without faction candidates hides this
  // filter.
  if (plain.length < 2) return null;
  return (
    <MultiSelectFilter
      size="xs"
      aria-label={t.ui.hero.material.factions}
      icon={<Icon icon="faction-1102" className="w-5" />}
      options={plain.map((faction) => ({
        value: faction,
        label: HeroRules.factionName(t, faction),
        icon: <Icon icon={`faction-${1000 + faction}`} className="w-5 shrink-0" />,
      }))}
      selected={selected}
      setSelected={onSelect}
    />
  );
}

export function StarFilter({ candidates, selected, onSelect }: FilterProps<number>) {
  const { t } = useTranslation();
  // If all heroes have 5 stars, `[5]` offers no choice and nothing is shown. If 5 is already
  // selected, the filter stays so that the player can clear it.
  if (!isUseful(candidates, selected)) return null;
  return (
    <MultiSelectFilter
      size="xs"
      aria-label={t.ui.hero.star.label}
      icon={<Icon icon="star-1001" className="w-5" />}
      options={candidates.map((star) => ({
        value: star,
        label: t.ui.hero.star.level(star),
        keywords: [String(star)],
        icon: <StarRow star={star} className="w-16 shrink-0" />,
      }))}
      selected={selected}
      setSelected={onSelect}
    />
  );
}

/**
 * The comparator is needed because the default sort compares numbers as text and puts 10 before 9:
 * `[10, 9, 10]` becomes `[9, 10]`. The spread creates a new array, so the input isn't reordered.
 */
const sortedUnique = <T extends number>(values: readonly T[]) => [...new Set(values)].sort((a, b) => a - b);

interface HeroFilterBarProps {
  /**
   * Only the members that the bar uses, so that both `HeroCfgFilters` and `HeroSelectionStore`
   * fit.
   */
  store: Pick<
    HeroCfgFilters,
    'factions' | 'qualities' | 'stars' | 'setFactions' | 'setQualities' | 'setStars'
  >;
  /** The filters only offer the qualities and stars of these heroes. */
  cfgs: readonly HeroCfg[];
  /**
   * If omitted, all factions are offered. An empty list hides the faction filter instead.
   */
  factions?: readonly FactionType[];
  className?: string;
}

export const HeroFilterBar = observer(function HeroFilterBar({
  store,
  cfgs,
  factions = ALL_FACTIONS,
  className,
}: HeroFilterBarProps) {
  const qualities = sortedUnique(cfgs.map(({ quality }) => quality));
  return (
    <div className={mergeClassNames('flex flex-wrap items-center gap-2 max-[330px]:gap-1', className)}>
      <FactionFilter
        candidates={factions}
        selected={store.factions}
        onSelect={(chosen) => void store.setFactions(chosen)}
      />
      {isUseful(qualities, store.qualities) && (
        <QualityFilter
          candidates={qualities}
          selected={store.qualities}
          onSelect={(chosen) => void store.setQualities(chosen)}
        />
      )}
      <StarFilter
        candidates={sortedUnique(cfgs.map(({ star }) => star))}
        selected={store.stars}
        onSelect={(chosen) => void store.setStars(chosen)}
      />
    </div>
  );
});

/**
 * The options come from `original`, not from the `candidates` that the grid shows. An empty
 * `starCandidates` means no limit. With `[5]`, 4-star heroes add neither their star nor their
 * quality to the options.
 */
export const HeroSelectionFilterBar = observer(({ store }: { store: HeroSelectionStore }) => {
  const { original, starCandidates, factionCandidates } = store;
  const cfgs = original.map(({ cfg }) => cfg);
  return (
    <HeroFilterBar
      store={store}
      cfgs={starCandidates.length ? cfgs.filter(({ star }) => starCandidates.includes(star)) : cfgs}
      factions={factionCandidates}
    />
  );
});
