import { observer } from 'mobx-react-lite';
import { ALL_FACTIONS } from '@/hero/factions';
import { HeroRules } from '@/hero/hero-rules';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { MultiSelectFilter } from '@/kit/multi-select-filter';
import { QualityFilter } from '@/kit/quality-filter';
import { StarRow } from '@/kit/tiles';
import type { FactionType } from '@/proto-enums';

interface FilterProps<T> {
  candidates: readonly T[];
  selected: readonly T[] | null;
  onSelect: (values: T[] | undefined) => void;
}

/** Groups of factions are no choice of their own. */
export function FactionFilter({ candidates, selected, onSelect }: FilterProps<FactionType>) {
  const { t } = useTranslation();
  const plain = ALL_FACTIONS.filter((faction) => candidates.includes(faction));
  if (!plain.length) return null;
  return (
    <MultiSelectFilter
      size="xs"
      aria-label={t.ui.hero.material.factions}
      icon={<Icon icon="faction-1100" className="w-5" />}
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
  if (!candidates.length) return null;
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

const rising = (values: readonly number[]) => [...new Set(values)].sort((a, b) => a - b);

/** Narrows the heroes on offer down to some factions, qualities and stars. */
export const HeroFilterBar = observer(function HeroFilterBar({ store }: { store: HeroSelectionStore }) {
  const { original, starCandidates } = store;
  const stars = rising(original.map(({ cfg }) => cfg.star));
  return (
    <div className="flex flex-wrap items-center gap-2">
      <FactionFilter
        candidates={store.factionCandidates}
        selected={store.factions}
        onSelect={(factions) => store.setFactions(factions)}
      />
      <QualityFilter
        candidates={rising(original.map(({ cfg }) => cfg.quality))}
        selected={store.qualities}
        onSelect={(qualities) => store.setQualities(qualities)}
      />
      <StarFilter
        candidates={starCandidates.length ? stars.filter((star) => starCandidates.includes(star)) : stars}
        selected={store.stars}
        onSelect={(chosen) => store.setStars(chosen)}
      />
    </div>
  );
});
