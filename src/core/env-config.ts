export interface HostNode {
  nodeId: number;
  weight: number;
  /** Host names, each with an optional port. */
  urls: string[];
}

const setting = (name: string) => (import.meta.env as Record<string, string | undefined>)[`VITE_${name}`];

/** The server that the client was loaded from. */
const defaultHosts = (): HostNode[] => [
  { nodeId: 1, weight: 100, urls: [typeof location === 'undefined' ? 'localhost' : location.host] },
];

const APP_ID = 'app.dorvane.quarnveil';

/** Settings of the build, from `.env` files or environment variables. */
export const EnvConfig = {
  env: setting('APP_ENV') ?? 'prod',
  hosts: setting('HOSTS') ? (JSON.parse(setting('HOSTS')!) as HostNode[]) : defaultHosts(),
  isDev: () => EnvConfig.env === 'dev',
  isLocal: () => EnvConfig.env === 'local',
  /** The verification code to use in development if the client can't load the real one from the server. */
  devEmailVerificationCode: () =>
    EnvConfig.isDev() || EnvConfig.isLocal() ? setting('DEV_EMAIL_CODE') : undefined,
  appStoreUrl: setting('APP_STORE_URL') ?? 'https://apps.apple.com/',
  googlePlayUrl: `https://play.google.com/store/apps/details?id=${APP_ID}`,
  termsUrl: setting('TERMS_URL') ?? '/terms.html',
  isDiscordEnabled: true,
  discordInviteUrl: setting('DISCORD_INVITE_URL') ?? 'https://discord.com/',
  isSocialAuthEnabled: true,
  isWebDiamondPaymentDemo: false,
};
