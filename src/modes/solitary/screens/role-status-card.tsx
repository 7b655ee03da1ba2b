/*
 * Draws one fighter as a button: the portrait with a label or star row at its lower edge, the
 * name, and bars for health and energy. It reads no store; the caller passes all values and
 * handles the tap.
 */
import { HealthEnergyBars } from '@/battle/ui/health-energy-bars';
import { HeroRules } from '@/hero/hero-rules';
import type { HeroCfg } from '@/hero/tables/hero-config';
import { useTranslation } from '@/i18n-shared';
import { Icon } from '@/kit/icon';
import { Spoken } from '@/kit/spoken';
import { StarRow } from '@/kit/tiles';

interface RoleStatusCardProps {
  cfg: HeroCfg;
  level: number;
  healthRatio: number;
  energyRatio: number;
  /**
   * Shows the label for the player's own character instead of the star row.
   */
  isCharacter?: boolean;
  /** Looks towards the start of the row. */
  flip?: boolean;
  onClick: () => void;
}

/** A fighter between two fights; it stands as it will in the next. */
export function RoleStatusCard({
  cfg,
  level,
  healthRatio,
  energyRatio,
  isCharacter = false,
  flip = false,
  onClick,
}: RoleStatusCardProps) {
  const { t } = useTranslation();
  // In left-to-right layouts the start of the row is on the left, so `flip` mirrors the icon. In
  // right-to-left layouts the start is on the right, and `rtl:scale-x-100` cancels the mirroring.
  return (
    <button type="button" data-testid="role-status-card" className="battle-card w-full" onClick={onClick}>
      <span className="relative block aspect-square">
        <span className="battle-portrait block" data-side={flip ? 'top' : 'bottom'}>
          <Icon icon={cfg.icon} className={flip ? '-scale-x-100 rtl:scale-x-100' : undefined} />
        </span>
        <span className="absolute inset-x-0 -bottom-1 z-1 flex justify-center">
          {isCharacter ? (
            <span className="rounded-sm bg-black/70 px-2 text-xs">{t.ui.player.me}</span>
          ) : (
            <StarRow star={cfg.star} className="w-full" />
          )}
        </span>
      </span>
      <Spoken>{HeroRules.getName(t, cfg.baseId)}</Spoken>
      <HealthEnergyBars level={level} healthRatio={healthRatio} energyRatio={energyRatio} />
    </button>
  );
}
