import {
  type ComponentType,
  Fragment,
  type ReactElement,
  type ReactNode,
  cloneElement,
  useState,
} from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { navigateTo } from '@/core/navigation';
import { mergeClassNames } from '@/kit/class-names';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from '@/kit/dropdown-menu';

export interface ActionMenuItem {
  label: ReactNode;
  icon?: ComponentType<{ className?: string }>;
  iconClassName?: string;
  attention?: boolean;
  href?: string;
  onClick?: () => void;
  className?: string;
  /** Draws a line above the item. */
  separator?: boolean;
}

interface DropdownActionMenuProps {
  trigger: ReactElement<{ className?: string }>;
  items: readonly ActionMenuItem[];
  align?: 'start' | 'center' | 'end';
  className?: string;
}

export function DropdownActionMenu({ trigger, items, align = 'end', className }: DropdownActionMenuProps) {
  const [open, setOpen] = useState(false);
  // The menu closes without an animation if the selected item opens another page.
  const [withoutAnimation, setWithoutAnimation] = useState(false);

  const changeOpen = (next: boolean) => {
    if (next) setWithoutAnimation(false);
    setOpen(next);
  };
  const select = ({ href, onClick }: ActionMenuItem) => {
    onClick?.();
    if (!href) return;
    setWithoutAnimation(true);
    void navigateTo(href);
  };

  return (
    <DropdownMenu open={open} onOpenChange={changeOpen}>
      <DropdownMenuTrigger asChild>
        {/* If the trigger shrank when pressed, the menu would move with it. */}
        {cloneElement(trigger, { className: mergeClassNames(trigger.props.className, 'active:scale-100') })}
      </DropdownMenuTrigger>
      <DropdownMenuContent
        align={align}
        className={mergeClassNames(withoutAnimation && 'animate-none!', className)}
      >
        {items.map((item, index) => (
          <Fragment key={index}>
            {item.separator && <DropdownMenuSeparator />}
            <DropdownMenuItem className={item.className} onSelect={() => select(item)}>
              <MenuItemContent {...item} />
            </DropdownMenuItem>
          </Fragment>
        ))}
      </DropdownMenuContent>
    </DropdownMenu>
  );
}

const MenuItemContent = ({ icon: ItemIcon, iconClassName, label, attention }: ActionMenuItem) => (
  <>
    {ItemIcon && (
      <ItemIcon className={mergeClassNames('text-muted-foreground rtl:-scale-x-100', iconClassName)} />
    )}
    <span className="truncate">{label}</span>
    {attention && (
      <span className="relative ms-auto size-3">
        <AttentionDot value />
      </span>
    )}
  </>
);
