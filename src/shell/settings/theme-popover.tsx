/*
 * Opens a popover whose content is loaded on demand. The open state is controlled here, so a click
 * first loads the code and only then opens the popover, which never appears empty.
 */
import { Palette } from 'lucide-react';
import { type ComponentType, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { recoverMissingCode } from '@/kit/missing-code';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';

/** Shows the display and theme settings on pages such as the sign-in page, where the settings page isn't available. */
export function ThemePopover() {
  const [open, setOpen] = useState(false);
  const [Settings, setSettings] = useState<ComponentType>();
  // The component is wrapped in a function because React calls a function passed to a state
  // setter; unwrapped, it would be run as an updater and its result stored.
  const loadAndOpen = async () => {
    const { DisplayAndThemeSettings } = await import('./display-and-theme-settings');
    setSettings(() => DisplayAndThemeSettings);
    setOpen(true);
  };
  // If loading fails, `open` stays false and the error goes to `recoverMissingCode`. Closing needs
  // no loading.
  const change = (next: boolean) => {
    if (next) loadAndOpen().catch(recoverMissingCode);
    else setOpen(false);
  };
  return (
    <Popover open={open} onOpenChange={change}>
      <PopoverTrigger asChild>
        <CircleButton size="sm" aria-label={useTranslation().t.ui.theme.title.label} vectorIcon={Palette} />
      </PopoverTrigger>
      <PanelPopoverContent
        align="end"
        className="max-h-(--radix-popover-content-available-height) w-[min(24rem,calc(100vw-1rem))] overflow-y-auto"
      >
        {Settings && <Settings />}
      </PanelPopoverContent>
    </Popover>
  );
}
