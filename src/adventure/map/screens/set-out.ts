import { dialogManager } from '@/kit/dialog-manager';
import { AdventureService } from '../adventure-service';

/** Closes all dialogs, not only the current one, so that the player can watch the walk. */
export const clearView = () => dialogManager.dismissAll();

export function setOut(tileId: number) {
  clearView();
  return AdventureService.walkTo(tileId);
}
