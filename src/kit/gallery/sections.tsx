/*
 * Maps the name of each gallery section to the component that renders it.
 */
import type { ComponentType } from 'react';
import { Buttons } from './buttons';
import { Dialogs } from './dialogs';
import { Drawers } from './drawers';

export const SECTIONS: Record<string, ComponentType> = {
  buttons: Buttons,
  dialogs: Dialogs,
  drawers: Drawers,
};
