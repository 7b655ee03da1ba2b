/*
 * Offers all tabs of a store as a radio menu behind an icon button, with the same labels as the
 * tabs themselves. It holds no selection of its own: the mark follows `tabsStore.tab`, and a
 * choice goes to `onChoose`, so nothing changes until the caller updates the store.
 */
import { Menu } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuRadioGroup,
  DropdownMenuRadioItem,
  DropdownMenuTrigger,
} from '@/kit/dropdown-menu';
import type { TabsStore } from './tabs-store';

interface TabMenuProps {
  tabsStore: TabsStore;
  side: 'top' | 'bottom';
  /**
   * Receives the tab as a string, even if its definition has a number. The store's `tab` is a
   * string too, so the menu values must be converted to match it.
   */
  onChoose(tab: string): void;
}

export const TabMenu = observer(function TabMenu({ tabsStore, side, onChoose }: TabMenuProps) {
  const { t } = useTranslation();
  return (
    <DropdownMenu>
      <DropdownMenuTrigger asChild>
        <Button
          variant="ghost"
          size="icon"
          aria-label={t.ui.comp.tabMenu}
          data-testid="scrollable-tabs-menu-trigger"
        >
          <Menu />
        </Button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end" side={side}>
        <DropdownMenuRadioGroup value={tabsStore.tab} onValueChange={onChoose}>
          {tabsStore.defs.map(({ tab, render }) => (
            <DropdownMenuRadioItem key={tab} value={String(tab)}>
              {render(t, tabsStore.isActive(tab))}
            </DropdownMenuRadioItem>
          ))}
        </DropdownMenuRadioGroup>
      </DropdownMenuContent>
    </DropdownMenu>
  );
});
