// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { type LocalConfigPatch, loadLocalConfig, useConfig } from '@/core/local-config';
import { mount, settle } from '@/kit/testing/mount';
import { ConfigProvider } from './config-provider';

test('keeps settings that another tab has stored', async () => {
  let change: (patch: LocalConfigPatch) => void;
  function Settings() {
    change = useConfig().setConfig;
    return null;
  }
  await mount(
    <ConfigProvider>
      <Settings />
    </ConfigProvider>,
  );
  // Writes to the storage after the provider has read it, as another tab would. The provider's
  // state is now outdated, so merging the patch into that state would lose the locale and the
  // music volume.
  localStorage.setItem('local-config', '{"locale":"de-DE","volume":{"bgmGame":1}}');
  await settle(() => change({ volume: { effectGame: 2 } }));
  const { locale, volume } = loadLocalConfig();
  expect([locale, volume.bgmGame, volume.effectGame]).toEqual(['de-DE', 1, 2]);
});
