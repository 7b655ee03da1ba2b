/*
 * Lets players greet each other after an encounter, answer a greeting and page through those
 * received. The waves of all players share one world-wide list, which is pruned on each access, so
 * the handlers fetch it anew instead of keeping it. Bots take part too: they answer after a short
 * delay, and opening the list may make one of them wave first.
 */
import * as m from '@/adventure/travel/messages';
import { TravelConfig } from '@/adventure/travel/tables/travel-config';
import { Calendar } from '@/core/calendar';
import { resolve } from '@/core/container';
import { compareByCreatedDesc } from '@/core/cursor-list';
import { daysToMs } from '@/core/time-units';
import { ErrorCode, WaveStatus } from '@/proto-enums';
import { push } from '../../wire/main-channel';
import { route } from '../../wire/routes';
import { isBot } from '../../world/players';
import { refuse } from '../../world/refusal';
import { type Player, definePlayerData, world, defineWorldData } from '../../world/world';
import { botPlayers } from '../guild/guilds';
import { type Encounter, encounterOf, travel } from './travel';

/** A greeting that one player sends to another. */
interface Wave {
  id: string;
  from: string;
  to: string;
  status: WaveStatus;
  createdAt: number;
  encounterId: string;
}

const storedWaves = defineWorldData('travelWaves', () => ({ waves: [] as Wave[] }));

/** Deletes old waves (greetings) and returns the others. */
function recentWaves() {
  const stored = storedWaves();
  const since = Date.now() - daysToMs(resolve(TravelConfig).cfg.waveListRetentionDays);
  stored.waves = stored.waves.filter(({ createdAt }) => createdAt > since);
  return stored.waves;
}

/** Converts a wave (greeting) for the client of `ownId`. In the result, `playerId` is the other player. */
const recordFor = (ownId: string, { from, to, ...wave }: Wave) =>
  m.TravelWavePb.create({ ...wave, playerId: ownId === from ? to : from });

/**
 * Changes the stored wave in place, so its status must be checked before the call. The sender is
 * told by a push only if they still exist in the world.
 */
function waveBack(wave: Wave) {
  wave.status = WaveStatus.wavedBack;
  const sender = world().players[wave.from];
  if (sender) push(sender, m.TravelWaveBackMessage.create({ wave: recordFor(sender.id, wave) }));
}

const BOT_WAVE_BACK_DELAY_MS = 3000;

function isBotEncounter({ bot, playerId }: Encounter) {
  // Invented travelers carry the `bot` flag, while bot accounts met as players have `bot: false`
  // in the encounter and need the lookup.
  const other = world().players[playerId];
  return bot || (other && isBot(other));
}

route(m.TravelWaveRequest, (player, { encounterId }) => {
  const encounter = encounterOf(player);
  if (!encounter || encounter.encounterId !== encounterId) return refuse(ErrorCode.TRAVEL_ENCOUNTER_INVALID);
  // The limit follows the calendar day and not the last 24 hours: waves at 23:59 and 00:01 are
  // both allowed.
  const today = Calendar.startOfDay(Date.now());
  const isRepeated = ({ from, to, createdAt }: Wave) =>
    from === player.id && to === encounter.playerId && createdAt >= today;
  if (recentWaves().some(isRepeated)) refuse(ErrorCode.TRAVEL_WAVE_ALREADY_SENT);
  const wave: Wave = {
    id: world().nextId(),
    from: player.id,
    to: encounter.playerId,
    status: WaveStatus.pending,
    createdAt: Date.now(),
    encounterId,
  };
  recentWaves().push(wave);
  // The response still shows the wave as pending, as the answer comes later. `unref` lets the
  // process exit while the timer is waiting.
  if (isBotEncounter(encounter)) setTimeout(() => waveBack(wave), BOT_WAVE_BACK_DELAY_MS).unref();
  return m.TravelWaveResponse.create({ wave: recordFor(player.id, wave) });
});

/** The player's step count when a bot last waved. */
const lastBotWave = definePlayerData('travelGreetings', () => ({ step: 0 }));
const STEPS_BETWEEN_BOT_WAVES = 12;

function waveFromBot(player: Player) {
  const { step } = travel(player);
  if (step < lastBotWave(player).step + STEPS_BETWEEN_BOT_WAVES) return;
  // Saved before a bot is chosen, so the 12 steps must pass again even if no bot is available. A
  // wave at step 20 makes the next one possible at step 32.
  lastBotWave(player).step = step;
  const { travelBotWaveMaxTargets } = resolve(TravelConfig).cfg;
  const friendly = botPlayers().filter(({ id }) => {
    const sent = recentWaves().filter(({ from }) => from === id);
    return sent.length < travelBotWaveMaxTargets && !sent.some(({ to }) => to === player.id);
  });
  if (!friendly.length) return;
  const { random } = world();
  recentWaves().push({
    id: world().nextId(),
    from: random.pick(friendly).id,
    to: player.id,
    status: WaveStatus.pending,
    createdAt: Date.now(),
    encounterId: world().nextId(),
  });
}

const received = (player: Player) => recentWaves().filter(({ to }) => to === player.id);

route(m.TravelWaveBackRequest, (player, { waveId }) => {
  // Searching only the received waves keeps senders from answering their own.
  const wave = received(player).find(({ id }) => id === waveId) ?? refuse(ErrorCode.TRAVEL_WAVE_NOT_FOUND);
  if (wave.status !== WaveStatus.pending) refuse(ErrorCode.TRAVEL_WAVE_NOT_PENDING);
  waveBack(wave);
  return m.TravelWaveBackResponse.create({ wave: recordFor(player.id, wave) });
});

const PAGE = 20;

route(m.TravelWaveListRequest, (player, { cursorId, cursorCreatedAt }) => {
  waveFromBot(player);
  const cursor = { id: cursorId, createdAt: cursorCreatedAt };
  // Keeps the waves that sort after the cursor; an empty `cursorId` means the first page. 45 waves
  // come as pages of 20, 20 and 5, with `more` false on the last.
  const older = received(player)
    .filter((wave) => !cursorId || compareByCreatedDesc(cursor, wave) < 0)
    .sort(compareByCreatedDesc);
  return m.TravelWaveListResponse.create({
    waves: older.slice(0, PAGE).map((wave) => recordFor(player.id, wave)),
    more: older.length > PAGE,
  });
});
