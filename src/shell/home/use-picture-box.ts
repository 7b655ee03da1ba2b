import { useLayoutEffect, useState } from 'react';
import type { Box } from './buildings';

const sameBox = (a: Box, b: Box) =>
  a.left === b.left && a.top === b.top && a.width === b.width && a.height === b.height;

/** Returns the middle column if there are side panes next to it. */
const findColumn = () => document.querySelector('.split-pane-visible > #game-content');

function measure(): Box {
  const column = findColumn();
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

/** Returns the area for the town's image: the middle column if there are side panes, otherwise the whole screen. */
export function usePictureBox() {
  const [box, setBox] = useState(measure);
  useLayoutEffect(() => {
    const update = () =>
      setBox((last) => {
        const next = measure();
        return sameBox(last, next) ? last : next;
      });
    // The first `measure()` can run before the middle column is in the DOM. Phones have no such column, so they don't
    // need this slow second measurement.
    if (findColumn()) update();
    const view = window.visualViewport;
    window.addEventListener('resize', update);
    view?.addEventListener('resize', update);
    view?.addEventListener('scroll', update);
    // The width of the column also changes when side panes appear or disappear.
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
