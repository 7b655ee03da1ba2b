/** The screens are designed for this width in CSS pixels. */
const BASE_PIXEL_WIDTH = 420;

/** Returns a smaller root font size in px for narrow phones with a high resolution, or null for the default size. */
function rootFontSize(width: number, pixelRatio: number) {
  const shrinks = width < BASE_PIXEL_WIDTH && width * pixelRatio >= BASE_PIXEL_WIDTH;
  return shrinks ? (width / BASE_PIXEL_WIDTH) * 16 : null;
}

export function adaptRootFontSize() {
  const update = () => {
    const size = rootFontSize(innerWidth, devicePixelRatio);
    const { style } = document.documentElement;
    if (size) style.setProperty('--base-pixel', `${size}px`);
    else style.removeProperty('--base-pixel');
  };
  update();
  window.addEventListener('resize', update);
}
