/** Numbers appear at the upper edge of the card, words at the lower edge. */
export type PopupZone = 'number' | 'word';

/** The distance between two popups in px; negative is up. Numbers need more room, because they move. */
const POPUP_DISTANCE = { number: -40, word: 22 };

interface Popup {
  box: HTMLElement;
  zone: PopupZone;
  /** The place of the popup before newer popups pushed it away, in px below the center of the card. */
  originalY: number;
  currentY: number;
}

const popups = new WeakMap<Element, readonly Popup[]>();

/** Moves older popups away from a new one: numbers up, words down. */
export function reservePopupPlace(card: Element, box: HTMLElement, zone: PopupZone, y: number) {
  const others = (popups.get(card) ?? []).filter((popup) => popup.box.isConnected);
  popups.set(card, [...others, { box, zone, originalY: y, currentY: y }]);
  const distance = POPUP_DISTANCE[zone];
  let edge = y;
  for (const other of others.filter((popup) => popup.zone === zone).toReversed()) {
    edge += distance;
    other.currentY = edge = distance < 0 ? Math.min(other.currentY, edge) : Math.max(other.currentY, edge);
    other.box.style.transform = `translateY(${other.currentY - other.originalY}px)`;
  }
}
