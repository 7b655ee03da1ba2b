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
import { assetTable, isThing } from '@/rules/assets/asset-tables';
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

type Order = Record<string, unknown>;

/** A player by id or name; without either, the one created last. */
function playerFor({ player }: Order): Player {
  const all = Object.values(world().players).filter((each) => !isBot(each));
  const found = player ? all.find(({ id, profile }) => id === player || profile.name === player) : all.at(-1);
  if (!found) throw new Error(`There is no player ${player ?? 'yet'}`);
  return found;
}

/** The number that an enumeration knows by a name. */
function numberOf(names: object, name: unknown): number {
  const number = ownEntry(names as Record<string, unknown>, String(name));
  if (typeof number !== 'number') throw new Error(`There is no ${name}`);
  return number;
}

/** All experience up to a level, from which the client works the level out. */
function totalExp(table: PlayerLevelConfig | VipLevelConfig, level: unknown) {
  const row = table.tryCfg(Number(level));
  if (!row) throw new Error(`There is no level ${level}`);
  return row.totalExp;
}

const messageModules = import.meta.glob<Record<string, unknown>>('/src/**/*messages.ts');

/** The record class of a message, whichever feature it belongs to. */
async function messageClass(name: string): Promise<AnyRecordClass> {
  for (const load of [() => import('@/alias/cmd-results'), ...Object.values(messageModules)]) {
    const module = (await load()) as Record<string, unknown>;
    if (Object.hasOwn(module, name)) return module[name] as AnyRecordClass;
  }
  throw new Error(`There is no message ${name}`);
}

const orders: Record<string, (order: Order) => unknown> = {
  state: () => ({
    ...serverState,
    players: Object.values(world().players).map((player) => ({
      id: player.id,
      name: player.profile.name,
      level: player.profile.level,
      online: isOnline(player),
    })),
  }),
  /** {player?, message: class name, fields} */
  async push(order) {
    const type = await messageClass(String(order.message));
    push(playerFor(order), type.create(order.fields ?? {}));
  },
  /** {player?, commands: [{type: 'addItem', cfgId, count}, ...]}: applies them and pushes the results. */
  give(order) {
    const player = playerFor(order);
    const commands = (order.commands as Command[]).map((command) => ({
      ...command,
      type: numberOf(CmdType, command.type),
    }));
    for (const { type, cfgId } of new AssetList(commands).gain)
      if (isThing(type) && !assetTable(type).tryCfg(cfgId!))
        throw new Error(`There is no ${AssetType[type]} ${cfgId}`);
    push(player, CmdResultMessage.create({ results: apply(player, CmdSource.GM, commands) }));
  },
  /** {player?, level, gold, ...}: sets fields of the player's record; the client sees them when it loads next. */
  set(order) {
    const { profile } = playerFor(order);
    const { player: _, ...fields } = order;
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
  /** {player?, part: 'campaign', fields}: sets what a feature keeps of the player; the client sees it when it loads next. */
  part(order) {
    const { parts } = playerFor(order);
    const name = String(order.part);
    return Object.assign(ownEntry(parts, name) ?? (parts[name] = {}), order.fields);
  },
  /** {part: 'guildHalls', id?, fields}: sets what a feature keeps for all players, or of one thing in it. */
  world({ part, id, fields }) {
    const kept = ownEntry(world().parts, String(part)) as Record<string, object> | undefined;
    const target = id ? kept && ownEntry(kept, String(id)) : kept;
    if (!target) throw new Error(`There is no ${part} ${id ?? ''}`);
    return Object.assign(target, fields);
  },
  /** {player?, data: {type: 0, title, content, cmds}}: a mail of the system. */
  mail: (order) => sendMail(playerFor(order), order.data as MailData),
  /**
   * {player?, cfgId: 100999, status?: 'approved', 'completed', 'declined' or 'error'}: an order of a product. With
   * the `id` of an earlier order in place of the product that one goes on.
   */
  pay(order) {
    const status = numberOf(PaymentStatus, order.status ?? 'completed');
    return updateOrder(playerFor(order), { ...order, status });
  },
  /** {player?, on?}: keeps order on the community board from now on. */
  moderator: (order) => setModerator(playerFor(order), order.on !== false),
  player: (order) => playerFor(order),
  owned: (order) => ({ items: items(playerFor(order)), heroes: heroes(playerFor(order)) }),
  /** {path, delay?, late?, code?: name or number, times?, player?: the only one that it meets} */
  fault({ path, code, player, ...how }) {
    const number = typeof code === 'string' ? numberOf(ErrorCode, code) : code;
    const only = player && playerFor({ player }).id;
    injectedFaults.set(String(path), { ...how, code: number, player: only } as Fault);
  },
  heal: () => injectedFaults.clear(),
  /** {player?}: of everybody without one. */
  drop: (order) => dropConnections(order.player ? playerFor(order) : undefined),
  /** {player?, all?}: the access tokens end; with `all` the session can't be refreshed either. */
  expire(order) {
    revokeTokens(playerFor(order).userId, { accessOnly: !order.all });
  },
  /** {on} */
  maintenance({ on = true }) {
    serverState.maintenance = Boolean(on);
    if (on) for (const player of Object.values(world().players)) push(player, ServerClosedMessage.create({}));
  },
  update: ({ on = true }) => void (serverState.updateForced = Boolean(on)),
  full: ({ on = true }) => void (serverState.full = Boolean(on)),
};

/** These change nothing, so GET may ask for them too. */
const QUESTIONS = ['state', 'player', 'owned'];

/** Orders for tests and for hand: POST /dev/<order> with a JSON body or a query. */
export async function handleDevCommand(name: string, request: IncomingMessage, response: ServerResponse) {
  const order = ownEntry(orders, name);
  if (!order) return respond(response, { orders: Object.keys(orders) }, 404);
  // Any page can have a browser fetch an address as a picture, and nothing tells that request from one by hand.
  if (request.method !== 'POST' && !QUESTIONS.includes(name))
    return respond(response, { error: 'Orders come by POST' }, 405);
  try {
    const { searchParams } = new URL(request.url!, 'http://localhost');
    const result = await order({ ...Object.fromEntries(searchParams), ...(await readJson(request)) });
    world().changed();
    respond(response, result ?? {});
  } catch (error) {
    respond(response, { error: String(error) }, 400);
  }
}
