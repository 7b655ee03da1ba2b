import { LoaderCircle } from 'lucide-react';
import { useEffect } from 'react';
import { logger } from '@/core/logger';
import { type SocialProvider, completeSocialSignIn } from '@/platform/social-sign-in';

/** Sign-in providers redirect to this page in their own window. It sends the result to the window of the game. */
export function AuthCallbackPage() {
  useEffect(() => {
    const provider = new URLSearchParams(location.search).get('provider');
    if (!provider) return window.close();
    completeSocialSignIn(provider as SocialProvider).catch((error: unknown) =>
      logger.warn('The sign-in could not be completed', error),
    );
  }, []);
  return <LoaderCircle aria-hidden className="mx-auto mt-24 size-8 animate-spin text-gold" />;
}
