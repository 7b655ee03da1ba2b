/** The colors that represent the themes in the settings. The stylesheet defines the themes themselves. */
const swatches = {
  cyan: '180 72.2% 50.6%',
  zinc: '240 5.2% 33.9%',
  red: '0 72.2% 50.6%',
  rose: '346.8 77.2% 49.8%',
  orange: '20.5 90.2% 48.2%',
  green: '142.1 70.6% 45.3%',
  blue: '217.2 91.2% 59.8%',
  yellow: '47.9 95.8% 53.1%',
  violet: '263.4 70% 50.4%',
} as const;

export type ThemeName = keyof typeof swatches;

export const THEME_COLORS = (Object.keys(swatches) as ThemeName[]).map((name) => ({
  name,
  label: `ui.theme.color.${name}`,
  activeColor: { dark: swatches[name], light: swatches[name] },
}));
