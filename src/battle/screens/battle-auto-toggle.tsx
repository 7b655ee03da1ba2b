import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { runningBattles } from '../running-battles';

interface BattleAutoToggleProps {
  auto: boolean;
  countdown: number;
  disabled?: boolean;
  setAuto(on: boolean): void;
}

/** Can't be switched on while another battle is starting, because both would use up an attempt. */
export const BattleAutoToggle = observer(function BattleAutoToggle({
  auto,
  countdown,
  disabled,
  setAuto,
}: BattleAutoToggleProps) {
  const { t } = useTranslation();
  const label = auto ? t.ui.battle.autoStop : t.ui.battle.auto;
  return (
    <Button
      data-testid="battle-auto-toggle"
      variant={auto ? 'warning' : 'outline'}
      aria-pressed={auto}
      disabled={disabled || (!auto && runningBattles.any)}
      aria-label={label}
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
});
