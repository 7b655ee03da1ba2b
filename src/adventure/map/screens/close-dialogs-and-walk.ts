import { dialogManager } from '@/kit/dialog-manager';
import { AdventureService } from '../adventure-service';

/** Closes all dialogs, not only the current one, so that the player can watch the walk. */
export const closeDialogs = () => dialogManager.dismissAll();

export function closeDialogsAndWalk(tileId: number) {
  closeDialogs();
  return AdventureService.walkTo(tileId);
}
