const NAMED = 'button, a[href], [role=button], [role=img]';

/** The screen reader text of a control without visible text. */
function unseenName(element: HTMLElement) {
  const spoken = [...element.querySelectorAll('.sr-only')].map(({ textContent }) => textContent.trim());
  const seen = spoken.reduce((text, part) => text.replace(part, ''), element.textContent);
  return /\p{L}{2}/u.test(seen) ? '' : (element.ariaLabel ?? spoken[0]);
}

/** Shows the names of icons and icon buttons as tooltips when the mouse is over them. */
export function showNamesAsTooltips() {
  addEventListener('pointerover', ({ pointerType, target }) => {
    const element =
      pointerType === 'mouse' && target instanceof Element && target.closest<HTMLElement>(NAMED);
    const name = element && unseenName(element);
    if (name) element.title = name;
  });
}
