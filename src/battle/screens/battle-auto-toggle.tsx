import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';

interface BattleAutoToggleProps {
  auto: boolean;
  countdown: number;
  disabled?: boolean;
  setAuto(on: boolean): void;
}

export function BattleAutoToggle({ auto, countdown, disabled, setAuto }: BattleAutoToggleProps) {
  const { t } = useTranslation();
  const label = auto ? t.ui.battle.autoStop : t.ui.battle.auto;
  return (
    <Button
      data-testid="battle-auto-toggle"
      variant={auto ? 'warning' : 'outline'}
      aria-pressed={auto}
      aria-label={label}
      disabled={disabled}
      onClick={() => setAuto(!auto)}
    >
      {auto ? (
        <span className="tabular-nums">
          {label} · {countdown.toFixed(1)}s
        </span>
      ) : (
        label
      )}
    </Button>
  );
}
