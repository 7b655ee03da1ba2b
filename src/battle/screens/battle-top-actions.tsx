/*
 * Provides the actions for a battle that is being played: the log, the speed and skipping to the
 * end. A click on a speed changes only the local configuration, and the selector then passes the
 * value on to the battle store.
 */
import { FastForward } from 'lucide-react';
import { useEffect } from 'react';
import { useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { battleStore } from '../battle-store';
import { BattleLogButton } from '../log/battle-log-dialog';

/**
 * Each number is the label, the divisor for durations and the saved setting at once. If the saved
 * speed isn't listed, no button appears pressed.
 */
const SPEEDS = [1, 2, 3];

export function BattleSpeedSelector() {
  const { config, setConfig } = useConfig();
  const { battleSpeed } = config;
  // Also runs on mounting, so the store gets the saved speed without a click.
  useEffect(() => battleStore.setSpeed(battleSpeed), [battleSpeed]);
  return (
    <div className="flex gap-1">
      {SPEEDS.map((speed) => (
        <Button
          key={speed}
          size="sm"
          variant={speed === battleSpeed ? 'default' : 'outline'}
          aria-pressed={speed === battleSpeed}
          className="w-10 px-0"
          onClick={() => setConfig({ battleSpeed: speed })}
        >
          x{speed}
        </Button>
      ))}
    </div>
  );
}

export function BattleTopActions() {
  const { t } = useTranslation();
  return (
    <div className="flex items-center gap-2">
      <BattleLogButton />
      <BattleSpeedSelector />
      <AsyncButton
        size="sm"
        variant="outline"
        aria-label={t.ui.battle.skip}
        data-testid="battle-skip"
        onClick={() => battleStore.abort()}
      >
        <FastForward className="size-4" />
      </AsyncButton>
    </div>
  );
}
