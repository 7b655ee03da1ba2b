import { type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import {
  ConfigContext,
  DEFAULT_LOCAL_CONFIG,
  LOCAL_CONFIG_KEY,
  type LocalConfig,
  type LocalConfigPatch,
  mergeLocalConfig,
  readStoredConfig,
  storeLocalConfig,
} from '@/core/local-config';
import { applyUiAnimation, useApplyConfig } from './apply-config';

interface ConfigProviderProps {
  storageKey?: string;
  defaultConfig?: LocalConfig;
  children: ReactNode;
}

export function ConfigProvider({
  storageKey = LOCAL_CONFIG_KEY,
  defaultConfig = DEFAULT_LOCAL_CONFIG,
  children,
}: ConfigProviderProps) {
  const [config, publish] = useState(() => readStoredConfig(storageKey) ?? defaultConfig);
  // `setConfig` can be called twice before the next render. The second call needs the result of the first.
  const latest = useRef(config);

  const setConfig = useCallback(
    (patch: LocalConfigPatch) => {
      // Apply this setting before the controls render. Otherwise, turning animations off would still be animated.
      if (patch.animation?.ui !== undefined) applyUiAnimation(patch.animation.ui);
      latest.current = mergeLocalConfig(latest.current, patch);
      publish(latest.current);
      // Another tab might have stored other settings since this one loaded them.
      storeLocalConfig(storageKey, mergeLocalConfig(readStoredConfig(storageKey) ?? latest.current, patch));
    },
    [storageKey],
  );

  useApplyConfig(config);
  const access = useMemo(() => ({ config, setConfig }), [config, setConfig]);
  return <ConfigContext value={access}>{children}</ConfigContext>;
}
