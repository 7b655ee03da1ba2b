import { reaction, when } from 'mobx';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { itemAtOrLast } from '@/core/lists';
import { locationStore } from '@/core/location-store';
import { logger } from '@/core/logger';
import { ROUTES } from '@/core/routes';
import { storesReady } from '@/core/store-tiers';
import { whenIdle } from '@/core/timing';
import { authState } from '@/net/auth-state';
import { ConnectionManager } from '@/net/connection-manager';
import { type NetError, isForcedLogoutCode, isNetError } from '@/net/net-error';
import { RsocketClient } from '@/net/rsocket-client';
import { Session } from '@/net/session';
import { loadRequiredCode } from '@/platform/lazy-code';
import type { PlayerStore } from '@/player/player-store';
import { ErrorCode } from '@/proto-enums';
import { ModulesInitializer } from '../modules-initializer';
import { updateManager } from '../update/update-manager';
import { AppInitializer } from './app-initializer';
import { loadGameWithRetries } from './load-game';

/** Whether this window only completes a sign-in. If so, it must not connect to the game. */
export const isAuthCallbackPage = () => location.pathname === ROUTES.PAGE_AUTH_CALLBACK;

const report = ({ code, status, message }: Pick<NetError, 'code' | 'status' | 'message'>) =>
  eventBus.emit('error', code, status, message);

/** Connects when the user has signed in and created a player. Disconnects when the user signs out. */
export const connectSignedInPlayer = () =>
  reaction(
    () => authState.roles,
    async () => {
      if (isAuthCallbackPage()) return;
      const client = resolve(RsocketClient);
      if (!authState.isPlayer) client.disconnect();
      else await client.connect(report);
    },
    { fireImmediately: true },
  );

const TOWN_TIMEOUT_MS = 300;

async function waitForTown() {
  await when(() => !resolve(AppInitializer).loading);
  await whenIdle(TOWN_TIMEOUT_MS);
}

export async function loadPlayer(playerStore: PlayerStore) {
  const client = resolve(RsocketClient);
  client.setErrorHandler(() => {});
  try {
    await playerStore.initialize();
  } catch (error) {
    // Only log the error: the player's data loads again when all stores start. If that fails, too, the error is
    // reported.
    logger.warn('The player could not be loaded before the other stores', error);
  } finally {
    client.setErrorHandler(null);
  }
}

/** Whether a push from the server (event `request`) arrived before all data stores were listening. */
let hasMissedPush = false;
eventBus.on('request', () => void (hasMissedPush ||= !storesReady()));

/** Loads the player's data first, so that the town appears while the rest of the game is still loading. */
async function loadPlayerFirst() {
  const { playerStore } = await loadRequiredCode(() => import('@/player/player-store'));
  await loadPlayer(playerStore);
  if (!playerStore.id) playerStore.dispose();
  else if (locationStore.isPath(ROUTES.TAB_HOME)) await waitForTown();
  return playerStore;
}

/**
 * Starts the data stores after the first connection, and reloads them after later ones. Returns false if that fails.
 */
async function startOrReloadStores() {
  const initializer = resolve(ModulesInitializer);
  void updateManager.fetchData();
  try {
    if (initializer.isInitialized) await initializer.synchronizeNow();
    else {
      const playerStore = await loadPlayerFirst();
      if (await loadGameWithRetries()) await initializer.initialize();
      // After a missed push, the player's data might be outdated.
      if (hasMissedPush) playerStore.reload();
      hasMissedPush = false;
    }
    return true;
  } catch (failure) {
    logger.error('The stores did not start', failure);
    const error = isNetError(failure) ? failure : { code: ErrorCode.ERROR_INIT, status: 0, message: '' };
    const signsOut = isForcedLogoutCode(error.code);
    if (signsOut || error.code === ErrorCode.NODE_NOT_MATCH)
      await resolve(Session).logout({ keepNewer: true });
    if (!signsOut) await report(error);
    return false;
  }
}

const RETRY_PAUSES_MS = [3000, 10_000, 30_000];

/** Starts or reloads the data stores after each connection, and retries while the client is connected. */
export function startStoresOnConnect() {
  const isDue = () => resolve(ConnectionManager).connected && authState.isPlayer && !isAuthCallbackPage();
  let timer: ReturnType<typeof setTimeout> | undefined;
  async function startWithRetries(failures = 0) {
    clearTimeout(timer);
    if (!isDue() || (await startOrReloadStores()) || !isDue()) return;
    const pause = itemAtOrLast(RETRY_PAUSES_MS, failures);
    timer = setTimeout(() => void startWithRetries(failures + 1), pause);
  }
  const stop = reaction(
    () => resolve(ConnectionManager).connected,
    () => void startWithRetries(),
    { fireImmediately: true },
  );
  return () => {
    stop();
    clearTimeout(timer);
  };
}
