import { type ReactNode, act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach } from 'vitest';
import {
  ConfigContext,
  DEFAULT_LOCAL_CONFIG,
  type LocalConfigPatch,
  mergeLocalConfig,
} from '@/core/local-config';
import { TranslationProvider, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';

/** Everything in the document of a test is in view. */
class IntersectionObserver {
  constructor(private readonly look: (entries: object[]) => void) {}
  observe = () => this.look([{ isIntersecting: true }]);
  disconnect() {}
}

/** Nothing in it changes its size. */
class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IntersectionObserver, ResizeObserver });

const mounted: (() => void)[] = [];
afterEach(async () => {
  await act(async () => mounted.splice(0).forEach((unmount) => unmount()));
  document.body.replaceChildren();
});

/** Draws controls into a document for a test, in English and with the settings given. */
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
          <TranslationProvider>{shown}</TranslationProvider>
        </ConfigContext>,
      ),
    );
  await show(node);
  return {
    host,
    show,
    find: <E extends HTMLElement = HTMLElement>(selector: string) =>
      document.querySelector<E>(selector) ?? undefined,
  };
}

/** Lets timers, promises and frames of the test's clock run and everything be drawn. */
export const settle = (run: () => unknown) => act(async () => void (await run()));

/** Types as in a browser: the field holds the text and the caret before its listeners are called. */
export const type = (field: HTMLInputElement | HTMLTextAreaElement, text: string, caret?: number) =>
  settle(() => {
    Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), 'value')!.set!.call(field, text);
    if (caret !== undefined) field.setSelectionRange(caret, caret);
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
  });
