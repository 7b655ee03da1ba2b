import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Writes a page with all icons and returns its path. */
export function writeIconOverview(groups, root) {
  const styles = groups
    .map(({ name }) => join(root, `src/assets/sprites/${name}.css`))
    .filter(existsSync)
    .map((file) => readFileSync(file, 'utf8').replaceAll('url(/assets', 'url(../public/assets'));
  const sections = groups.map((group) => {
    const names = [
      ...group.icons.map(({ name, cell }) => [name, cell]),
      ...Object.entries(group.aliases ?? {}).map(([name, owner]) => [
        name,
        group.icons.find((icon) => icon.name === owner).cell,
      ]),
    ];
    const cells = names.map(([name, [w, h]]) => {
      const width = Math.max(48, Math.min(w, 100) * (w > h * 2 ? 2 : 1));
      return `<figure style="width:${width}px"><i class="${name}" style="width:${width}px;height:${(width * h) / w}px"></i><figcaption>${name}</figcaption></figure>`;
    });
    return `<h2 id="${group.name}">${group.name} (${names.length})</h2><div>${cells.join('')}</div>`;
  });
  mkdirSync(join(root, '.cache'), { recursive: true });
  const file = join(root, '.cache/sprites.html');
  writeFileSync(
    file,
    `<!doctype html><meta charset="utf-8"><title>Sprites</title><style>body{background:#191c26;color:#9aa3b8;font:10px/1.2 sans-serif;margin:16px}h2{font-size:16px}div{display:flex;flex-wrap:wrap;gap:8px}figure{margin:0}figcaption{overflow-wrap:anywhere;font-size:8px}${styles.join('')}</style>${sections.join('')}`,
  );
  return file;
}
