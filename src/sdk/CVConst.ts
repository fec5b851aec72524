/** The numbers and names that the parts of the SDK share. The commands are in `bus/commands.ts`. */

/** Who receives a command first: the channel, then the general modules, then the managers. */
export const PRIORITY = {
  CHANNEL: 2,
  MODULE: 1,
  NONE: -1,
  /** Registering a listener at this priority removes it. */
  DISABLE: -2,
};

/** The lowest debug mode in which the console shows each kind of line. */
export const CONSOLE_OUTPUT_LEVEL = { warn: 1, error: 1, log: 2, innerDebug: 3 };

export const COP_RETRY_TIME_SEC = 30;
export const DEFAULT_REFERANCE_BANNER_HEIGHT = 200;
export const STATIS_UPLOAD_SINGLE_REQUEST_MAX_COUNT = 100;

/** The kinds of statistics rows. Two pairs have the same number. */
export const STATIS_TYPE = {
  BASE_INFO: '1',
  PAY_INFO: '2',
  ADV_INFO: '3',
  COP_REQUEST: '4',
  USER_EVENT: '5',
  COIN_CHANGE_EVENT: '5',
  ONLINE_TIME: '6',
  POINT_EVENT: '7',
  COMMON_EVENT: '7',
  LEVEL_START_EVENT: '8',
  LEVEL_COMPLETE_EVENT: '9',
  ITEM_BUY: '10',
  BUY_ACTION: '11',
  VIDEO_POINT_EVENT: '12',
} as const;

/** The events of the first-generation statistics, which are sent with "/c/megadataServer". */
export const STATIS_USER_EVENT = {
  GAME_LEVEL_START: 'gameLevelStart',
  GAME_LEVEL_COMPLETE: 'gameLevelComplete',
  GAME_COIN_ADD: 'gameCoinAdd',
  GAME_COIN_LOST: 'gameCoinLost',
  BUY_ACTION: 'buyAction',
  ITEM_BUY: 'itemBuy',
  COMMON_EVENT: 'commonEvent',
  COMMON_EVENT_MULTI_FIELD: 'commonEventMultiField',
  POINT_EVENT: 'pointEvent',
} as const;

export const ADV_FAIL_TIP = {
  NOAD: '暂时无法播放广告，请稍后再试',
  BUSY: '广告准备中，请稍后再试',
} as const;

/** The SDK's own reasons for a failed ad. The player sees the number after the message. */
export const ADV_ERR_CODE = {
  CONSECUTIVE_FAIL: -100,
  CDING: -101,
  NATIVE_ID_ERROR: -102,
  NATIVE_DATA_ERROR: -102,
  CAN_NOT_PLAY: -103,
  NOT_INITED: -104,
  UNKNOWN: -105,
  SHARE_NO_CALLBACK: -106,
  SHARE_FAIL: -107,
  ADOBJ_NULL: -108,
  ADV_TYPE_CD: -109,
  ADV_TYPE_DAILY_LIMIT: -110,
};
