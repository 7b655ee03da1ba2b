/** Pictures are portrait; the plain texture may be turned to fill a landscape screen. */
let scenic = false;

/** Measuring makes the browser lay out the page at once, so it is asked only where it counts. */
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

/** Keeps the marks of the document in step with the window for the whole run. The first page sets them. */
export function followOrientation() {
  window.addEventListener('resize', update);
  window.visualViewport?.addEventListener('resize', update);
}

export function setScenicBackground(on: boolean) {
  scenic = on;
  update();
}
