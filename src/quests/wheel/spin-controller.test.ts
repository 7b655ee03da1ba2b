// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { CmdResultsPb } from '@/alias/cmd-results';
import { deferred } from '@/core/deferred';
import { eventBus } from '@/core/event-bus';
import { registerRequestClient } from '@/core/requests';
import { WheelSpinResponse } from './messages';
import { wheelSkipAnimSetting } from './skip-anim-setting';
import { SpinController } from './spin-controller';

// The prizes must arrive before the purchase, whether `change` interrupts the request or the
// animation.
test.each([
  ['before the response to the spin arrives', 0],
  ['while the wheel turns', 1],
])('if the player buys something %s, the prizes of the spin are added first', async (_, hasResponse) => {
  const log: string[] = [];
  const response = deferred<WheelSpinResponse>();
  const animationEnd = deferred<void>();
  registerRequestClient(() => response.promise as Promise<never>);
  // Logs a step later, so the order is right only if `change` also waits for the handlers of the
  // `cmds` event.
  const off = eventBus.on('cmds', async () => {
    await Promise.resolve();
    log.push('won');
  });
  // Skipping is on by default, and the wheel would then never turn.
  wheelSkipAnimSetting.setEnabled(false);
  const controller = new SpinController();
  controller.attach({
    async spin() {
      log.push('turns');
      await animationEnd.promise;
    },
    // Ends the animation as the real handle does: the pending `spin` resolves instead of failing.
    stop: () => animationEnd.resolve(),
  });

  const spin = controller.spin(1, false);
  const respond = () => response.resolve(WheelSpinResponse.create({ results: CmdResultsPb.create({}) }));
  if (hasResponse) {
    respond();
    await vi.waitFor(() => expect(log).toEqual(['turns']));
  }
  // Called before `respond` on purpose. In the first case, the controller already skips the
  // animation when the response arrives, so `turns` is missing from the log.
  const bought = controller.change(async () => log.push('bought'));
  respond();
  await Promise.all([spin, bought]);
  expect(log).toEqual([...(hasResponse ? ['turns'] : []), 'won', 'bought']);
  expect(controller.spinning).toBe(false);
  // Removes the handler from the shared event bus, so that it doesn't outlive this test.
  off();
});

test('leaving the page without a running spin does not stop the swinging wheel', async () => {
  const stop = vi.fn();
  const controller = new SpinController();
  // The handle is attached but `spin` was not called, so `spinning` is false and `settle` returns
  // early.
  controller.attach({ spin: async () => {}, stop });
  await controller.settle();
  expect(stop).not.toHaveBeenCalled();
});
