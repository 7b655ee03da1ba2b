import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const PROCESSES = 4;

/** Paints icons `{ file, scene, cell }` in parallel processes. */
export async function paintAll(icons) {
  const queue = icons.map(({ file, scene, cell: [width, height] }) => ({
    file,
    scene,
    width: width * 2,
    height: height * 2,
  }));
  const painters = Array.from({ length: Math.min(PROCESSES, queue.length) }, () => startPainter(queue));
  await Promise.all(painters);
}

function startPainter(queue) {
  return new Promise((resolve, reject) => {
    const painter = fork(fileURLToPath(new URL('./painter.mjs', import.meta.url)));
    const next = () => {
      const job = queue.shift();
      if (job) painter.send(job);
      else painter.disconnect();
    };
    painter.on('message', ({ error, file }) => {
      if (error) {
        queue.length = 0;
        painter.disconnect();
        reject(new Error(`${file}: ${error}`));
      } else next();
    });
    painter.on('exit', (code) => (code ? reject(new Error(`A painter ended with ${code}`)) : resolve()));
    next();
  });
}
