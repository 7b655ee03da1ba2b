/*
 * Lets the player choose the theme color and the corner radius, and reset both to their defaults.
 * The panel keeps no state of its own: each click patches the `ui` part of the local config, and
 * the marked choices are worked out from that config on the next render. `useResetTheme` is
 * separate so that a page which hides the panel's header can place the reset button elsewhere.
 */
import { Check, RotateCcw } from 'lucide-react';
import { DEFAULT_LOCAL_CONFIG, useConfig } from '@/core/local-config';
import { THEME_COLORS } from '@/core/theme-colors';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';

/**
 * Text, not numbers, so that the last button reads "1.0". Comparing and saving go through
 * `Number`: '1.0' becomes 1, which matches a stored radius of 1, while comparing the texts '1' and
 * '1.0' would fail. A stored radius outside this list leaves all the buttons unmarked.
 */
const RADII = ['0', '0.3', '0.5', '0.75', '1.0'];
/**
 * The `!` makes the border color important, so it wins over the border color of the button
 * variant.
 */
const CHOSEN = 'border-2 border-gold!';

export function useResetTheme() {
  const { setConfig } = useConfig();
  // Takes only these two fields from the defaults, so a reset doesn't touch `mode`.
  const { radius, theme } = DEFAULT_LOCAL_CONFIG.ui;
  return () => setConfig({ ui: { radius, theme } });
}

export function ThemePanel({ hideHeader = false }: { hideHeader?: boolean }) {
  const { settings, theme: texts } = useTranslation().t.ui;
  const { config, setConfig } = useConfig();
  // `mode` is only read here: it selects which variant of each theme's color fills the swatch, so
  // the samples fit the current mode.
  const { mode, radius, theme } = config.ui;
  const reset = useResetTheme();
  return (
    <div className="flex flex-col gap-4 text-sm">
      {!hideHeader && (
        <div className="flex items-start justify-between gap-2">
          <div>
            <h3 className="font-display text-base text-parchment">{texts.title.label}</h3>
            <p className="text-xs text-muted-foreground">{texts.title.sub}</p>
          </div>
          <Button variant="ghost" size="icon" aria-label={settings.system.resetToDefault} onClick={reset}>
            <RotateCcw className="size-4" />
          </Button>
        </div>
      )}
      <fieldset className="flex flex-col gap-2">
        <legend className="mb-2 text-xs text-muted-foreground">{texts.color.label}</legend>
        <div className="grid grid-cols-[repeat(auto-fill,minmax(7.25rem,1fr))] gap-2.5">
          {THEME_COLORS.map(({ name, activeColor }) => (
            <Button
              key={name}
              variant="outline"
              aria-pressed={name === theme}
              className={mergeClassNames('justify-start px-2', name === theme && CHOSEN)}
              onClick={() => setConfig({ ui: { theme: name } })}
            >
              <span
                className="flex size-5 shrink-0 items-center justify-center rounded-full border border-black/50"
                style={{ backgroundColor: `hsl(${activeColor[mode]})` }}
              >
                {name === theme && <Check aria-hidden className="size-3.5 text-white" />}
              </span>
              <span className="truncate">{texts.color[name]}</span>
            </Button>
          ))}
        </div>
      </fieldset>
      <fieldset>
        <legend className="mb-2 text-xs text-muted-foreground">{texts.radius}</legend>
        <div className="grid grid-cols-5 gap-2">
          {RADII.map((choice) => (
            <Button
              key={choice}
              variant="outline"
              aria-pressed={Number(choice) === radius}
              className={mergeClassNames('px-0', Number(choice) === radius && CHOSEN)}
              onClick={() => setConfig({ ui: { radius: Number(choice) } })}
            >
              {choice}
            </Button>
          ))}
        </div>
      </fieldset>
    </div>
  );
}
