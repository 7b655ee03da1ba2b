/*
 * Offers two round buttons that switch battle settings in the local configuration. They keep no
 * state of their own: icon, label and the next click all follow from the current configuration, so
 * a change made elsewhere shows here too.
 */
import { Flame, Volume2, VolumeX } from 'lucide-react';
import { DEFAULT_LOCAL_CONFIG, useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';

/** Mutes music and sounds, but only during battles. */
export function BattleSoundToggle() {
  const { t } = useTranslation();
  const { config, setConfig } = useConfig();
  // One audible volume is enough to count as on. With music at 0 and effects at 0.5, a click
  // therefore mutes both.
  const on = config.volume.bgmBattle > 0 || config.volume.effectBattle > 0;
  // Muting overwrites both volumes with 0, so unmuting has no earlier values to return to and
  // takes the defaults.
  const { bgmBattle, effectBattle } = DEFAULT_LOCAL_CONFIG.volume;
  return (
    <CircleButton
      size="sm"
      vectorIcon={on ? Volume2 : VolumeX}
      aria-label={on ? t.ui.battle.audio.mute : t.ui.battle.audio.unmute}
      onClick={() =>
        setConfig({ volume: on ? { bgmBattle: 0, effectBattle: 0 } : { bgmBattle, effectBattle } })
      }
    />
  );
}

/**
 * Accepts `className` like the Lucide icons, so it can be used as a `vectorIcon` too.
 */
const FlameOffIcon = ({ className }: { className?: string }) => (
  <span className={`relative ${className}`}>
    <Flame className="size-full opacity-60" />
    <span className="absolute inset-x-0 top-1/2 h-0.5 rotate-45 bg-current" />
  </span>
);

export function BattleSceneToggle() {
  const { t } = useTranslation();
  const { config, setConfig } = useConfig();
  const on = config.animation.battleScene;
  return (
    <CircleButton
      size="sm"
      vectorIcon={on ? Flame : FlameOffIcon}
      aria-label={on ? t.ui.battle.sceneAnimation.disable : t.ui.battle.sceneAnimation.enable}
      onClick={() => setConfig({ animation: { battleScene: !on } })}
    />
  );
}
