import { renameSync } from 'node:fs';
import sharp from 'sharp';
import { paint } from './engine/relief.mjs';

sharp.concurrency(1);
sharp.cache(false);

process.on('message', async ({ file, scene, width, height }) => {
  try {
    // Paint small pictures larger and scale them down. Otherwise, their outlines would be too thick.
    const paintWidth = Math.max(width, 200);
    const picture = await paint(scene, paintWidth / scene.width);
    if (paintWidth !== width) {
      const large = await picture.png().toBuffer();
      await sharp(large).resize(width, height, { kernel: 'lanczos3' }).png().toFile(`${file}.part`);
    } else await picture.png().toFile(`${file}.part`);
    renameSync(`${file}.part`, file);
    process.send({ file });
  } catch (error) {
    process.send({ file, error: String(error) });
  }
});
