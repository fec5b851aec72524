/** Hides the keys and secrets of a deployment from logs, the debugger and the game's copy of the parameters. */

/** In a build these settings are empty; a deployment may fill them in. */
const CREDENTIALS: ReadonlySet<string> = new Set([
  's_debug_menu_code',
  's_sdk_4399gamebox_app_key',
  's_sdk_baidu_pay_app_key',
  's_sdk_baidu_pay_private_key',
  's_sdk_huawei_public_key',
  's_sdk_huawei_private_key',
  's_sdk_funheadline_app_key',
  's_sdk_oppoqg_app_key',
  's_sdk_oppoqg_appsecret',
  's_sdk_oppoqg_private_key',
  's_sdk_vivo_app_secret',
  's_sdk_weixin_appsecret',
  's_sdk_juzhang_clientSecret',
  's_sdk_lianxin_clientkey',
  's_sdk_lianxin_serverkey',
]);

type Values = Readonly<Record<string, unknown>>;

/** Returns the values with secrets masked, so that settings and online parameters can be logged or shown. */
export function maskCredentials(values: Values): Values {
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, CREDENTIALS.has(key) ? '***' : value]));
}

export function withoutCredentials(values: Values): Values {
  return Object.fromEntries(Object.entries(values).filter(([key]) => !CREDENTIALS.has(key)));
}
