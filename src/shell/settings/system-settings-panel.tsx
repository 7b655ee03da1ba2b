/*
 * Lays out the system tab as four sections: interface, game, audio and theme. Most controls live
 * in their own components; this code arranges them and adds the two game switches and the reset
 * buttons. Switches read from the local config and write back through `setConfig`, so no local
 * copy of a setting can differ from the stored one.
 */
import type { ReactNode } from 'react';
import { useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { SectionEntry } from '@/kit/section-entry';
import { PageContent } from '@/page';
import { AudioSettings, useResetVolumes } from './audio-settings';
import { DisplaySwitches } from './display-switches';
import { LanguageButton } from './language-button';
import { SettingRow, SettingsGrid, SwitchSetting } from './setting-row';
import { ThemePanel, useResetTheme } from './theme-panel';

const ResetButton = ({ onClick, children }: { onClick(): void; children: ReactNode }) => (
  <Button variant="outline" size="sm" onClick={onClick}>
    {children}
  </Button>
);

/**
 * Each switch sends a patch with just its own key, for example `{ animation: { battleScene: false
 * } }`, and not the whole config. A change therefore doesn't write back old values of other
 * settings.
 */
function GameSettings() {
  const { settings } = useTranslation().t.ui;
  const { config, setConfig } = useConfig();
  return (
    <SettingsGrid>
      <SwitchSetting
        label={settings.animation.battleScene}
        on={config.animation.battleScene}
        onChange={(battleScene) => setConfig({ animation: { battleScene } })}
      />
      <SwitchSetting
        label={settings.adventure.ignoreAutoWalkAcceptableQuest}
        on={config.adventure.ignoreAutoWalkAcceptableQuest}
        onChange={(on) => setConfig({ adventure: { ignoreAutoWalkAcceptableQuest: on } })}
      />
    </SettingsGrid>
  );
}

/** These settings are stored on the device, not in the account. */
export function SystemSettingsPanel() {
  const { audio, system } = useTranslation().t.ui.settings;
  // The reset hooks run on each render, as React requires, but only return functions; the reset
  // itself happens on click. The theme section has its reset button in the footer, so `ThemePanel`
  // hides its header, which contains another one.
  const resetVolumes = useResetVolumes();
  const resetTheme = useResetTheme();
  return (
    <PageContent data-perf-ready="settings-system" columnClassName="flex flex-col gap-5">
      <SectionEntry title={system.sections.interface}>
        <SettingsGrid>
          <SettingRow label={system.language}>
            {() => <LanguageButton hideIcon className="max-w-full justify-self-start px-3" />}
          </SettingRow>
          <DisplaySwitches embedded />
        </SettingsGrid>
      </SectionEntry>
      <SectionEntry title={system.sections.game}>
        <GameSettings />
      </SectionEntry>
      <SectionEntry
        title={audio.label}
        footer={<ResetButton onClick={resetVolumes}>{system.resetToDefault}</ResetButton>}
      >
        <AudioSettings />
      </SectionEntry>
      <SectionEntry
        title={system.sections.theme}
        footer={<ResetButton onClick={resetTheme}>{system.resetToDefault}</ResetButton>}
      >
        <ThemePanel hideHeader />
      </SectionEntry>
    </PageContent>
  );
}
