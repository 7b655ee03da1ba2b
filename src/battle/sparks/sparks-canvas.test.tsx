// @vitest-environment jsdom
import { expect, it, vi } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { SparksCanvas } from './sparks-canvas';
import { SparksRenderer } from './sparks-renderer';

it('stops drawing while another page covers the battle', async () => {
  // Holds the callback of the component's observer, so that the test can report a new size by
  // hand.
  let resize = () => {};
  vi.stubGlobal(
    'ResizeObserver',
    class {
      constructor(report: () => void) {
        resize = report;
      }
      observe() {}
      disconnect() {}
    },
  );
  // Every method of WebGL returns an object.
  const gl = new Proxy({}, { get: () => () => ({}) });
  HTMLCanvasElement.prototype.getContext = () => gl as never;
  // jsdom has no layout, so without this the width would be 0 and drawing would never start.
  const width = vi.spyOn(HTMLCanvasElement.prototype, 'clientWidth', 'get').mockReturnValue(390);
  const start = vi.spyOn(SparksRenderer.prototype, 'start');
  const stop = vi.spyOn(SparksRenderer.prototype, 'stop');

  await mount(<SparksCanvas />);
  expect([start.mock.calls.length, stop.mock.calls.length]).toEqual([1, 0]);
  // A width of 0 is how the component notices that it's covered. The observer must report it, as
  // nothing polls the size.
  width.mockReturnValue(0);
  resize();
  expect([start.mock.calls.length, stop.mock.calls.length]).toEqual([1, 1]);
});
