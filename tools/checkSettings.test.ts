import { readFileSync } from 'node:fs';
import { loadEnv } from 'vite';
import { expect, test, vi } from 'vitest';
import { makeFolder, write } from '../test/temporaryFolder';
import { checkSettings } from './checkSettings';

test('the file in the docs works when it is copied, and a mistake in it is printed', async () => {
  const print = vi.spyOn(console, 'error').mockReturnValue();
  const [, example = ''] = /```\n(VITE_SDK_SETTINGS=.*?)```/s.exec(readFileSync('docs/architecture.md', 'utf8')) ?? [];
  const folder = makeFolder();
  write(folder, '.env', example);
  expect(loadEnv('production', folder).VITE_SDK_SETTINGS).toContain('s_sdk_licence_info');
  expect(await checkSettings(folder)).toBe(true);

  write(folder, '.env', example.replace('licence', 'license'));
  expect(await checkSettings(folder)).toBe(false);
  expect(print.mock.calls).toEqual([[expect.stringContaining('s_sdk_license_info')]]);
});
