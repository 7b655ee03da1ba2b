import { ENUM_OF_TABLE } from '@/i18n-shared/enum-tables';
import { type Template, isTemplate } from '@/i18n-shared/template';
import { BuffType, GuildLogType, MailType } from '@/proto-enums';

type Leaf = string | Template;

/** A text and its path, such as "ui.hero.codex.label". */
type Entry = [path: string, leaf: Leaf];

export function leaves(value: unknown, path = ''): Entry[] {
  if (typeof value === 'string' || isTemplate(value)) return [[path, value]];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => leaves(inner, path ? `${path}.${key}` : key));
}

export const textOf = (leaf: Leaf) => (typeof leaf === 'string' ? leaf : leaf.tpl);

const sources = import.meta.glob<string>('../en-US/**/*.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** The file of each table, found through the imports of `index.ts`. For example, "cfg.gem" is in "cfg/belongings.ts". */
const fileOfTable = new Map(
  ['cfg', 'enum', 'ui'].flatMap((section) =>
    [...sources[`../en-US/${section}/index.ts`]!.matchAll(/import \{([^}]+)\} from '\.\/([^']+)'/g)].flatMap(
      ([, names, file]) =>
        names!.split(',').map((name) => [`${section}.${name.trim()}`, `${section}/${file}.ts`] as const),
    ),
  ),
);
const errorFiles = Object.entries(sources).filter(([file]) => file.endsWith('-errors.ts'));

function fileOf(section: string, table: string, rest: readonly string[]) {
  if (section === 'tpl') return 'tpl.ts';
  if (table === 'skill') return rest[1] === 'name' ? 'cfg/skill-names.ts' : 'cfg/skill-clauses.ts';
  if (section !== 'enum' || table !== 'error') return fileOfTable.get(`${section}.${table}`)!;
  const [file = '/general-errors.ts'] = errorFiles.find(([, text]) => text.includes(`  ${rest[0]}:`)) ?? [];
  return `enum${file.slice(file.lastIndexOf('/'))}`;
}

/** Text tables in `cfg` whose keys are enum values. */
const CFG_ENUMS = { buff: BuffType, guildLog: GuildLogType, mail: MailType };

/** Finds a text in the source code: "cfg.npc.100020.0" is in the file "cfg/npc.ts", with the key "npc.100020.0". */
export function placeOf(path: string): { file: string; key: string } {
  const [section = '', table = '', ...rest] = path.split('.');
  const tables: Readonly<Record<string, Readonly<Record<string, unknown>>>> =
    section === 'enum' ? ENUM_OF_TABLE : CFG_ENUMS;
  const members = tables[table] ?? {};
  // The source code has names instead of enum values, such as "buff.stun" instead of "buff.88".
  const member = Object.keys(members).find((name) => members[name] === Number(rest[0]));
  if (member) rest[0] = member;
  return { file: fileOf(section, table, rest), key: [table, ...rest].join('.') };
}
