/*
 * Dismisses the open dialogs before the walk starts, so that they don't cover the map.
 */
import { dialogManager } from '@/kit/dialog-manager';
import { AdventureService } from '../adventure-service';

export const closeAllDialogs = () => dialogManager.dismissAll();

export function closeDialogsAndWalk(tileId: number) {
  closeAllDialogs();
  return AdventureService.walkTo(tileId);
}
