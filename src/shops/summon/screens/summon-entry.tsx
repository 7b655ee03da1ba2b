/*
 * Draws the section for one kind of summon, with a countdown to the next free summon, a preview of
 * the rewards and a button for each type. The first type stands for the whole section: it supplies
 * the name, description, countdown, rewards and unlock condition. As long as the condition is not
 * met, the section lists it above the buttons.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { CountdownChip } from '@/kit/countdown-chip';
import { Icon } from '@/kit/icon';
import { SectionEntry } from '@/kit/section-entry';
import type { SummonType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { ConditionList } from '@/rules/ui/condition-list';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { SummonTypeNames, previewGains } from '../summon-rules';
import { summonStore } from '../summon-store';
import { SummonTypeConfig } from '../tables/summon-type-config';
import { SummonButton } from './summon-button';

interface SummonEntryProps {
  /** The type for summoning one hero and, if it exists, the type for summoning ten at once. */
  types: readonly [SummonType, ...SummonType[]];
  icon?: string;
  titleClass?: string;
}

export const SummonEntry = observer(function SummonEntry({ types, icon, titleClass }: SummonEntryProps) {
  const { t } = useTranslation();
  // The tuple type guarantees a first entry, so `type` needs no check. `map` returns an ordinary
  // array without this guarantee, which is why `cfg` is used with `!` below.
  const [type] = types;
  const cfgs = types.map((each) => resolve(SummonTypeConfig).cfg(each));
  const [cfg] = cfgs;
  // The result applies to all buttons of the section, including the one for ten summons.
  const unlocked = conditionStore.satisfy(cfg!.cond);
  // An empty description leaves out the whole paragraph.
  const desc = SummonTypeNames.typeDesc(t, type);
  return (
    <SectionEntry
      title={
        <span className="flex items-center gap-1.5">
          {icon && <Icon icon={icon} className="w-6" />}
          {SummonTypeNames.typeName(t, type)}
        </span>
      }
      titleClassName={titleClass}
      aside={
        <div className="flex items-center gap-2">
          <CountdownChip endAt={summonStore.nextFreeAt(type)} />
          <RewardsIconButton size="sm" gain={previewGains(cfg!)} />
        </div>
      }
    >
      {!unlocked && <ConditionList cond={cfg!.cond} className="justify-center" />}
      {desc && <p className="text-center text-sm">{desc}</p>}
      <div className={cfgs.length > 1 ? 'grid grid-cols-[minmax(0,1fr)_minmax(0,1.25fr)] gap-3' : 'grid'}>
        {cfgs.map((each) => (
          <SummonButton key={each.type} cfg={each} disabled={!unlocked} />
        ))}
      </div>
    </SectionEntry>
  );
});
