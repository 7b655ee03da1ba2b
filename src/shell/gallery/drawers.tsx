/*
 * Two gallery buttons open sample drawers through `openDialog`, the same call that the dialog
 * samples use, so a drawer also gets its `dismiss` as a prop. `List` shows a full-height drawer
 * with a scrolling body, and `Menu` a short one that turns `dismissible` off. Both are static
 * apart from the buttons that call `dismiss`.
 */
import { Share2 } from 'lucide-react';
import { Button } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerSubtitle,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';

/**
 * Only the 30 companions are inside `DrawerScroll`; the title row, description and footer stay
 * outside it. Confirm passes `true` to `dismiss`, unlike `Menu`, which passes nothing. The "3/5"
 * is fixed text and isn't derived from the list.
 */
const List = ({ dismiss }: { dismiss: Dismiss }) => (
  <DrawerModal>
    <DrawerContent fillHeight closeExtra={<CircleButton vectorIcon={Share2} aria-label="Share" />}>
      <DrawerHeaderRow>
        <DrawerHeader>
          <DrawerTitle>Choose a companion</DrawerTitle>
        </DrawerHeader>
        <DrawerAside>
          <DrawerSubtitle>3/5</DrawerSubtitle>
        </DrawerAside>
      </DrawerHeaderRow>
      <DrawerDescription className="px-4 pb-2">They come along until dawn.</DrawerDescription>
      <DrawerScroll>
        {Array.from({ length: 30 }, (_, index) => (
          <p key={index} className="border-b border-white/10 py-3">
            Companion {index + 1}
          </p>
        ))}
      </DrawerScroll>
      <DrawerFooter className="pt-3">
        <Button onClick={() => dismiss(true)}>Confirm</Button>
      </DrawerFooter>
    </DrawerContent>
  </DrawerModal>
);

/**
 * With `dismissible` set to false, the drawer depends on a button that calls `dismiss`. Here that
 * is Block; the two outline buttons have no handler and leave the drawer open. Keep at least one
 * such button when changing the actions.
 */
const Menu = ({ dismiss }: { dismiss: Dismiss }) => (
  <DrawerModal dismissible={false}>
    <DrawerContent>
      <DrawerHeader>
        <DrawerTitle size="sm">Menu</DrawerTitle>
      </DrawerHeader>
      <DrawerDescription className="sr-only">Actions</DrawerDescription>
      <DrawerActions>
        <Button variant="outline">Message</Button>
        <Button variant="outline">Add as friend</Button>
        <Button variant="destructive" onClick={() => dismiss()}>
          Block
        </Button>
      </DrawerActions>
    </DrawerContent>
  </DrawerModal>
);

/**
 * The `data-testid` values are handles for tests, so renaming one also means changing the tests
 * that look for it.
 */
export const Drawers = () => (
  <div className="flex flex-wrap gap-4">
    <Button data-testid="open-drawer" onClick={() => openDialog((props) => <List {...props} />)}>
      Full drawer
    </Button>
    <Button data-testid="open-menu" onClick={() => openDialog((props) => <Menu {...props} />)}>
      Not dismissible
    </Button>
  </div>
);
