// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { applySectionOrnamentOffset } from './section-chrome';

type Box = [top: number, bottom: number];

/** Creates a section whose parts have the given positions. Returns its header or footer. */
function section(headerOrFooter: Box, body: Box, tabs?: Box) {
  document.body.innerHTML = `<div data-section><div data-testid="section-body"><b></b></div>${
    tabs ? '<i data-testid="section-tabs"></i>' : ''
  }</div>`;
  // jsdom does no layout and reports zero for each box, so the parts get fixed rectangles.
  // `DOMRect` takes a height, hence `bottom - top`.
  const place = (selector: string, [top, bottom]: Box) => {
    const element = document.querySelector<HTMLElement>(selector)!;
    vi.spyOn(element, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, top, 100, bottom - top));
    return element;
  };
  place('[data-testid=section-body]', body);
  if (tabs) place('[data-testid=section-tabs]', tabs);
  // The `<b>` lies inside the body and so inside `[data-section]`, which `closestSection` needs to
  // find.
  return place('b', headerOrFooter);
}

// The header case is 100 − 80 = 20. The first footer case is 324.5 − 300 = 24.5, rounded up to 25;
// with tabs down to 320, 324 − 320 leaves 4. The builders are bound, not called, because each call
// replaces the whole document body and must run inside its own test.
test.each([
  ['half the height of a header', 'top', section.bind(null, [80, 120], [100, 300]), '20px'],
  ['the default for a hidden header', 'top', section.bind(null, [0, 0], [0, 0]), '16px'],
  ['the part of a footer below the body', 'bottom', section.bind(null, [290, 324.5], [100, 300]), '25px'],
  [
    'only the part of a footer below the tabs',
    'bottom',
    section.bind(null, [290, 324], [100, 300], [300, 320]),
    '4px',
  ],
  ['the default for a footer inside the body', 'bottom', section.bind(null, [250, 290], [100, 300]), '16px'],
] as const)('reserves %s', (_, edge, build, expected) => {
  applySectionOrnamentOffset(build(), edge, 'header', 16);
  const style = document.querySelector<HTMLElement>('[data-section]')!.style;
  expect(style.getPropertyValue(`--section-chrome-${edge}-header`)).toBe(expected);
});
