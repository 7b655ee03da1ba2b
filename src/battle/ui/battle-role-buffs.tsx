import { observer } from 'mobx-react-lite';
import { Icon } from '@/kit/icon';
import type { BattleRole } from '../model/battle-role';

/** Counts buffs by icon, because several types of buffs can share one. */
function countBuffIcons({ buffs }: Pick<BattleRole, 'buffs'>): [icon: string, count: number][] {
  const counts = new Map<string, number>();
  for (const { cfg } of buffs) if (cfg.icon) counts.set(cfg.icon, (counts.get(cfg.icon) ?? 0) + 1);
  return [...counts].toSorted(([a], [b]) => a.localeCompare(b));
}

/**
 * The icons of a fighter's buffs. Their row has the same height even without buffs. If the card is too narrow, icons
 * overlap.
 */
export const BattleRoleBuffs = observer(function BattleRoleBuffs({ role }: { role: BattleRole }) {
  return (
    <div className="battle-buffs" data-testid="battle-role-buffs">
      {countBuffIcons(role).map(([icon, count]) => (
        <span key={icon} className="relative h-3.5 w-3.5 min-w-0 last:flex-none md:h-4 md:w-4">
          <Icon icon={icon} className="w-3.5 md:w-4" />
          <span className="absolute -end-0.5 -bottom-0.5 z-1 text-2xs leading-none font-bold text-white text-outline">
            {count}
          </span>
        </span>
      ))}
    </div>
  );
});
