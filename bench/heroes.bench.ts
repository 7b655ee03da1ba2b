/**
 * Measures the time to calculate the attributes and combat power of 1000 heroes, and the time to sort them after a
 * change.
 */
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import { Worker, isMainThread, parentPort } from 'node:worker_threads';
import '@/inventory/gem/gem-table';
import '@/inventory/register-tables';
import '@/skills/register';
import { resolve } from '@/core/container';
import { Hero } from '@/hero/hero';
import { HeroPb } from '@/hero/messages';
import { HeroConfigService } from '@/hero/tables/hero-config';

const COUNT = 1000;
function measure(work: () => unknown) {
  const start = performance.now();
  work();
  return performance.now() - start;
}
const sortByPower = (heroes: readonly Hero[]) => [...heroes].sort((a, b) => b.combatPower - a.combatPower);

const ids = resolve(HeroConfigService).keys.filter((id) => id % 100 >= 5);
const heroes = Array.from({ length: COUNT }, (_, index) =>
  Hero.fromPb(
    HeroPb.create({
      id: String(index + 1),
      cfgId: ids[(index * 7) % ids.length],
      level: 1 + ((index * 13) % 250),
      gem: 20,
      gemAttr: 1 + (index % 11),
      gemRefine: index % 31,
      weapon: 1056,
      ring: 2056,
      helmet: 3056,
      armor: 4056,
      belt: 11_056,
      boots: 12_056,
      cloak: 13_056,
      bracers: 14_056,
      gloves: 15_056,
      shield: 16_056,
      trinket: 600_101,
    }),
  ),
);

/** Duration of the first calculation in ms. It is slow because it also fills tables and compiles code. */
const first = measure(() => heroes.reduce((sum, hero) => sum + hero.combatPower, 0));

if (isMainThread) await report();
else parentPort!.postMessage(first);

async function report() {
  // Only the first calculation is slow. To measure it again, start new threads.
  const firstTimes = [first];
  while (firstTimes.length < 10) {
    const [time] = (await once(new Worker(fileURLToPath(import.meta.url)), 'message')) as [number];
    firstTimes.push(time);
  }
  sortByPower(heroes);
  const sortTimes = Array.from({ length: 30 }, (_, index) => {
    heroes[index * 31]!.levelUp(1);
    return measure(() => sortByPower(heroes));
  });
  // Print the fastest results, because other programs can slow down single runs.
  const [firstTime, sortTime] = [Math.min(...firstTimes), Math.min(...sortTimes)];
  console.log(
    `combat power of ${COUNT} heroes at the first access: ${firstTime.toFixed(1)} ms (at most 150)`,
  );
  console.log(`sorting by power after one level-up: ${sortTime.toFixed(2)} ms (at most 5)`);
  if (firstTime > 150 || sortTime > 5) process.exitCode = 1;
}
