/*
 * Three gallery buttons each pass `openDialog` a render function, which hands the props it
 * receives, `dismiss` among them, to one of the sample dialogs. From then on a sample ends itself
 * by calling `dismiss`, with `true` for the confirm button of `Plain` and with no argument
 * elsewhere. `Plain` can also open `Tabbed` through the same call, which puts a second dialog on
 * top of the flow. The samples keep no state of their own.
 */
import { sleep } from '@/core/timing';
import { AsyncButton, PrimaryButton } from '@/kit/async-button';
import { Badge } from '@/kit/badge';
import { Button } from '@/kit/button';
import {
  Dialog,
  DialogAside,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogSubtitle,
  DialogTabs,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { RankNumberBadge } from '@/kit/rank-number-badge';
import { ScrollArea } from '@/kit/scroll-area';

/**
 * Fills both the description and the body of `Plain`, and the body of `Tabbed`, so a longer string
 * changes the height of two dialogs.
 */
const text =
  'The gate of the old watch has stood open since the last lantern went out. Whoever walks through at dusk keeps the gold.';

/**
 * The outline button doesn't call `dismiss` before it opens `Tabbed`, so this dialog hasn't been
 * dismissed when the second is requested. `Tabbed` is declared further down, which works because
 * the handler reads it on click, after the module has run. Confirm returns its promise to
 * `AsyncButton`: it stays pending for the 600 ms sleep, and only then comes `dismiss(true)`.
 */
const Plain = ({ dismiss }: { dismiss: Dismiss }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle>Lantern of the Watch</DialogTitle>
      </DialogHeader>
      <DialogAside>
        <DialogSubtitle>Owned 12</DialogSubtitle>
      </DialogAside>
      <DialogDescription>{text}</DialogDescription>
      <p>{text}</p>
      <DialogFooter>
        <Button variant="outline" onClick={() => openDialog((props) => <Tabbed {...props} />)}>
          Another
        </Button>
        <AsyncButton variant="bounce" onClick={() => sleep(600).then(() => dismiss(true))}>
          Confirm
        </AsyncButton>
      </DialogFooter>
    </DialogContent>
  </Dialog>
);

/**
 * The tab buttons have no handlers, so their selected look is fixed and Done is the one button
 * that acts. The `sr-only` description is invisible but still there for screen readers.
 */
const Tabbed = ({ dismiss }: { dismiss: Dismiss }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle size="sm">With tabs</DialogTitle>
      </DialogHeader>
      <DialogDescription className="sr-only">Two tabs</DialogDescription>
      <p>{text}</p>
      <DialogTabs>
        <Button size="sm">One</Button>
        <Button size="sm" variant="outline">
          Two
        </Button>
      </DialogTabs>
      <DialogFooter>
        <Button onClick={() => dismiss()}>Done</Button>
      </DialogFooter>
    </DialogContent>
  </Dialog>
);

/**
 * The 40 rows sit inside `ScrollArea`, with header and footer outside it. Index 0 becomes rank 1
 * and index 39 rank 40. The index can serve as key because the rows never change order.
 */
const Long = ({ dismiss }: { dismiss: Dismiss }) => (
  <Dialog>
    <DialogContent overlayEnd={<Badge variant="secondary">12,500</Badge>}>
      <DialogHeader>
        <DialogTitle>Ranks</DialogTitle>
      </DialogHeader>
      <DialogDescription className="sr-only">Ranks</DialogDescription>
      <ScrollArea>
        {Array.from({ length: 40 }, (_, index) => (
          <div key={index} className="flex items-center gap-3">
            <RankNumberBadge seqNum={index + 1} /> Player {index + 1}
          </div>
        ))}
      </ScrollArea>
      <DialogFooter>
        <PrimaryButton onClick={() => dismiss()}>Claim</PrimaryButton>
      </DialogFooter>
    </DialogContent>
  </Dialog>
);

export const Dialogs = () => (
  <div className="flex flex-wrap gap-4">
    <Button data-testid="open-dialog" onClick={() => openDialog((props) => <Plain {...props} />)}>
      Dialog
    </Button>
    <Button data-testid="open-long" onClick={() => openDialog((props) => <Long {...props} />)}>
      Long dialog
    </Button>
    <Button data-testid="open-tabbed" onClick={() => openDialog((props) => <Tabbed {...props} />)}>
      Dialog with tabs
    </Button>
  </div>
);
