// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { onContentShown } from '@/kit/accidental-taps';
import { LoadingFlame } from './loading-flame';

vi.mock('@/kit/accidental-taps');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test.each([
  ['reports the new content of the visible page', false, 1],
  ['ignores the new content of a page that the player has left', true, 0],
])('%s', async (_, left, times) => {
  // Both rows share this mock, so without clearing it the second row would still count the first
  // row's call.
  vi.mocked(onContentShown).mockClear();
  const page = document.body.appendChild(document.createElement('div'));
  // `isReachable` runs unmocked, so this attribute is what makes the two rows differ.
  page.toggleAttribute('inert', left);
  const root = createRoot(page);
  await act(async () => root.render(<LoadingFlame />));
  // Replaces the flame, which runs the cleanup of its layout effect.
  await act(async () => root.render('Content'));
  expect(onContentShown).toHaveBeenCalledTimes(times);
});
