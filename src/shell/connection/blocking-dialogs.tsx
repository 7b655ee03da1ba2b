import { ForcedUpdateDialog } from '../update/forced-update-dialog';
import { DisconnectedDialog } from './disconnected-dialog';
import { ServerFullDialog } from './server-full-dialog';

/** Dialogs that stand in the way of playing, and close only when their cause is gone. */
export const BlockingDialogs = () => (
  <>
    <DisconnectedDialog />
    <ServerFullDialog />
    <ForcedUpdateDialog />
  </>
);
