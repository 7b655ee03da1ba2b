/*
 * Links to the app stores that suit the current platform and highlights the links while the native
 * app has an update waiting. As an observer, the component renders again when that state changes.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { EnvConfig } from '@/core/env-config';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { isNative, platformName } from '@/platform/native';
import { updateManager } from './update-manager';

/**
 * `notOn` names the platform that hides a store: on `android` only Google Play remains, on `ios`
 * only the App Store, and elsewhere both are shown.
 */
const STORES = [
  { name: 'appStore', icon: '/assets/icon/apple.svg', url: EnvConfig.appStoreUrl, notOn: 'android' },
  { name: 'googlePlay', icon: '/assets/icon/google.svg', url: EnvConfig.googlePlayUrl, notOn: 'ios' },
] as const;

export const AppStoreLinks = observer(function AppStoreLinks({ className }: { className?: string }) {
  const { app } = useTranslation().t.ui.release;
  // Outside the native app this is false whatever the update state is, so the buttons neither
  // bounce nor show a dot.
  const waiting = isNative && updateManager.app.attention;
  return (
    <div className={mergeClassNames('flex flex-wrap justify-center gap-3', className)}>
      {STORES.filter(({ notOn }) => notOn !== platformName).map(({ name, icon, url }) => (
        <Button key={name} asChild variant={waiting ? 'bounce' : 'outline'}>
          <a href={url} target="_blank" rel="noreferrer">
            <img alt="" src={icon} className={mergeClassNames('size-5', name === 'appStore' && 'invert')} />
            {app[name]}
            <AttentionDot value={waiting} />
          </a>
        </Button>
      ))}
    </div>
  );
});
