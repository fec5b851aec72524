/*
 * Checks that signsInUse adds the characters of the build's settings, with their codes decoded, to
 * the sources' own.
 */
import { expect, test, vi } from 'vitest';
import { signsInUse } from './browserFonts';

test("the fonts have the publisher's characters, which the game itself never uses", () => {
  expect(signsInUse()).not.toMatch(/[鑫淼]/);
  vi.stubEnv('SETTINGS_OF_BUILD', '{ "s_sdk_licence_info": "\\u946b淼公司" }');
  expect(signsInUse()).toMatch(/淼.*鑫/);
});
