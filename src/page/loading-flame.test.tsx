// @vitest-environment jsdom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { contentCame } from '@/kit/stray-taps';
import { LoadingFlame } from './loading-flame';

vi.mock('@/kit/stray-taps');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test.each([
  ['that is shown tells that its content has come', false, 1],
  ['that was left says nothing when its content comes', true, 0],
])('a page %s', async (_, left, times) => {
  vi.mocked(contentCame).mockClear();
  const page = document.body.appendChild(document.createElement('div'));
  page.toggleAttribute('inert', left);
  const root = createRoot(page);
  await act(async () => root.render(<LoadingFlame />));
  await act(async () => root.render('Content'));
  expect(contentCame).toHaveBeenCalledTimes(times);
});
