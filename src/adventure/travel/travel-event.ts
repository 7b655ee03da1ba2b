import type { Translator } from '@/i18n-shared';
import { TravelEventFlavorPb, type TravelEventPb, TravelEventRestPb, TravelEventTrapPb } from './messages';
import { APPROACH_MS } from './travel-service';

type MaybeEvent = TravelEventPb | null;

/** What is told of an event; those that wait for the player show a card instead. */
export function eventText({ ui }: Translator, event: MaybeEvent): string {
  if (event instanceof TravelEventFlavorPb) return ui.travel.flavors[event.flavorIndex ?? -1] ?? '';
  if (event instanceof TravelEventTrapPb) return ui.travel.trap;
  if (event instanceof TravelEventRestPb) return ui.travel.rest;
  return '';
}

/** By how much an event has changed the health, as a share of full health. */
export const hpDeltaOf = (event: MaybeEvent) =>
  event instanceof TravelEventTrapPb || event instanceof TravelEventRestPb ? (event.hpDelta ?? 0) : 0;

/** How long the text takes to appear, as far as the event says. */
export function revealMsOf(event: MaybeEvent) {
  if (event instanceof TravelEventFlavorPb) return event.revealMs ?? undefined;
  return event instanceof TravelEventTrapPb || event instanceof TravelEventRestPb ? APPROACH_MS : undefined;
}
