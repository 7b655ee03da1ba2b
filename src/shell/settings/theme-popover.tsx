import { Palette } from 'lucide-react';
import { Suspense, lazy, useState } from 'react';
import { BackButtonPriority, useBackButtonClose } from '@/kit/back-button';
import { CircleButton } from '@/kit/circle-button';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';

const LookSettings = lazy(async () => ({ default: (await import('./look-settings')).LookSettings }));

/** The look of the game, for pages on which there are no settings yet. */
export function ThemePopover() {
  const [open, setOpen] = useState(false);
  useBackButtonClose({
    enabled: open,
    onClose: () => setOpen(false),
    priority: BackButtonPriority.popover,
  });
  return (
    <Popover open={open} onOpenChange={setOpen}>
      <PopoverTrigger asChild>
        <CircleButton size="sm" aria-label="theme" vectorIcon={Palette} />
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
