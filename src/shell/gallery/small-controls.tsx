/*
 * Lines up the small controls in one wrapping row: a dropdown menu, help tips, switches, code
 * inputs and a skeleton. State is kept only where typing has to work, in `Code`; the menu and the
 * switches get fixed or default values. Controls that can be disabled appear next to their enabled
 * form, so that the two can be compared.
 */
import { Settings, Trash2 } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/kit/button';
import {
  DropdownMenu,
  DropdownMenuCheckboxItem,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuLabel,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuSeparator,
  DropdownMenuSub,
  DropdownMenuSubContent,
  DropdownMenuSubTrigger,
  DropdownMenuTrigger,
} from '@/kit/dropdown-menu';
import { HelpTip } from '@/kit/help-tip';
import { InputOTP, InputOTPGroup, InputOTPSeparator, InputOTPSlot } from '@/kit/input-otp';
import { Skeleton } from '@/kit/skeleton';
import { Switch } from '@/kit/switch';

/**
 * Covers the kinds of menu item: plain, disabled, checkbox, radio and submenu. The checked item
 * and the radio value "a" are fixed props without change handlers, so choosing another item
 * doesn't move the selection. `asChild` makes the `Button` itself the trigger, which avoids a
 * button nested in a button.
 */
const Menu = () => (
  <DropdownMenu>
    <DropdownMenuTrigger asChild>
      <Button variant="outline" data-testid="open-dropdown">
        Menu
      </Button>
    </DropdownMenuTrigger>
    <DropdownMenuContent>
      <DropdownMenuLabel>Heading</DropdownMenuLabel>
      <DropdownMenuItem>
        <Settings /> Settings
      </DropdownMenuItem>
      <DropdownMenuItem disabled>
        <Trash2 /> Disabled
      </DropdownMenuItem>
      <DropdownMenuSeparator />
      <DropdownMenuCheckboxItem checked>Checked</DropdownMenuCheckboxItem>
      <DropdownMenuCheckboxItem>Unchecked</DropdownMenuCheckboxItem>
      <DropdownMenuRadioGroup value="a">
        <DropdownMenuRadioItem value="a">Selected</DropdownMenuRadioItem>
        <DropdownMenuRadioItem value="b">Other</DropdownMenuRadioItem>
      </DropdownMenuRadioGroup>
      <DropdownMenuSub>
        <DropdownMenuSubTrigger>More</DropdownMenuSubTrigger>
        <DropdownMenuSubContent>
          <DropdownMenuItem>Inside</DropdownMenuItem>
        </DropdownMenuSubContent>
      </DropdownMenuSub>
    </DropdownMenuContent>
  </DropdownMenu>
);

/**
 * The slot indexes run from 0 to 5 across both groups and have to match `maxLength`. A longer code
 * needs a higher limit and a slot for each new position. Every instance has its own value, so
 * typing in the enabled one leaves the disabled one as it is.
 */
const Code = ({ disabled }: { disabled?: boolean }) => {
  // Three of six characters fill slots 0 to 2, the whole first group, so filled and empty slots
  // show together.
  const [value, setValue] = useState('123');
  return (
    <InputOTP maxLength={6} value={value} onChange={setValue} disabled={disabled} aria-label="Code">
      <InputOTPGroup>
        <InputOTPSlot index={0} />
        <InputOTPSlot index={1} />
        <InputOTPSlot index={2} />
      </InputOTPGroup>
      <InputOTPSeparator />
      <InputOTPGroup>
        <InputOTPSlot index={3} />
        <InputOTPSlot index={4} />
        <InputOTPSlot index={5} />
      </InputOTPGroup>
    </InputOTP>
  );
};

/**
 * The first help tip gets its paragraphs through `texts`, the second through children, which shows
 * both ways to fill one. The switches without `disabled` hold their own state, starting from off
 * and from `defaultChecked`.
 */
export const SmallControls = () => (
  <div className="flex flex-wrap items-center gap-6">
    <Menu />
    <HelpTip texts={['Shards drop from every wave.', 'A second paragraph.']} />
    <HelpTip asButton>Help as a button</HelpTip>
    <Switch aria-label="Off" />
    <Switch defaultChecked aria-label="On" />
    <Switch disabled aria-label="Disabled" />
    <Code />
    <Code disabled />
    <Skeleton className="h-5 w-16" />
  </div>
);
