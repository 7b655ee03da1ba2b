/** The colors and shadows of these classes are in `theme.css`. */
export const PANEL_SURFACE_CLASS = 'panel-surface';
export const PANEL_ELEVATED_SHADOW_CLASS = 'shadow-panel';

export const PANEL_BORDER_CLASS = 'rounded-lg border-2 panel-surface';
export const PANEL_CLASS = `${PANEL_BORDER_CLASS} text-foreground shadow-panel`;
export const PANEL_POPUP_CLASS = `${PANEL_BORDER_CLASS} text-foreground shadow-stroke panel-popup`;
export const PANEL_BADGE_CLASS =
  'inline-flex items-center gap-1 rounded-md border panel-surface px-2 py-0.5 text-xs shadow-chrome empty:hidden';

export const PANEL_LABEL_CLASS = `${PANEL_BORDER_CLASS} font-display shadow-panel`;
export const TITLE_PLATE_CLASS = `title-plate inline-flex w-fit max-w-full items-center text-parchment wrap-anywhere ${PANEL_LABEL_CLASS}`;

export type PlateSize = 'default' | 'sm';

export const TITLE_PLATE_SIZE_CLASSES: Record<PlateSize, string> = {
  default: 'gap-2 px-4 py-2',
  sm: 'gap-1.5 px-2.5 py-1 text-sm',
};
export const TITLE_PLATE_SINGLE_LINE_SIZE_CLASSES: Record<PlateSize, string> = {
  default: 'h-10 gap-2 px-4',
  sm: 'h-8 gap-1.5 px-2.5 text-sm',
};
/** The size of an icon in a title, in px: half the height of a single-line title. */
export const TITLE_PLATE_ICON_SIZE: Record<PlateSize, number> = { default: 20, sm: 16 };

/** Adds gaps between the children, except those with a `data-slot`, which have their own position. */
export const STACKED_CONTENT_SPACING_CLASS = '[&>:not([data-slot])+:not([data-slot])]:mt-4';

export const HEADER_TOOLBAR_CLASS = 'max-md:[--padding-end:0px]';
export const HEADER_END_SLOT_CLASS = 'me-0 md:me-2';

export const SETTINGS_GRID_CLASS =
  'grid grid-cols-[fit-content(70%)_minmax(min-content,1fr)] items-center gap-4';
export const SETTINGS_LABEL_CLASS = 'text-sm';
export const SETTINGS_CONTROL_CLASS = 'justify-self-start';

export const ICON_TILE_SHADOW_CLASS = 'icon-tile-shadow';
