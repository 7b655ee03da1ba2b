/** False in dark mode, which shows a stone texture instead of a picture of a place. */
let scenic = false;

/** Call this only if necessary: the browser has to calculate the layout first. */
function isWide() {
  const { width, height } = window.visualViewport ?? { width: innerWidth, height: innerHeight };
  return width >= height;
}

function update() {
  const landscape = !scenic && isWide();
  const { classList } = document.documentElement;
  classList.toggle('app-bg-scenic', scenic);
  classList.toggle('app-bg-landscape', landscape);
  classList.toggle('app-bg-portrait', !landscape);
}

/** Updates the CSS classes for the orientation when the window is resized. */
export function followOrientation() {
  window.addEventListener('resize', update);
  window.visualViewport?.addEventListener('resize', update);
}

export function setScenicBackground(on: boolean) {
  scenic = on;
  update();
}
