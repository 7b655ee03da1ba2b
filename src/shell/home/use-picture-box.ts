import { useLayoutEffect, useState } from 'react';
import type { Box } from './buildings';

const sameBox = (a: Box, b: Box) =>
  a.left === b.left && a.top === b.top && a.width === b.width && a.height === b.height;

/** The middle column, when it stands beside side panes. */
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

/** The box that the picture of the home town covers, in px of the page: the middle column, else the screen. */
export function usePictureBox() {
  const [box, setBox] = useState(measure);
  useLayoutEffect(() => {
    const update = () =>
      setBox((last) => {
        const next = measure();
        return sameBox(last, next) ? last : next;
      });
    // A phone's town need not be laid out twice to learn the size of the screen.
    if (findColumn()) update();
    const view = window.visualViewport;
    window.addEventListener('resize', update);
    view?.addEventListener('resize', update);
    view?.addEventListener('scroll', update);
    // The width of the column also changes when side panes come or go.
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
