const NAMED_ELEMENTS = 'button, a[href], [role=button], [role=img]';

/** Returns the name that screen readers read, or an empty string if the control has visible text. */
function tooltipFor(element: HTMLElement) {
  const hiddenTexts = [...element.querySelectorAll('.sr-only')].map(({ textContent }) => textContent.trim());
  const visibleText = hiddenTexts.reduce((text, part) => text.replace(part, ''), element.textContent);
  return /\p{L}{2}/u.test(visibleText) ? '' : (element.ariaLabel ?? hiddenTexts[0]);
}

export function showNamesAsTooltips() {
  addEventListener('pointerover', ({ pointerType, target }) => {
    const element =
      pointerType === 'mouse' && target instanceof Element && target.closest<HTMLElement>(NAMED_ELEMENTS);
    const tooltip = element && tooltipFor(element);
    if (tooltip) element.title = tooltip;
  });
}
