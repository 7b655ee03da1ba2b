import { resolve } from '@/core/container';
import { registerRecovery } from '@/core/requests';
import { guardTapsDuringRequest } from '@/kit/accidental-taps';
import { dialogManager } from '@/kit/dialog-manager';
import { isCausedByOutdatedData } from '@/net/outdated-data';
import { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from '../modules-initializer';

/**
 * Reloads the stores twice after a lost response, because the server might execute the request only after the first
 * reload. Resolves after the first reload or, if that fails or if `waitForBoth` is true, after the second one.
 */
async function reloadTwice(isConnected: boolean, waitForBoth: boolean) {
  const initializer = resolve(ModulesInitializer);
  const firstReload = initializer.waitForReload();
  // If the connection is lost, the first reload starts when the client reconnects, so don't start it here.
  if (isConnected) void initializer.synchronize();
  await firstReload;
  if (!initializer.isInitialized) return;
  const secondReload = initializer.waitForReload();
  void initializer.synchronize();
  if (waitForBoth || initializer.hasReloadFailed) await secondReload;
}

registerRecovery((repeatable) => {
  const dialog = repeatable ? undefined : dialogManager.top;
  const { markResponseLost, end } = guardTapsDuringRequest();
  return {
    end,
    async recover({ code }, hasResponse) {
      // If an error has no code, the server might have executed the request. For example, it might have lost the
      // connection to another server, which did so.
      const isRefused = hasResponse && code !== ErrorCode.ERROR_NETWORK;
      if (isRefused) {
        end();
        if (isCausedByOutdatedData(code)) void resolve(ModulesInitializer).synchronize();
        return;
      }
      if (!repeatable) markResponseLost();
      // After a timeout, the server might still be executing the request. The first reload can then be too early.
      const waitForBoth = !repeatable && code === ErrorCode.REQUEST_TIMEOUT;
      await reloadTwice(hasResponse, waitForBoth);
      end();
      // Close the dialog, so that the player doesn't repeat the request. The server might already have executed it.
      if (!dialog?.dismissed) dialog?.dismiss();
    },
  };
});
