/** The width in CSS pixels for which the screens are drawn. */
const BASE_PIXEL_WIDTH = 420;

/** Narrower phones with enough real pixels show the same, somewhat smaller. */
function basePixel(width: number, pixelRatio: number) {
  const shrinks = width < BASE_PIXEL_WIDTH && width * pixelRatio >= BASE_PIXEL_WIDTH;
  return shrinks ? (width / BASE_PIXEL_WIDTH) * 16 : null;
}

export function followBasePixel() {
  const update = () => {
    const size = basePixel(innerWidth, devicePixelRatio);
    const { style } = document.documentElement;
    if (size) style.setProperty('--base-pixel', `${size}px`);
    else style.removeProperty('--base-pixel');
  };
  update();
  window.addEventListener('resize', update);
}
