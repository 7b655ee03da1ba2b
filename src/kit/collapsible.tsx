import { Collapsible as Primitive } from 'radix-ui';

/** A part of a screen that opens under its trigger. */
export const Collapsible = Primitive.Root;
export const CollapsibleTrigger = Primitive.Trigger;
export const CollapsibleContent = Primitive.Content;
