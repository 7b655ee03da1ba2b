/*
 * Shows the combat power, level and attributes of a mob. The attributes are calculated once per
 * render and feed both the badge and the grids, so the two cannot disagree. The menu drawer and
 * the detail dialog both embed it.
 */
import { ATTRIBUTE_GROUPS } from '@/hero/attributes/attribute-table';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { type Mob, NpcRules } from '@/hero/npc-rules';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { Separator } from '@/kit/separator';

const { character, primary, secondary, extra } = ATTRIBUTE_GROUPS;
/**
 * The order here is the order on screen, with a separator before each group except the first.
 */
const MOB_ATTR_SECTIONS = [character, primary, secondary, extra];

export function MobStats({ npc }: { npc: Mob }) {
  const { t } = useTranslation();
  const attrs = NpcRules.calcMobAttrs(npc);
  return (
    <div className="space-y-2 pb-3">
      <div className="flex items-center justify-center gap-4">
        <CombatPowerBadge value={calcCombatPower(attrs)} />
        <span>
          {t.ui.word.level} {npc.level}
        </span>
      </div>
      {MOB_ATTR_SECTIONS.map((list, index) => (
        <div key={index} className="space-y-2">
          {index > 0 && <Separator />}
          <AttrGrid attrs={attrs} list={list} />
        </div>
      ))}
    </div>
  );
}
