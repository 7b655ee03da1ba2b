import { dialogManager } from '@/kit/dialog-manager';
import { AdventureService } from '../adventure-service';

/** A walk can be watched: nothing stays open over the map, also not what lay below the dialog that offers the way. */
export const clearView = () => dialogManager.dismissAll();

export function setOut(tileId: number) {
  clearView();
  return AdventureService.walkTo(tileId);
}
