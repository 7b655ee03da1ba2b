/** Fixed at build time. The variables stand in `.env` files or in the environment of the build. */
export interface HostNode {
  nodeId: number;
  weight: number;
  /** Host names, each with an optional port. */
  urls: string[];
}

const setting = (name: string) => (import.meta.env as Record<string, string | undefined>)[`VITE_${name}`];

/** Without a list of its own, the client talks to the server that it was loaded from. */
const sameOrigin = (): HostNode[] => [
  { nodeId: 1, weight: 100, urls: [typeof location === 'undefined' ? 'localhost' : location.host] },
];

const APP_ID = 'app.dorvane.quarnveil';

export const EnvConfig = {
  env: setting('APP_ENV') ?? 'prod',
  hosts: setting('HOSTS') ? (JSON.parse(setting('HOSTS')!) as HostNode[]) : sameOrigin(),
  isDev: () => EnvConfig.env === 'dev',
  isLocal: () => EnvConfig.env === 'local',
  /** Stands in for the mail that a development server does not send. */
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
