import { type ReactNode, act } from 'react';
import { createRoot } from 'react-dom/client';
import { VirtuosoMockContext } from 'react-virtuoso';
import { afterEach } from 'vitest';
import {
  ConfigContext,
  DEFAULT_LOCAL_CONFIG,
  type LocalConfigPatch,
  mergeLocalConfig,
} from '@/core/local-config';
import { TranslationProvider, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';

/** Reports every element as visible. */
class IntersectionObserver {
  constructor(private readonly report: (entries: object[]) => void) {}
  observe = () => this.report([{ isIntersecting: true }]);
  disconnect() {}
}

class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IntersectionObserver, ResizeObserver });

/** jsdom has no layout. Without these sizes in px, a `VirtualList` would have no rows. */
const LIST_SIZES = { viewportHeight: 1000, itemHeight: 50 };

const mounted: (() => void)[] = [];
afterEach(async () => {
  await act(async () => mounted.splice(0).forEach((unmount) => unmount()));
  document.body.replaceChildren();
});

/** Renders components for a test, in English. */
export async function mount(node: ReactNode, settings: LocalConfigPatch = {}) {
  setTranslation(I18N_EN_US);
  const host = document.body.appendChild(document.createElement('div'));
  const root = createRoot(host);
  mounted.push(() => root.unmount());
  const config = mergeLocalConfig(DEFAULT_LOCAL_CONFIG, settings);
  const show = (shown: ReactNode) =>
    act(async () =>
      root.render(
        <ConfigContext value={{ config, setConfig() {} }}>
          <VirtuosoMockContext value={LIST_SIZES}>
            <TranslationProvider>{shown}</TranslationProvider>
          </VirtuosoMockContext>
        </ConfigContext>,
      ),
    );
  await show(node);
  return {
    host,
    show,
    /** Returns undefined if there is no such element. Only the first rows of a `VirtualList` exist. */
    find: <E extends HTMLElement = HTMLElement>(selector: string) =>
      document.querySelector<E>(selector) ?? undefined,
  };
}

/**
 * Runs a function and waits until React has rendered the changes. An `AsyncButton` stays disabled for one more frame:
 * call `settle(nextFrame)` before the next click.
 */
export const settle = (run: () => unknown) => act(async () => void (await run()));

export const type = (field: HTMLInputElement | HTMLTextAreaElement, text: string, caret?: number) =>
  settle(() => {
    // Call the setter of the prototype: after `field.value = text`, React would ignore the `input` event.
    Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')!.set!.call(field, text);
    if (caret !== undefined) field.setSelectionRange(caret, caret);
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
  });
