// Prints all skill descriptions in a language, for translators: node tools/tell-skills.mjs de-DE [id ...]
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

const load = (path) => server.ssrLoadModule(`/src/${path}`);
const { LANGUAGES, currentTranslation, setTranslation, toPlainText } = await load('i18n-shared/index.ts');
const { loadTable } = await load('i18n-shared/languages.ts');
const { SkillText } = await load('skills/skill-text.ts');
// Loaded only for its side effects, before any skill is described.
await load('skills/register.ts');

const [locale, ...ids] = process.argv.slice(2);
const language = LANGUAGES.find((one) => one.locale === locale);
if (!language)
  throw new Error(`No language ${locale}; there are ${LANGUAGES.map((one) => one.locale).join(', ')}`);
setTranslation(await loadTable(language), language);

/**
 * Read only after setTranslation. currentTranslation was taken earlier, so this relies on
 * setTranslation changing that object in place.
 */
const { t } = currentTranslation;
const ownTexts = Object.keys(t.cfg.skill).filter((id) => typeof t.cfg.skill[id] === 'object');
// Ids from the command line replace the default list, which holds the skills whose entry in the
// table is an object.
for (const id of (ids.length ? ids : ownTexts).map(Number)) {
  try {
    const texts = [SkillText.getDesc(t, id), ...SkillText.getBuffs(t, id)].map(toPlainText);
    console.log([`${id} ${SkillText.getName(t, id)}`, ...texts].join('\n    '));
  } catch (error) {
    // A skill that fails gets a line of its own, and the loop goes on with the next one.
    console.log(`${id} can't be told: ${error.message}`);
  }
}
await server.close();
