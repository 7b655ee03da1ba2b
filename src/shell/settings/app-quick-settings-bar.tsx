/*
 * Draws a row of small buttons at the top of the screen for app updates, sound, theme and
 * language. Sound is switched directly in the local config, whereas the update button opens a page
 * and carries a dot driven by the update manager.
 */
import { Download, Volume2, VolumeX } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { DEFAULT_LOCAL_CONFIG, MUTED_VOLUMES, useConfig } from '@/core/local-config';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { updateManager } from '../update/update-manager';
import { LanguageButton } from './language-button';
import { ThemePopover } from './theme-popover';

function SoundButton() {
  const { config, setConfig } = useConfig();
  // The game music alone decides what the button shows. With music at 0 and effects at 5 it counts
  // as off, and a tap then sets the default volumes, not the earlier ones.
  const on = config.volume.bgmGame > 0;
  return (
    <CircleButton
      size="sm"
      aria-label={useTranslation().t.ui.settings.audio.bgmGame}
      aria-pressed={on}
      vectorIcon={on ? Volume2 : VolumeX}
      onClick={() => setConfig({ volume: on ? MUTED_VOLUMES : DEFAULT_LOCAL_CONFIG.volume })}
    />
  );
}

/** Contains the settings that are available before signing in. */
export const AppQuickSettingsBar = observer(function AppQuickSettingsBar() {
  return (
    <header className="absolute inset-x-0 top-0 flex items-center justify-end gap-2.5 px-3 pt-[calc(var(--safe-top)+0.625rem)]">
      <CircleButton
        size="sm"
        aria-label={useTranslation().t.ui.release.app.label}
        vectorIcon={Download}
        onClick={() => navigateTo(ROUTES.PAGE_APP_UPDATE)}
      >
        <AttentionDot value={updateManager.attention} />
      </CircleButton>
      <SoundButton />
      <ThemePopover />
      <LanguageButton variant="ghost" className="px-2 text-outline" />
    </header>
  );
});
