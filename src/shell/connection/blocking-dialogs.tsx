/*
 * Mounts the blocking dialogs side by side without props, so this parent doesn't decide when one
 * opens.
 */
import { ForcedUpdateDialog } from '../update/forced-update-dialog';
import { DisconnectedDialog } from './disconnected-dialog';
import { ServerFullDialog } from './server-full-dialog';

export const BlockingDialogs = () => (
  <>
    <DisconnectedDialog />
    <ServerFullDialog />
    <ForcedUpdateDialog />
  </>
);
