/*
 * Mounts a page that shows the sections from `SECTIONS`, in a variant chosen by the URL. The query
 * is turned into a local config once, the config goes to the controls through context, and an
 * effect copies it to the classes and direction of the document. `Ready` holds back the content
 * until a locale is there. `openGallery` is the entry point and does the page-wide setup before
 * the first render.
 */
import { Direction } from 'radix-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { ConfigContext, DEFAULT_LOCAL_CONFIG, mergeLocalConfig } from '@/core/local-config';
import { TranslationProvider, useTranslation } from '@/i18n-shared';
import { ignoreAccidentalTaps } from '@/kit/accidental-taps';
import { Button } from '@/kit/button';
import { DialogContainer } from '@/kit/dialog-container';
import { showFocusRingForKeyboard } from '@/kit/focus-ring';
import { SCROLL_CONTAINER } from '@/kit/use-scroll-container';
import { SECTIONS } from './sections';

/**
 * Read once when the module loads. The links in `Switches` are plain anchors, so following one
 * loads the page again with the new query.
 */
const query = new URLSearchParams(location.search);

/** Shows all controls in all states. URL parameters select a variant, for example `?dark&rtl&still&only=buttons`. */
function Gallery() {
  // The initializer function runs on the first render only. Just the presence of a parameter
  // counts, so `?dark=0` is dark as well, and `still` is inverted because it turns animation off.
  const [config, setConfig] = useState(() =>
    mergeLocalConfig(DEFAULT_LOCAL_CONFIG, {
      ui: { darkMode: query.has('dark') },
      animation: { ui: !query.has('still') },
      locale: query.has('rtl') ? 'ar-SA' : 'en-US',
    }),
  );
  // Derived from the config and not from the query, so a locale set later through the context also
  // flips the direction.
  const dir = config.locale === 'ar-SA' ? 'rtl' : 'ltr';
  // These elements lie outside the React root, so they need an effect. Passing a boolean to
  // `toggle` sets the class outright, which keeps exactly one of `dark` and `light` on the root
  // however often this runs.
  useEffect(() => {
    const root = document.documentElement;
    root.dir = dir;
    root.classList.toggle('dark', config.ui.darkMode);
    root.classList.toggle('light', !config.ui.darkMode);
    document.body.classList.toggle('no-animations', !config.animation.ui);
  }, [config, dir]);

  // Without a value all sections show. A name that isn't a key of `SECTIONS` matches nothing and
  // leaves just the switches.
  const only = query.get('only');
  return (
    <ConfigContext
      value={{ config, setConfig: (patch) => setConfig((last) => mergeLocalConfig(last, patch)) }}
    >
      <TranslationProvider>
        <Direction.Provider dir={dir}>
          <Ready>
            <main
              {...SCROLL_CONTAINER}
              className="fixed inset-0 overflow-auto bg-background p-4 text-foreground"
            >
              <Switches />
              {Object.entries(SECTIONS)
                .filter(([name]) => !only || only === name)
                .map(([name, Section]) => (
                  <Group key={name} name={name}>
                    <Section />
                  </Group>
                ))}
            </main>
            <DialogContainer />
          </Ready>
        </Direction.Provider>
      </TranslationProvider>
    </ConfigContext>
  );
}

/** Links to the variants of this page. Each one has its own URL, for screenshots. */
const Switches = () => (
  <nav className="mx-auto mb-6 flex max-w-5xl flex-wrap gap-2">
    {['dark', 'rtl', 'still'].map((name) => {
      const on = query.has(name);
      // A copy, so that each link flips one parameter and keeps the others. On
      // `?dark&only=buttons` the `dark` link leads to `only=buttons`, and the `rtl` link keeps
      // both and adds `rtl`.
      const next = new URLSearchParams(query);
      if (on) next.delete(name);
      else next.set(name, '');
      return (
        <Button key={name} asChild size="xs" variant={on ? 'default' : 'outline'}>
          <a href={`?${next}`}>{name}</a>
        </Button>
      );
    })}
  </nav>
);

/**
 * Also delays `DialogContainer`, which is among its children.
 */
const Ready = ({ children }: { children: ReactNode }) => (useTranslation().locale ? children : null);

/**
 * The `id` lets a URL fragment such as `#buttons` jump to a section.
 */
const Group = ({ name, children }: { name: string; children: ReactNode }) => (
  <section className="mx-auto mb-10 max-w-5xl" id={name}>
    <h2 className="mb-4 font-display text-xl text-gold">{name}</h2>
    {children}
  </section>
);

export function openGallery(root: HTMLElement) {
  // The optional call covers a page that has no splash element.
  document.getElementById('boot-splash')?.remove();
  showFocusRingForKeyboard();
  ignoreAccidentalTaps();
  createRoot(root).render(<Gallery />);
}
