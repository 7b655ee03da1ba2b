import { resolve } from '@/core/container';
import { registerRecovery } from '@/core/requests';
import { guardTapsDuringRequest } from '@/kit/accidental-taps';
import { dialogManager } from '@/kit/dialog-manager';
import { isCausedByOutdatedData } from '@/net/outdated-data';
import { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from '../modules-initializer';

/**
 * Resolves when the stores show whether the server has executed a request whose response was lost. The stores always
 * reload twice, because the server might execute the request only after the first reload. `waitForBoth` delays the
 * result until the second reload has finished.
 */
async function reloadTwice(waitForBoth: boolean) {
  const initializer = resolve(ModulesInitializer);
  // The client reconnects after a lost response. This starts the first reload.
  await initializer.waitForReload();
  if (!initializer.isInitialized) return;
  const secondReload = initializer.waitForReload();
  void initializer.synchronize();
  if (waitForBoth) await secondReload;
}

registerRecovery((repeatable) => {
  const dialog = repeatable ? undefined : dialogManager.top;
  const { markResponseLost, end } = guardTapsDuringRequest();
  return {
    end,
    async recover({ code }, hasResponse) {
      if (hasResponse) {
        end();
        if (isCausedByOutdatedData(code)) void resolve(ModulesInitializer).synchronize();
        return;
      }
      if (!repeatable) markResponseLost();
      // After a timeout, the server is probably slow and might still be executing the request.
      await reloadTwice(!repeatable && code === ErrorCode.REQUEST_TIMEOUT);
      end();
      // Close the dialog, so that the player doesn't repeat the request. The server might already have executed it.
      if (!dialog?.dismissed) dialog?.dismiss();
    },
  };
});
