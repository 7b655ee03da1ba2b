/** What a popup says stands in a zone of its own: numbers over the upper edge of the card, words over the lower. */
type PopupZone = 'number' | 'word';

/** Px from one line to the next; numbers hop and rise while they are read. */
const LINE = { number: -40, word: 22 };

interface Popup {
  box: HTMLElement;
  zone: PopupZone;
  /** Where it came to rest, in px below the middle of the card. */
  y: number;
  /** Where newer ones have pushed it. */
  at: number;
}

const popups = new WeakMap<Element, readonly Popup[]>();

/** The newest popup over a card takes its place, and older ones make way: numbers upwards, words downwards. */
export function makeRoom(card: Element, box: HTMLElement, zone: PopupZone, y: number) {
  const others = (popups.get(card) ?? []).filter((popup) => popup.box.isConnected);
  popups.set(card, [...others, { box, zone, y, at: y }]);
  const line = LINE[zone];
  let edge = y;
  for (const other of others.filter((popup) => popup.zone === zone).toReversed()) {
    edge += line;
    other.at = edge = line < 0 ? Math.min(other.at, edge) : Math.max(other.at, edge);
    other.box.style.transform = `translateY(${other.at - other.y}px)`;
  }
}

/** The share of its zone that a word may use on a card so high without reaching the numbers. */
export const wordShare = (height: number) => Math.min(Math.max((height - 33) / 60, 0), 1);
