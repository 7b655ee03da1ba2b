/** Pictures are portrait; the plain texture may be turned to fill a landscape screen. */
let scenic = false;

function update() {
  const { width, height } = window.visualViewport ?? { width: innerWidth, height: innerHeight };
  const landscape = !scenic && width >= height;
  const { classList } = document.documentElement;
  classList.toggle('app-bg-scenic', scenic);
  classList.toggle('app-bg-landscape', landscape);
  classList.toggle('app-bg-portrait', !landscape);
}

/** Keeps the marks of the document in step with the window for the whole run. */
export function applyOrientationClasses() {
  update();
  window.addEventListener('resize', update);
  window.visualViewport?.addEventListener('resize', update);
}

export function setScenicBackground(on: boolean) {
  scenic = on;
  update();
}
