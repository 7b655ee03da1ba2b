/*
 * Mounts a decorative canvas and ties a `SparksRenderer` to its lifetime. Changes of size and of
 * the document's visibility both lead to `follow`, which starts or stops the drawing. The cleanup
 * removes both sources before it disposes of the renderer.
 */
import { useEffect, useRef } from 'react';
import { logger } from '@/core/logger';
import { SparksRenderer } from './sparks-renderer';

function drawSparks(canvas: HTMLCanvasElement) {
  let renderer: SparksRenderer;
  try {
    renderer = new SparksRenderer(canvas);
  } catch (error) {
    // Devices without WebGL 2 don't show this decoration.
    logger.debug('No sparks', error);
    return;
  }
  // If another page covers the battle, the canvas has no size.
  const isVisible = () => !document.hidden && canvas.clientWidth > 0;
  const follow = () => (isVisible() ? renderer.start() : renderer.stop());
  // Resizing can clear the canvas, so `follow` comes second and draws again, even if only a single
  // frame is wanted.
  const fit = () => {
    renderer.resize(canvas.clientWidth, canvas.clientHeight);
    follow();
  };
  const observer = new ResizeObserver(fit);
  observer.observe(canvas);
  document.addEventListener('visibilitychange', follow);
  fit();
  return () => {
    observer.disconnect();
    document.removeEventListener('visibilitychange', follow);
    renderer.dispose();
  };
}

export function SparksCanvas({ className }: { className?: string }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => drawSparks(canvas.current!), []);
  return <canvas ref={canvas} aria-hidden className={className} />;
}
