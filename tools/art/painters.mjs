import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const PROCESSES = 4;

/**
 * Paints icons in parallel processes, each at twice its `cell` size. If an icon can't be painted, the error message
 * starts with its `source`.
 */
export async function paintAll(icons) {
  const jobs = icons.map(({ file, source, scene, cell: [width, height] }) => ({
    file,
    source,
    scene,
    width: width * 2,
    height: height * 2,
  }));
  // Identical icons have the same file. Paint it only once, because two processes must not write it at the same time.
  const queue = [...new Map(jobs.map((job) => [job.file, job])).values()];
  const painters = Array.from({ length: Math.min(PROCESSES, queue.length) }, () => startPainter(queue));
  // Wait for all painters, even if one fails. After an error, the caller ends this process. Painters that are still
  // running would then fail, too, and print more errors.
  const failed = (await Promise.allSettled(painters)).find(({ status }) => status === 'rejected');
  if (failed) throw failed.reason;
}

function startPainter(queue) {
  return new Promise((resolve, reject) => {
    const painter = fork(fileURLToPath(new URL('./painter.mjs', import.meta.url)));
    let job;
    const next = () => {
      job = queue.shift();
      if (job) painter.send(job);
      else painter.disconnect();
    };
    painter.on('message', ({ error }) => {
      if (error) {
        queue.length = 0;
        painter.disconnect();
        reject(new Error(`${job.source}: ${error}`));
      } else next();
    });
    painter.on('exit', (code) => (code ? reject(new Error(`A painter ended with ${code}`)) : resolve()));
    next();
  });
}
