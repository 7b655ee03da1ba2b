import type { Translator } from '@/i18n-shared';
import { TravelEventFlavorPb, type TravelEventPb, TravelEventRestPb, TravelEventTrapPb } from './messages';
import { APPROACH_MS } from './travel-service';

type MaybeEvent = TravelEventPb | null;

/** Empty for events that show a card instead of a text. */
export function eventText({ ui }: Translator, event: MaybeEvent): string {
  if (event instanceof TravelEventFlavorPb) {
    const { flavors } = ui.travel;
    // The server might have more texts than the client.
    return flavors[(event.flavorIndex ?? 0) % flavors.length]!;
  }
  if (event instanceof TravelEventTrapPb) return ui.travel.trap;
  if (event instanceof TravelEventRestPb) return ui.travel.rest;
  return '';
}

/** Returns the change in health, as a share of the maximum. */
export const hpDeltaOf = (event: MaybeEvent) =>
  event instanceof TravelEventTrapPb || event instanceof TravelEventRestPb ? (event.hpDelta ?? 0) : 0;

/** Returns how long the text of an event takes to appear, in ms. Undefined for events without a text. */
export function revealMsOf(event: MaybeEvent) {
  if (event instanceof TravelEventFlavorPb) return event.revealMs ?? undefined;
  // The text appears while the character walks to the trap or the resting place.
  return event instanceof TravelEventTrapPb || event instanceof TravelEventRestPb ? APPROACH_MS : undefined;
}
