import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const PROCESSES = 4;

/** Paints jobs ({file, scene, width, height}) in a few processes at once. */
export async function paintAll(jobs) {
  const queue = [...jobs];
  const crew = Array.from({ length: Math.min(PROCESSES, queue.length) }, () => work(queue));
  await Promise.all(crew);
}

function work(queue) {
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
