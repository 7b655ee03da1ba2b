import type { IncomingMessage, ServerResponse } from 'node:http';
import { CmdResultMessage } from '@/alias/cmd-results';
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import '@/hero/register-tables';
import { ServerClosedMessage } from '@/net/messages';
import type { AnyRecordClass } from '@/net/record';
import { PlayerLevelConfig } from '@/player/tables/player-level';
import { VipLevelConfig } from '@/player/tables/vip-level';
import { AssetType, CmdSource, CmdType, ErrorCode, PaymentStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { assetTable, hasCfgId } from '@/rules/assets/asset-tables';
import type { MailData } from '@/social/mail/mail-data';
import { setModerator } from './features/community/board';
import { updateOrder } from './features/shops/payment';
import { sendMail } from './features/social/mail';
import { apply, type Command } from './rules/engine';
import { heroes, items } from './rules/owned';
import { type Fault, injectedFaults } from './wire/faults';
import { readJson, respond } from './wire/http-body';
import { dropConnections, isOnline, push } from './wire/main-channel';
import { serverState } from './wire/server-state';
import { isBot } from './world/players';
import { revokeTokens } from './world/users';
import { type Player, world } from './world/world';

type Params = Record<string, unknown>;

/** Finds a player by id or name. Default: the newest player. */
function findPlayer({ player }: Params): Player {
  const all = Object.values(world().players).filter((each) => !isBot(each));
  const found = player ? all.find(({ id, profile }) => id === player || profile.name === player) : all.at(-1);
  if (!found) throw new Error(`There is no player ${player ?? 'yet'}`);
  return found;
}

function enumValue(names: object, name: unknown): number {
  const number = ownEntry(names as Record<string, unknown>, String(name));
  if (typeof number !== 'number') throw new Error(`There is no ${name}`);
  return number;
}

function totalExp(table: PlayerLevelConfig | VipLevelConfig, level: unknown) {
  const row = table.tryCfg(Number(level));
  if (!row) throw new Error(`There is no level ${level}`);
  return row.totalExp;
}

const messageModules = import.meta.glob<Record<string, unknown>>('/src/**/*messages.ts');

async function messageClass(name: string): Promise<AnyRecordClass> {
  for (const load of [() => import('@/alias/cmd-results'), ...Object.values(messageModules)]) {
    const module = (await load()) as Record<string, unknown>;
    if (Object.hasOwn(module, name)) return module[name] as AnyRecordClass;
  }
  throw new Error(`There is no message ${name}`);
}

const devCommands: Record<string, (params: Params) => unknown> = {
  state: () => ({
    ...serverState,
    players: Object.values(world().players).map((player) => ({
      id: player.id,
      name: player.profile.name,
      level: player.profile.level,
      online: isOnline(player),
    })),
  }),
  /** {player?, message, fields}: pushes a message. `message` is the name of its class. */
  async push(params) {
    const type = await messageClass(String(params.message));
    push(findPlayer(params), type.create(params.fields ?? {}));
  },
  /** {player?, commands: [{type: 'addItem', cfgId, count}, ...]}: applies commands and updates the client. */
  give(params) {
    const player = findPlayer(params);
    const commands = (params.commands as Command[]).map((command) => ({
      ...command,
      type: enumValue(CmdType, command.type),
    }));
    for (const { type, cfgId } of new AssetList(commands).gain)
      if (hasCfgId(type) && !assetTable(type).tryCfg(cfgId!))
        throw new Error(`There is no ${AssetType[type]} ${cfgId}. If it is new, restart npm start`);
    push(player, CmdResultMessage.create({ results: apply(player, CmdSource.GM, commands) }));
  },
  /** {player?, level, gold, ...}: changes fields of the player's record. Reload the page to see the changes. */
  set(params) {
    const { profile } = findPlayer(params);
    const { player: _, ...fields } = params;
    // The client calculates the level from the experience, so the experience must match the level.
    if (fields.level != null) fields.exp ??= totalExp(resolve(PlayerLevelConfig), fields.level);
    if (fields.vipLevel != null) fields.vipExp ??= totalExp(resolve(VipLevelConfig), fields.vipLevel);
    const changes = Object.entries(fields).map(([name, value]) => {
      const known = ownEntry(profile as Record<string, unknown>, name);
      if (known === undefined) throw new Error(`A player has no ${name}`);
      const given = typeof known === 'number' ? Number(value) : String(value);
      if (Number.isNaN(given)) throw new Error(`${name} can't be ${value}`);
      return [name, given] as const;
    });
    return Object.assign(profile, Object.fromEntries(changes));
  },
  /**
   * {player?, part, fields}: changes the player's data of a feature. `part` is the name in `definePlayerData`, such as
   * 'campaign'; `/dev/player` shows them all. Open the game once before, because the server then creates the complete
   * data. Reload the page to see the changes.
   */
  part(params) {
    const { parts } = findPlayer(params);
    const name = String(params.part);
    return Object.assign(ownEntry(parts, name) ?? (parts[name] = {}), params.fields);
  },
  /**
   * {part, id?, fields}: changes data of the whole server. `part` is the name in `defineWorldData`, such as
   * 'guildHalls'. With `id`, changes only the entry with this id.
   */
  world({ part, id, fields }) {
    const data = ownEntry(world().parts, String(part)) as Record<string, object> | undefined;
    const target = id ? data && ownEntry(data, String(id)) : data;
    if (!target) throw new Error(`There is no ${part} ${id ?? ''}`);
    return Object.assign(target, fields);
  },
  /** {player?, data: {type: 0, title, content, cmds}}: sends a system mail. */
  mail: (params) => sendMail(findPlayer(params), params.data as MailData),
  /**
   * {player?, cfgId, status?}: creates a payment for the product `cfgId`, such as 100999. `status` can be 'approved',
   * 'completed' (default), 'declined' or 'error'. With `id` instead of `cfgId`, changes an earlier payment.
   */
  pay(params) {
    const status = enumValue(PaymentStatus, params.status ?? 'completed');
    return updateOrder(findPlayer(params), { ...params, status });
  },
  /** {player?, on?}: makes the player a moderator of the community board. `on: false` removes this role. */
  moderator: (params) => setModerator(findPlayer(params), params.on !== false),
  player: (params) => findPlayer(params),
  owned: (params) => ({ items: items(findPlayer(params)), heroes: heroes(findPlayer(params)) }),
  /**
   * {path, delay?, responseDelay?, code?, times?, player?}: simulates a fault, see `Fault`. `code` can be a name
   * or a number.
   */
  fault({ path, code, player, ...options }) {
    const number = typeof code === 'string' ? enumValue(ErrorCode, code) : code;
    const playerId = player && findPlayer({ player }).id;
    injectedFaults.set(String(path), { ...options, code: number, player: playerId } as Fault);
  },
  heal: () => injectedFaults.clear(),
  /** {player?}: closes the player's connections. Without `player`, closes all connections. */
  drop: (params) => dropConnections(params.player ? findPlayer(params) : undefined),
  /** {player?, all?}: invalidates the access tokens. With `all`, also invalidates the refresh tokens. */
  expire(params) {
    revokeTokens(findPlayer(params).userId, { accessOnly: !params.all });
  },
  /** Starts maintenance, or ends it with `on: false`. */
  maintenance({ on = true }) {
    serverState.maintenance = Boolean(on);
    if (on) for (const player of Object.values(world().players)) push(player, ServerClosedMessage.create({}));
  },
  update: ({ on = true }) => void (serverState.updateForced = Boolean(on)),
  full: ({ on = true }) => void (serverState.full = Boolean(on)),
};

/** These commands change nothing, so GET requests are allowed. */
const READ_ONLY = ['state', 'player', 'owned'];

/** Runs a command for tests and developers: POST /dev/<command> with a JSON body or a query string. */
export async function handleDevCommand(name: string, request: IncomingMessage, response: ServerResponse) {
  const command = ownEntry(devCommands, name);
  if (!command) return respond(response, { commands: Object.keys(devCommands) }, 404);
  // GET requests must not change anything: any website can make a developer's browser send one, e.g. for an image.
  if (request.method !== 'POST' && !READ_ONLY.includes(name))
    return respond(response, { error: 'Use POST' }, 405);
  try {
    const { searchParams } = new URL(request.url!, 'http://localhost');
    const result = await command({ ...Object.fromEntries(searchParams), ...(await readJson(request)) });
    world().saveSoon();
    respond(response, result ?? {});
  } catch (error) {
    respond(response, { error: String(error) }, 400);
  }
}
