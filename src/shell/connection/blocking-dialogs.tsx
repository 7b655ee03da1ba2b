import { ForcedUpdateDialog } from '../update/forced-update-dialog';
import { DisconnectedDialog } from './disconnected-dialog';
import { ServerFullDialog } from './server-full-dialog';

/** These dialogs block the game until the problem is solved. */
export const BlockingDialogs = () => (
  <>
    <DisconnectedDialog />
    <ServerFullDialog />
    <ForcedUpdateDialog />
  </>
);
