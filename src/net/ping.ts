import { fetchWithTimeout } from './fetch-with-timeout';

export type PingStatus = 'ok' | 'maintenance' | 'unreachable';

const PING_TIMEOUT_MS = 5000;
const IPV4 = /^\d{1,3}(?:\.\d{1,3}){3}(?::\d+)?$/;

/** Servers in a local network have no certificate. */
export const isSecureHost = (host: string) =>
  !(IPV4.test(host) || host.includes('localhost') || host.endsWith('.local'));

export const httpUrl = (host: string) => `${isSecureHost(host) ? 'https' : 'http'}://${host}`;
export const wsUrl = (host: string) => `${isSecureHost(host) ? 'wss' : 'ws'}://${host}/ws`;
export const pingUrl = (host: string) => `${httpUrl(host)}/ping`;

/** During maintenance, the server responds with status 503 and `{"code": "MAINTENANCE"}`. */
export const isMaintenanceBody = (body: unknown) =>
  typeof body === 'object' && body !== null && (body as { code?: unknown }).code === 'MAINTENANCE';

export async function pingHost(host: string, timeout = PING_TIMEOUT_MS): Promise<PingStatus> {
  try {
    return await fetchWithTimeout(timeout, pingUrl(host), { cache: 'no-cache' }, async (response) => {
      if (response.ok) return 'ok';
      return response.status === 503 && isMaintenanceBody(await response.json())
        ? 'maintenance'
        : 'unreachable';
    });
  } catch {
    return 'unreachable';
  }
}

/** Returns the first host that is available. If there is none, prefers a host in maintenance to an unreachable one. */
export function raceFastestUrl(hosts: readonly string[]): Promise<{ status: PingStatus; url: string }> {
  return new Promise((settle) => {
    let inMaintenance: string | undefined;
    const pings = hosts.map(async (url) => {
      const status = await pingHost(url);
      if (status === 'ok') settle({ status, url });
      if (status === 'maintenance') inMaintenance = url;
    });
    void Promise.all(pings).then(() =>
      settle(
        inMaintenance === undefined
          ? { status: 'unreachable', url: hosts[0]! }
          : { status: 'maintenance', url: inMaintenance },
      ),
    );
  });
}
