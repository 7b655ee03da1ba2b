/*
 * Makes an element open a drawer with a player's summary, badges and actions. `PlayerMenu`
 * attaches the press handler and opens the drawer, which reads the player from the cache and gets
 * its buttons from `playerActionRows`. A pressed button loads the code it needs, closes the drawer
 * and then runs its action, in this order.
 */
import { observer } from 'mobx-react-lite';
import { Slot } from 'radix-ui';
import type { ReactElement } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { Dismiss } from '@/kit/dialog-manager';
import {
  DrawerContent,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { pressProps } from '@/kit/press-props';
import { type PlayerMenuContext, playerActionRows } from './player-actions';
import { PlayerBadges, PlayerSummary } from './player-badges';
import { playerCache } from './player-cache';
import { isRealId } from './player-id';

interface PlayerMenuProps {
  playerId: string;
  context?: PlayerMenuContext;
}

const PlayerMenuDrawer = observer(function PlayerMenuDrawer({
  playerId,
  context,
  dismiss,
}: PlayerMenuProps & { dismiss: Dismiss }) {
  const { t } = useTranslation();
  // Can be a blank record at first. As an observer, the drawer fills in the name when it arrives
  // and rebuilds the action rows when the contact type changes.
  const player = playerCache.getPlayer(playerId);
  return (
    <DrawerModal>
      <DrawerContent>
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>
              <bdi>{player.name}</bdi>
            </DrawerTitle>
          </DrawerHeader>
          {/* The badges use the space next to the name and wrap if there are several. */}
          <div className="border-aside ms-auto me-2 min-w-0 flex-1 ps-2">
            <PlayerBadges playerId={playerId} />
          </div>
        </DrawerHeaderRow>
        <div className="px-6 pb-5">
          <PlayerSummary playerId={playerId} />
        </div>
        <DrawerFooter className="flex flex-col gap-3 px-6">
          {playerActionRows(t, player, context).map((row) => (
            <div key={row[0]!.key} className="flex gap-3">
              {row.map(({ key, icon: ActionIcon, label, load, onClick }) => (
                <AsyncButton
                  key={key}
                  variant="outline"
                  data-testid={`player-menu-${key}`}
                  className="min-w-0 flex-1 leading-4 whitespace-normal"
                  onClick={() => {
                    // Runs after the dialog code has loaded, which can take a while. If the drawer
                    // was closed in the meantime, the action is dropped, so no dialog appears
                    // after the user has already left the menu.
                    const act = () => {
                      if (!dismiss.isOpen()) return;
                      // Closes the drawer before the action starts, so that a dialog or page
                      // opened by `onClick` doesn't compete with it.
                      dismiss();
                      return onClick();
                    };
                    // Returning the promise lets the button follow the loading and the action. If
                    // loading fails, `act` doesn't run and the drawer stays open for another try.
                    // Actions without `load`, such as "view", start immediately.
                    return load ? load().then(act) : act();
                  }}
                >
                  <ActionIcon className="size-4 shrink-0 rtl:-scale-x-100" />
                  {label}
                </AsyncButton>
              ))}
            </div>
          ))}
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

/** Opens the player menu when its child is tapped. Deleted players and the senders of automatic messages have no menu. */
export const PlayerMenu = observer(function PlayerMenu({
  playerId,
  context,
  children,
}: PlayerMenuProps & { children: ReactElement }) {
  // The id check must come first, because the cache lookup throws for an empty id. For a player
  // who turns out to be deleted after loading, the observer renders again and the child loses its
  // tap action.
  if (!isRealId(playerId) || playerCache.getPlayer(playerId).deleted) return children;
  // Slot merges the press props into the child and adds no element of its own, so the layout stays
  // the same. This needs exactly one child element that accepts these props.
  return (
    <Slot.Root
      {...pressProps((event) => {
        // The row around the child can have its own tap action.
        event.stopPropagation();
        // The drawer gets the id and not the player object, so it looks up the current record
        // itself when it renders.
        openDialog(({ dismiss }) => (
          <PlayerMenuDrawer playerId={playerId} context={context} dismiss={dismiss} />
        ));
      })}
    >
      {children}
    </Slot.Root>
  );
});
