/*
 * Provides the rows for page animation, interface scale, home brightness, interface animation and
 * dark mode. Each row reads its value from the local config and writes back just its own field, so
 * `setConfig` has to merge nested objects. The page animation uses a select, while the others use
 * the shared percent and switch rows.
 */
import { type PageAnimation, useConfig } from '@/core/local-config';
import { useTranslation } from '@/i18n-shared';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/kit/select';
import { PercentSetting, SettingRow, SettingsGrid, SwitchSetting } from './setting-row';

/**
 * Maps each stored value to the key of its text. `satisfies` makes the build fail if a
 * `PageAnimation` has no entry, and `as const` keeps the exact keys, so the lookup in the texts is
 * type-checked.
 */
const PAGE_ANIMATION_LABEL_KEYS = {
  off: 'off',
  auto: 'auto',
  ios: 'slideSideways',
  md: 'fadeUp',
} as const satisfies Record<PageAnimation, string>;
/**
 * String keys keep the order in which they are written, so the menu offers off, auto, ios, md.
 */
const PAGE_ANIMATIONS = Object.keys(PAGE_ANIMATION_LABEL_KEYS) as PageAnimation[];

/**
 * `labelId` comes from the surrounding `SettingRow` and gives the select its accessible name, as
 * the trigger itself shows only the current value.
 */
function PageAnimationSelect({ labelId }: { labelId: string }) {
  const { page: texts } = useTranslation().t.ui.settings.animation;
  const { config, setConfig } = useConfig();
  return (
    <Select
      value={config.animation.page}
      onValueChange={(page: PageAnimation) => setConfig({ animation: { page } })}
    >
      <SelectTrigger aria-labelledby={labelId}>
        <SelectValue />
      </SelectTrigger>
      <SelectContent>
        {PAGE_ANIMATIONS.map((value) => (
          <SelectItem key={value} value={value}>
            {texts[PAGE_ANIMATION_LABEL_KEYS[value]]}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
}

/** With `embedded`, returns only the rows, for use inside another `SettingsGrid`. */
export function DisplaySwitches({ embedded = false }: { embedded?: boolean }) {
  const { settings } = useTranslation().t.ui;
  const { config, setConfig } = useConfig();
  const { animation, ui } = config;
  const rows = (
    <>
      <SettingRow label={settings.animation.page.label}>
        {(labelId) => <PageAnimationSelect labelId={labelId} />}
      </SettingRow>
      <PercentSetting
        label={settings.uiScale}
        min={70}
        max={110}
        value={ui.scale}
        onChange={(scale) => setConfig({ ui: { scale } })}
      />
      <PercentSetting
        label={settings.homeBrightness}
        min={40}
        max={100}
        value={ui.homeBrightness}
        onChange={(homeBrightness) => setConfig({ ui: { homeBrightness } })}
      />
      <SwitchSetting
        label={settings.animation.ui}
        on={animation.ui}
        onChange={(on) => setConfig({ animation: { ui: on } })}
      />
      <SwitchSetting
        label={settings.darkMode}
        on={ui.darkMode}
        onChange={(darkMode) => setConfig({ ui: { darkMode } })}
      />
    </>
  );
  // An outer grid already lays out embedded rows, so a second one would nest them.
  return embedded ? rows : <SettingsGrid>{rows}</SettingsGrid>;
}
