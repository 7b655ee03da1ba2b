/*
 * Stacks the display switches above the theme panel, with a line between the two groups.
 */
import { Separator } from '@/kit/separator';
import { DisplaySwitches } from './display-switches';
import { ThemePanel } from './theme-panel';

export const DisplayAndThemeSettings = () => (
  <div className="flex flex-col gap-4">
    <DisplaySwitches />
    <Separator />
    <ThemePanel />
  </div>
);
