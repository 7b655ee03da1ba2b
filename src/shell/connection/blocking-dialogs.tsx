import { ForcedUpdateDialog } from '../update/forced-update-dialog';
import { DisconnectedDialog } from './disconnected-dialog';
import { ServerFullDialog } from './server-full-dialog';

/** What stands in the way of playing, and closes only when that is over. */
export const BlockingDialogs = () => (
  <>
    <DisconnectedDialog />
    <ServerFullDialog />
    <ForcedUpdateDialog />
  </>
);
