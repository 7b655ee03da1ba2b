// @vitest-environment jsdom
import { Device } from '@capacitor/device';
import { expect, test } from 'vitest';
import { deviceId } from './device';

test('in browsers, guests of earlier versions keep their id', async () => {
  // In browsers, the plugin creates the id and keeps it in `localStorage`, where `deviceId` reads
  // it.
  const { identifier } = await Device.getId();
  expect(await deviceId()).toBe(identifier);
});
