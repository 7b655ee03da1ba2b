import type { Flow } from './flow';

/** The page opens and shows more than an empty root. */
export default async function start(flow: Flow) {
  const page = await flow.newPage();
  await page.goto('/');
  await page.locator('#root > *').first().waitFor();
  await flow.shoot(page, 'open');
}
