import type { Flow } from './flow';

interface Kept {
  profile: { heroExp: number; gold: number };
  parts: { heroes: Record<string, { cfgId: number; level: number }> };
}

const HERO = 110_705;

/** A hero rises by as many levels as the player can pay, and everything shown follows, also after a reload. */
export default async function heroes(flow: Flow) {
  const player = 'Raiser';
  const page = await flow.newPlayer(player, { heroExp: 729, gold: 3168 });
  const kept = async () => {
    const { profile, parts } = await flow.dev<Kept>('player', { player });
    return { ...profile, hero: Object.values(parts.heroes).find(({ cfgId }) => cfgId === HERO)! };
  };
  await page.goto('/game/tabs/hero');
  await page.getByText('Frostbone Dragon').click();
  const levels = page.getByText('1/100').first();
  await levels.waitFor();
  await flow.shoot(page, 'details');

  await page.getByTestId('hero-growth').getByRole('button', { name: 'Level Up' }).click();
  await page.getByRole('button', { name: 'Lv +1' }).waitFor();
  await flow.shoot(page, 'levels');
  await page.getByRole('button', { name: 'Lv +9' }).click();
  await page.getByText('10/100').first().waitFor();
  const { heroExp, gold, hero } = await kept();
  if (heroExp || gold || hero.level !== 10) throw new Error(`Kept ${heroExp}, ${gold}, level ${hero.level}`);
  const power = async () => (await page.getByTestId('combat-power').first().textContent())!;
  const risen = await power();
  await page.reload();
  await page.getByText('10/100').first().waitFor();
  if ((await power()) !== risen) throw new Error(`The power was ${risen} and is ${await power()}`);
  await flow.shoot(page, 'after');

  // A refused step leaves everything as it was.
  await flow.dev('set', { player, heroExp: 9999, gold: 9999 });
  await flow.dev('fault', { path: '/api/hero/level', code: 'ERROR', times: 1 });
  await page.reload();
  await page.getByTestId('hero-growth').getByRole('button', { name: 'Level Up' }).click();
  await page.getByRole('button', { name: 'Lv +1', exact: true }).click();
  await page.locator('[data-sonner-toast]').first().waitFor();
  if ((await kept()).hero.level !== 10) throw new Error('The hero rose without the server');
  await page.getByText('10/100').first().waitFor();
}
