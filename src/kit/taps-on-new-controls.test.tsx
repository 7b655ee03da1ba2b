// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { ignoreAccidentalTaps } from './accidental-taps';
import { DropdownMenu, DropdownMenuTrigger } from './dropdown-menu';
import { Slider } from './slider';
import { mount, settle } from './testing/mount';

ignoreAccidentalTaps();
Object.assign(Element.prototype, {
  setPointerCapture() {},
  hasPointerCapture: () => true,
  releasePointerCapture() {},
});

const onChange = vi.fn();
/** Time of the simulated events in ms. Must be later than the real `performance.now()`, even on a slow computer. */
let now = 1_000_000;

test.each([
  ['slider', <Slider key="" max={10} value={[1]} onValueChange={onChange} />],
  [
    'menu button',
    <DropdownMenu key="" onOpenChange={onChange}>
      <DropdownMenuTrigger>Menu</DropdownMenuTrigger>
    </DropdownMenu>,
  ],
])('the second tap of a double tap does not change a %s that has just appeared', async (_, control) => {
  onChange.mockClear();
  now += 10_000;
  const { host, show } = await mount(<b>Buy</b>);
  document.elementFromPoint = () => host.firstElementChild;
  const tap = async (at: number) => {
    for (const type of ['pointerdown', 'pointermove', 'pointerup', 'mousedown', 'click']) {
      const options = { bubbles: true, cancelable: true, detail: 1, pointerType: 'touch', isPrimary: true };
      const event = new (type.startsWith('pointer') ? PointerEvent : MouseEvent)(type, options);
      Object.defineProperty(event, 'timeStamp', { value: now + at });
      await settle(() => host.firstElementChild!.dispatchEvent(event));
    }
  };
  await tap(0);
  await show(control);
  host.firstElementChild!.getBoundingClientRect = () => new DOMRect(0, 0, 100, 20);
  await tap(100);
  expect(onChange).not.toHaveBeenCalled();
  await tap(2000);
  expect(onChange).toHaveBeenCalledOnce();
});
