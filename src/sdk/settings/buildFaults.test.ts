/*
 * Checks that `findBuildFaults` returns exactly one line for each sample mistake, and an empty
 * list for the other spellings that `convert` and `isRead` accept. Each test passes its own small
 * environment object, so none depends on real environment variables or on another test.
 */
import { expect, test } from 'vitest';
import { findBuildFaults } from './buildFaults';

// In the first row the text before the error is exactly 40 characters long, as many as `CONTEXT`
// keeps. A longer sample would lose its opening brace and no longer match.
test.each([
  ['{ "s_support_mail": "help@example.com", }', /JSON.*after: \{ "s_support_mail": "help@example.com", $/],
  ['{ "s_suport_mail": "help@example.com" }', /s_suport_mail is unknown. Do you mean s_support_mail\?/],
  ['{ "i_net_timeout": "soon" }', /i_net_timeout must be a number/],
  ['{ "s_support_mail": ["help@example.com"] }', /s_support_mail must be a text/],
  ['{ "t_customer_service_info": "help@example.com" }', /t_customer_service_info must be a list/],
  ['{ "t_sdk_privacyPolicy_dataArray": { "name": "政策" } }', /t_sdk_privacyPolicy_dataArray must be a list/],
  ['{ "t_sdk_privacyPolicy_dataArray": [{ "adress": "" }] }', /\[0\]: adress is unknown/],
  ['{ "t_sdk_cop_default_cop": { "s_kefu": "" } }', /s_kefu is unknown. Do you mean s_kefu_text\?/],
  ['{ "t_sdk_cop_default_cop": { "b_open_follow": "yes" } }', /b_open_follow must be a number/],
  ['{ "s_kefu_text": "QQ 123" }', /s_kefu_text belongs in t_sdk_cop_default_cop/],
  ['["s_support_mail"]', /must be an object/],
])('the publisher is told what is wrong with %s', (json, line) => {
  expect(findBuildFaults({ VITE_SDK_SETTINGS: json })).toEqual([expect.stringMatching(line)]);
});

test('online parameters may be written in several ways', () => {
  // `isRead` splits texts and joined lists at commas and semicolons, and drops empty pieces, so
  // '1;2;' counts as 1 and 2.
  const parameters = {
    b_open_follow: true,
    some_function: '0,1',
    share_mode: [0, 1],
    b_version_open: '1;2;',
    s_kefu_text: '',
  };
  expect(findBuildFaults({ VITE_SDK_SETTINGS: { t_sdk_cop_default_cop: parameters } })).toEqual([]);
});

test('a misspelt variable is reported, and numbers and tables may be written as texts', () => {
  // The first name begins with "VITE_SDK_" and is checked; the second has a foreign prefix and is
  // filtered out before the comparison.
  const variables = { VITE_SDK_SETTING: '{}', VITE_NAME_OF_A_HOST: 'example' };
  expect(findBuildFaults(variables)).toEqual([expect.stringContaining('VITE_SDK_SETTINGS?')]);
  const json = '{ "i_net_timeout": "9000", "t_customer_service_info": "[\\"QQ 123\\"]", "s_sdk_cdk_app_id": 7 }';
  expect(findBuildFaults({ VITE_SDK_SETTINGS: json })).toEqual([]);
});
