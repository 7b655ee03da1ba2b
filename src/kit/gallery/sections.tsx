import type { ComponentType } from 'react';
import { Buttons } from './buttons';

export const SECTIONS: Record<string, ComponentType> = { buttons: Buttons };
