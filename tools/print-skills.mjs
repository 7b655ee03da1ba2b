// Prints all skill descriptions in a language, for translators: node tools/print-skills.mjs de-DE [id ...]
import { installPackages, root } from './install.mjs';

installPackages();
const { createServer } = await import('vite');
const server = await createServer({
  root,
  appType: 'custom',
  logLevel: 'error',
  optimizeDeps: { noDiscovery: true },
  server: { middlewareMode: true, hmr: false, watch: null, ws: false },
});

const importFile = (path) => server.ssrLoadModule(`/src/${path}`);
const { LANGUAGES, currentTranslation, setTranslation, toPlainText } =
  await importFile('i18n-shared/index.ts');
const { loadTable } = await importFile('i18n-shared/languages.ts');
const { SkillText } = await importFile('skills/skill-text.ts');
await importFile('skills/register.ts');

const [locale, ...ids] = process.argv.slice(2);
const language = LANGUAGES.find((other) => other.locale === locale);
if (!language)
  throw new Error(
    `Unknown language ${locale}. Languages: ${LANGUAGES.map((other) => other.locale).join(', ')}`,
  );
setTranslation(await loadTable(language), language);

const { t } = currentTranslation;
const skillIds = Object.keys(t.cfg.skill).filter((id) => typeof t.cfg.skill[id] === 'object');
for (const id of (ids.length ? ids : skillIds).map(Number)) {
  try {
    const texts = [SkillText.getDesc(t, id), ...SkillText.getBuffs(t, id)].map(toPlainText);
    console.log([`${id} ${SkillText.getName(t, id)}`, ...texts].join('\n    '));
  } catch (error) {
    console.log(`${id} can't be described: ${error.message}`);
  }
}
await server.close();
