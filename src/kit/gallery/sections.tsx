import type { ComponentType } from 'react';
import { Buttons } from './buttons';
import { Dialogs } from './dialogs';

export const SECTIONS: Record<string, ComponentType> = { buttons: Buttons, dialogs: Dialogs };
