/*
 * Shows the set that a piece of gear belongs to: its four pieces, with those not worn in grey, and
 * the bonuses for wearing several of them. The worn ids are matched against the ids of the set,
 * and the resulting count decides which bonuses are marked as reached. For gear without a set it
 * renders nothing.
 */
import { resolve } from '@/core/container';
import { AttrDeltaList } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Separator } from '@/kit/separator';
import { metClass } from '@/rules/ui/met-class';
import { GearHelper } from '../gear-helper';
import { GearConfig } from '../tables/gear-config';
import { GearSetConfig } from '../tables/gear-sets';
import { GearCell } from './gear-cell';

interface GearSetBonusBlockProps {
  cfgId: number;
  /** All gear that the hero wears. */
  gearCfgIds?: readonly number[];
}

export function GearSetBonusBlock({ cfgId, gearCfgIds = [] }: GearSetBonusBlockProps) {
  const { t } = useTranslation();
  const set = resolve(GearSetConfig).cfgByGearId(cfgId);
  if (!set) return null;
  // Counts pieces of the set and not entries of `gearCfgIds`, so an id that occurs twice counts
  // once.
  const worn = set.cfgIds.filter((id) => gearCfgIds.includes(id)).length;
  return (
    <section className="flex flex-col gap-3" data-testid="gear-set">
      <Separator>{GearHelper.setName(t, set.id)}</Separator>
      <div className="mx-auto grid w-full max-w-72 grid-cols-4 gap-3">
        {set.cfgIds.map((id) => (
          <div key={id} className={mergeClassNames(!gearCfgIds.includes(id) && 'opacity-60 grayscale')}>
            <GearCell cfg={resolve(GearConfig).cfg(id)} />
          </div>
        ))}
      </div>
      {set.attrs.map((deltas, index) => {
        // One piece gives no bonus, so its row is left out. The empty entry is skipped here and
        // not filtered out before, because the index must still match the number of pieces.
        if (!deltas.length) return null;
        const pieces = index + 1;
        // With three pieces worn, the rows show 2 of 2, 3 of 3 and 3 of 4. `Math.min` below
        // prevents 3 of 2.
        const met = worn >= pieces;
        return (
          <div key={pieces} className="flex items-baseline gap-3 text-sm">
            <span className={mergeClassNames('shrink-0', metClass(met))}>
              ({t.tpl.fraction(Math.min(worn, pieces), pieces)})
            </span>
            <AttrDeltaList
              deltas={deltas}
              columns={1}
              className={mergeClassNames('flex-1', !met && 'text-muted-foreground')}
            />
          </div>
        );
      })}
    </section>
  );
}
