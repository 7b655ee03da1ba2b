import { Palette } from 'lucide-react';
import { Suspense, lazy, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { recoverMissingCode } from '@/kit/missing-code';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';

const loadSettings = async () => ({ default: (await import('./look-settings')).LookSettings });
const LookSettings = lazy(loadSettings);

/** The look of the game, for pages on which there are no settings yet. */
export function ThemePopover() {
  const [open, setOpen] = useState(false);
  const change = (next: boolean) => {
    if (next) loadSettings().then(() => setOpen(true), recoverMissingCode);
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
        <Suspense fallback={<div className="h-96" />}>
          <LookSettings />
        </Suspense>
      </PanelPopoverContent>
    </Popover>
  );
}
