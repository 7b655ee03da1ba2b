import { type Ref, type RefObject, useLayoutEffect, useRef } from 'react';

type SectionEdge = 'top' | 'bottom';
type SectionPart = 'header' | 'aside' | 'footer' | 'tabs';

/** The space in px that a section keeps free for its header or footer if it can't be measured. */
export const SECTION_HEADER_CHROME = 16;
export const SECTION_FOOTER_CHROME = 24;
export const SECTION_SELECTOR = '[data-section]';

/** The CSS variable for the space that a part, such as the header, needs at the top or bottom of its section. */
export const sectionChromeVar = (edge: SectionEdge, part: SectionPart) => `--section-chrome-${edge}-${part}`;

export const closestSection = (element: Element | null) =>
  element?.closest<HTMLElement>(SECTION_SELECTOR) ?? null;

const partOf = (section: HTMLElement, name: string) =>
  section.querySelector<HTMLElement>(`[data-testid="section-${name}"]`);

export function setPxVar(element: HTMLElement, name: string, amount: number) {
  if (amount <= 0) element.style.removeProperty(name);
  else element.style.setProperty(name, `${Math.ceil(amount)}px`);
}

export function assignRef<T>(ref: Ref<T> | undefined, value: T | null) {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
}

export function applySectionOrnamentOffset(
  element: HTMLElement | null,
  edge: SectionEdge,
  part: SectionPart,
  fallback: number,
  measuredHeight?: number,
) {
  const section = closestSection(element);
  if (!element || !section) return;
  const box = element.getBoundingClientRect();
  const body = partOf(section, 'body')?.getBoundingClientRect();
  const height = measuredHeight ?? box.height;

  let offset = 0;
  if (body && (box.height > 0 || body.height > 0)) {
    if (edge === 'top') offset = body.top - box.top;
    else {
      const tabs = partOf(section, 'tabs')?.getBoundingClientRect();
      offset = box.bottom - Math.max(body.bottom, tabs?.bottom ?? body.bottom);
    }
  }
  if (offset <= 0 && edge === 'top') offset = height / 2;
  setPxVar(section, sectionChromeVar(edge, part), offset > 0 ? offset : fallback);
  // In CSS, the title keeps this width free for the aside.
  if (part === 'aside') setPxVar(section, '--aside-width', box.width);
}

/** Calls `report` when the height changes, but not for a new width. */
function observeHeight(element: HTMLElement, report: (height: number) => void) {
  let last = element.offsetHeight;
  const observer = new ResizeObserver(() => {
    const height = element.offsetHeight;
    if (height === last) return;
    last = height;
    report(height);
  });
  observer.observe(element);
  return () => observer.disconnect();
}

/**
 * Measures the space that a part, such as the header, needs at the top or bottom of its section. Attach the returned
 * ref to the part.
 */
export function useSectionOrnamentOffset<T extends HTMLElement>(
  edge: SectionEdge,
  part: SectionPart,
  fallback: number,
): RefObject<T | null> {
  const ref = useRef<T>(null);
  useLayoutEffect(() => {
    const element = ref.current;
    const section = closestSection(element);
    if (!element || !section) return;
    applySectionOrnamentOffset(element, edge, part, fallback);
    const stop = observeHeight(element, (height) =>
      applySectionOrnamentOffset(element, edge, part, fallback, height),
    );
    return () => {
      stop();
      setPxVar(section, sectionChromeVar(edge, part), 0);
    };
  }, [edge, part, fallback]);
  return ref;
}

/**
 * Reserves `amount` px at the top or bottom of a section for one of its parts, such as the footer. Attach the returned
 * ref to that part.
 */
export function useFixedSectionOffset<T extends HTMLElement>(
  edge: SectionEdge,
  part: SectionPart,
  amount: number,
): RefObject<T | null> {
  const ref = useRef<T>(null);
  useLayoutEffect(() => {
    const section = closestSection(ref.current);
    if (!section || amount <= 0) return;
    const name = sectionChromeVar(edge, part);
    setPxVar(section, name, amount);
    return () => setPxVar(section, name, 0);
  }, [edge, part, amount]);
  return ref;
}

/** Measures the space that a section must keep free for its tabs. Attach the returned ref to the tabs. */
export function useSectionTabsOffset<T extends HTMLElement>(): RefObject<T | null> {
  const ref = useRef<T>(null);
  useLayoutEffect(() => {
    const tabs = ref.current;
    const section = closestSection(tabs);
    const chrome = section && partOf(section, 'chrome');
    if (!tabs || !section || !chrome) return;
    const name = sectionChromeVar('bottom', 'tabs');
    const measure = () => {
      const room = Number.parseFloat(getComputedStyle(chrome).paddingBottom) || 0;
      const laidOut = tabs.offsetHeight > 0 || chrome.offsetHeight > 0;
      const bottom = chrome.getBoundingClientRect().bottom - room;
      setPxVar(section, name, laidOut ? tabs.getBoundingClientRect().bottom - bottom : 0);
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(tabs);
    return () => {
      observer.disconnect();
      setPxVar(section, name, 0);
    };
  }, []);
  return ref;
}
