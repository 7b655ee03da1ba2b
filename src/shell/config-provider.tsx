import { type ReactNode, useCallback, useMemo, useState } from 'react';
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
  const setConfig = useCallback(
    (patch: LocalConfigPatch) => {
      // Apply this setting before the controls render. Otherwise, turning animations off would still be animated.
      if (patch.animation?.ui !== undefined) applyUiAnimation(patch.animation.ui);
      // Don't use `config`: another tab or an earlier call might have stored other settings since the last render.
      const changed = mergeLocalConfig(readStoredConfig(storageKey) ?? defaultConfig, patch);
      publish(changed);
      storeLocalConfig(storageKey, changed);
    },
    [storageKey, defaultConfig],
  );

  useApplyConfig(config);
  const access = useMemo(() => ({ config, setConfig }), [config, setConfig]);
  return <ConfigContext value={access}>{children}</ConfigContext>;
}
