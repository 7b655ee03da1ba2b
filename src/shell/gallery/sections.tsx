/*
 * Maps section names to the components that `Gallery` renders.
 */
import type { ComponentType } from 'react';
import { Buttons } from './buttons';
import { Choices, Hints } from './choices-and-hints';
import { Dialogs } from './dialogs';
import { Drawers } from './drawers';
import { Fields } from './field-samples';
import { Sections } from './section-panels';
import { SmallControls } from './small-controls';
import { ManyTiles, Tiles } from './tile-samples';

/**
 * A key is at once the heading, the element id and the value for `?only=`. The order here is the
 * order on the page.
 */
export const SECTIONS: Record<string, ComponentType> = {
  buttons: Buttons,
  dialogs: Dialogs,
  drawers: Drawers,
  sections: Sections,
  small: SmallControls,
  choices: Choices,
  hints: Hints,
  fields: Fields,
  tiles: Tiles,
  many: ManyTiles,
};
