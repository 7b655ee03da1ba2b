import { Collapsible as Primitive } from 'radix-ui';

/** Content that opens below its trigger. */
export const Collapsible = Primitive.Root;
export const CollapsibleTrigger = Primitive.Trigger;
export const CollapsibleContent = Primitive.Content;
