// @vitest-environment jsdom
import type { ComponentType } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { deferred } from '@/core/deferred';
import { logger } from '@/core/logger';
import { AsyncButton } from './async-button';
import { Button } from './button';
import { markButtonOverlay, splitButtonOverlays } from './button-overlays';
import { CircleButton } from './circle-button';
import { mount, settle } from './testing/mount';

const Marked = markButtonOverlay(() => <i />);
const RedDotBadge = () => <i />;
const Plain: ComponentType<{ className?: string }> = () => <i />;

beforeEach(() => vi.useFakeTimers({ toFake: ['requestAnimationFrame', 'setTimeout', 'clearTimeout'] }));
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['a text as content', 'Go', false],
  ['an ordinary element as content', <Plain key="p" />, false],
  ['an absolute element as a badge', <Plain key="p" className="top-0 absolute" />, true],
  ['an element without the class "absolute" as content', <Plain key="p" className="not-absolute" />, false],
  ['a static element as content', <Plain key="p" className="absolute static" />, false],
  ['a marked component as a badge', <Marked key="m" />, true],
  ['a component with a known name as a badge', <RedDotBadge key="r" />, true],
])('a button shows %s', (_, child, isBadge) => {
  const { content, overlays } = splitButtonOverlays(child);
  expect([content.length, overlays.length]).toEqual(isBadge ? [0, 1] : [1, 0]);
});

test('shows a badge beside the content, even if the button is a link', async () => {
  const { host } = await mount(
    <Button asChild>
      <a href="/x">
        Go
        <Marked />
      </a>
    </Button>,
  );
  const link = host.querySelector('a.btn')!;
  expect([...link.children].map(({ tagName }) => tagName)).toEqual(['SPAN', 'I']);
  expect(link.firstElementChild!.textContent).toBe('Go');
});

test.each([
  [{ variant: 'bounce' }, true, true],
  [{ variant: 'bounce', bounce: false }, true, false],
  [{ bounce: true }, true, true],
  [{ variant: 'bounce' }, false, false],
] as const)('a button bounces only if props and settings allow it: %o, %s', async (props, ui, bounces) => {
  const { host } = await mount(<Button {...props}>Go</Button>, { animation: { ui } });
  expect(host.querySelector('button')!.classList.contains('btn-bounce')).toBe(bounces);
});

test('a pressed round button moves its surface, but not its badge', async () => {
  const { host } = await mount(
    <CircleButton packedIcon="icon-rewards" label="">
      <Marked />
    </CircleButton>,
  );
  const button = host.querySelector('button')!;
  expect(button.parentElement).toBe(host);
  expect(button.querySelector('.btn-press-surface i')).toBeNull();
  expect(button.querySelector(':scope > i')).not.toBeNull();
});

test('two fast taps start one action, and after a failure, the button works again one frame later', async () => {
  const logged = vi.spyOn(logger, 'error').mockImplementation(() => {});
  const action = deferred<void>();
  const onClick = vi.fn(() => action.promise);
  const { host } = await mount(<AsyncButton onClick={onClick}>Go</AsyncButton>);
  const button = host.querySelector('button')!;

  await settle(() => {
    button.click();
    button.click();
  });
  expect(onClick).toHaveBeenCalledOnce();
  expect(button.disabled).toBe(true);

  const reason = new Error('refused');
  await settle(() => action.reject(reason));
  expect(logged.mock.calls).toEqual([['AsyncButton Error:', reason]]);
  expect(button.disabled).toBe(true);
  await settle(() => vi.advanceTimersToNextFrame());
  expect(button.disabled).toBe(false);
  await settle(() => button.click());
  expect(onClick).toHaveBeenCalledTimes(2);
});

test('a handler without a promise never makes the button busy', async () => {
  const onClick = vi.fn();
  const { host } = await mount(<AsyncButton onClick={onClick}>Go</AsyncButton>);
  const button = host.querySelector('button')!;
  await settle(() => button.click());
  await settle(() => button.click());
  expect(onClick).toHaveBeenCalledTimes(2);
  expect(host.querySelector('.animate-spin')).toBeNull();
});
