const NAMED = 'button, a[href], [role=button], [role=img]';

/** What a control says to those who hear it, unless it shows words of its own. */
function unseenName(element: HTMLElement) {
  const spoken = [...element.querySelectorAll('.sr-only')].map(({ textContent }) => textContent.trim());
  const seen = spoken.reduce((text, part) => text.replace(part, ''), element.textContent);
  return /\p{L}{2}/u.test(seen) ? '' : (element.ariaLabel ?? spoken[0]);
}

/** A mouse that rests on a picture reads its name. */
export function nameUnderMouse() {
  addEventListener('pointerover', ({ pointerType, target }) => {
    const element =
      pointerType === 'mouse' && target instanceof Element && target.closest<HTMLElement>(NAMED);
    const name = element && unseenName(element);
    if (name) element.title = name;
  });
}
