import { useLayoutEffect, useState } from 'react';

export interface PictureBox {
  left: number;
  top: number;
  width: number;
  height: number;
}

const sameBox = (a: PictureBox | undefined, b: PictureBox) =>
  a && a.left === b.left && a.top === b.top && a.width === b.width && a.height === b.height;

/** Beside side panes the picture fills the middle column, else the screen. */
function measure(): PictureBox {
  const column = document.querySelector('.split-pane-visible > #game-content');
  if (column?.clientWidth && column.clientHeight)
    return { left: 0, top: 0, width: column.clientWidth, height: column.clientHeight };
  const view = window.visualViewport;
  return {
    left: view?.offsetLeft ?? 0,
    top: view?.offsetTop ?? 0,
    width: view?.width ?? innerWidth,
    height: view?.height ?? innerHeight,
  };
}

/** The box that the picture of the home town covers, in px of the page. */
export function usePictureBox() {
  const [box, setBox] = useState<PictureBox>();
  useLayoutEffect(() => {
    const update = () =>
      setBox((last) => {
        const next = measure();
        return sameBox(last, next) ? last : next;
      });
    update();
    const view = window.visualViewport;
    window.addEventListener('resize', update);
    view?.addEventListener('resize', update);
    view?.addEventListener('scroll', update);
    // Also tells when side panes come or go.
    const observer = new ResizeObserver(update);
    const column = document.getElementById('game-content');
    if (column) observer.observe(column);
    return () => {
      window.removeEventListener('resize', update);
      view?.removeEventListener('resize', update);
      view?.removeEventListener('scroll', update);
      observer.disconnect();
    };
  }, []);
  return box;
}
