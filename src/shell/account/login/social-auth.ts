import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { logger } from '@/core/logger';
import { withTimeout } from '@/core/timing';
import { currentTranslation } from '@/i18n-shared';
import { Session } from '@/net/session';
import { TokenStore } from '@/net/token-store';
import { isNative } from '@/platform/native';
import {
  type SocialProvider,
  canSignInWith,
  prepareSocialSignIn,
  requestIdToken,
} from '@/platform/social-sign-in';
import { AuthProvider } from '@/proto-enums';

const PREPARE_MS = 10_000;

/** Signs in with an Apple or Google account, or links it to the current account. */
class SocialSignIn {
  initialized = false;

  constructor(
    private readonly name: SocialProvider,
    private readonly provider: AuthProvider,
  ) {}

  async initialize() {
    if (this.initialized) return;
    await prepareSocialSignIn(this.name);
    this.initialized = true;
  }

  /**
   * Call it before the user taps the button. Safari blocks the sign-in window if anything must load between the tap and
   * its opening.
   */
  prepare() {
    // The native app opens no browser window. If this fails, the tap tries again.
    if (!isNative && canSignInWith(this.name)) this.initialize().catch(() => {});
  }

  auth = () => this.attempt(() => this.signIn());
  /** Returns whether the account was linked. */
  bind = () => this.attempt(() => this.bindSignIn());

  async signIn() {
    const credential = await requestIdToken(this.name);
    if (!credential || !(await resolve(TokenStore).provider(this.provider, credential))) return false;
    await resolve(Session).login();
    return true;
  }

  async bindSignIn() {
    const credential = await requestIdToken(this.name);
    if (!credential) return false;
    // Loaded separately, because only linking an account needs this code.
    const { AccountApi } = await import('../account-api');
    return AccountApi.bindProvider(this.provider, credential);
  }

  private async attempt(work: () => Promise<boolean>) {
    const { login } = currentTranslation.t.ui.auth;
    if (!canSignInWith(this.name)) {
      await eventBus.emit('notifier', 'info', login.notSetUp);
      return false;
    }
    try {
      await withTimeout(PREPARE_MS, this.initialize());
      return await work();
    } catch (error) {
      const { name, message } = error instanceof Error ? error : { name: '', message: String(error) };
      logger.warn(`Sign-in with ${this.name} failed: ${name}: ${message}`);
      await eventBus.emit('notifier', 'error', login.failed);
      return false;
    }
  }
}

export class AppleSignIn extends SocialSignIn {
  constructor() {
    super('apple', AuthProvider.apple);
  }
}

export class GoogleSignIn extends SocialSignIn {
  constructor() {
    super('google', AuthProvider.google);
  }
}
