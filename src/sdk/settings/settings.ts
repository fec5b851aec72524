/**
 * The settings of the SDK as a build carries them. The first letter of a key tells its type: `s_` a text, `i_` a number,
 * `t_` a table. Times are in milliseconds. Addresses and ids belong to the deployment: see `CVConfig`.
 */
import { failureTexts } from './failureTexts';

const general = {
  s_game_name: '仙子小屋',
  s_sdk_version: 'unknown',
  i_net_timeout: 5000,
  /** So long the game waits for the online parameters before it starts with its own. */
  i_channel_info_timeout: 3000,
  /** What the console shows: 0 nothing, 1 warnings and errors, 2 log lines too, 3 each step of the SDK as well. */
  i_sdk_debug_mode: import.meta.env.MODE === 'development' ? 2 : 1,
  /** Developers: where the console is sent to. */
  s_sdk_lan_debug_address: '',
  /** Developers: the word before the hour that opens their menu from the player's settings. Without it nothing does. */
  s_debug_menu_code: '',
  t_customer_service_info: [] as string[],

  // The first screens.
  i_sdk_licence_info_mode: 1,
  /** Under the title; without a text the line is not there. */
  s_sdk_licence_info: '',
  i_sdk_age_level_info_mode: 1,
  s_sdk_age_level_info:
    '本游戏是一款换装、化妆类休闲游戏，适合年满8周岁及以上的用户。建议未成年人在家长的陪伴下使用，并合理安排游戏时间。',
  i_sdk_start_game_by_touch: 1,
  t_sdk_privacyPolicy_dataArray: [
    { name: '岚鸦互动隐私政策', url: '' },
    { name: '最终用户许可协议', url: '' },
    { name: '儿童隐私保护指引', url: '' },
  ],

  // 0 takes away what the channel can do.
  i_sdk_moregame_mode: 1,
  i_sdk_installShortcut_mode: 1,
  i_sdk_jumplist_mode: 1,
  i_sdk_moreWonderful_mode: 1,
  i_sdk_phone_vibrate: 0,
  i_sdk_support_open_url: 0,
  i_sdk_support_record_share: 1,

  /** One game is drawn from so many at the head of the list; 0 is all. */
  i_sdk_jump_single_random_length: 5,
  /** Not 0: visiting a game is rewarded every time. */
  i_sdk_weixin_jump_game_reward_type: 0,
  // The first of these is the picture that shows how to find the game again.
  s_sdk_weixin_find_me_url: '',
  s_sdk_baidu_find_me_url: '',
  s_sdk_headline_toutiao_find_me_url: '',
  s_sdk_headline_douyin_find_me_url: '',
};

const statistics = {
  /** 1 collects rows and uploads them. */
  i_sdk_megadata_mode: 0,
  s_sdk_megadata_url: '',
  s_sdk_megadata_test_url: '',
  i_sdk_megadata_upload_span: 5000,
  s_sdk_megadata_server_type_id: '61',
  /** Kinds of rows that are dropped, joined by ";". */
  s_sdk_megadata_close_table_type_ids: '5',
  /** Also part of the names under which the SDK stores things. */
  s_sdk_megadata_game_id: '1',
  t_sdk_common_event_ids: { open_cdk: '107' },
};

const giftCodes = {
  s_sdk_cdk_app_id: '0',
  s_sdk_cdk_url: '',
};

const percents = (slots: number) => new Array<number>(slots).fill(100).join(';');
const HUD_PROMPTS = 80;
const OPEN_HUD_PROMPT = 77;

const onlineParameters = {
  /** Without an address, or with the game id "0", the parameters below hold. */
  s_sdk_cop_addr: '',
  s_sdk_cop_game_id: '1',
  s_sdk_cop_channel_id: '0',
  s_sdk_cop_version: '101',
  t_sdk_cop_default_cop: {
    ad_h5: 0,
    ad_banner_ratios: percents(130),
    ad_video_ratios: percents(385),
    b_show_fashion_show_btn: 1,
    b_show_adv_btn_to_banner: new Array<number>(32).fill(1).join(';'),
    ad_grid_ad_ratios: percents(13),
    b_version_open: '1;2;3;4;5',
    alert_hud_prompt_ratios_v2: new Array<number>(HUD_PROMPTS)
      .fill(0)
      .with(OPEN_HUD_PROMPT, 100)
      .map((ratio) => `${ratio};`)
      .join(''),
  } as Readonly<Record<string, unknown>>,
};

export type AdvType = 'interstitial' | 'banner' | 'embedded' | 'video' | 'url' | 'paster' | 'icon';

const ads = {
  /** Which ad ids are of which type. */
  s_sdk_adv_info: {
    1: { type: 'interstitial', group: ['1'] },
    2: { type: 'banner', group: ['2'] },
    3: { type: 'embedded', group: ['3'] },
    4: { type: 'video', group: ['4'] },
    5: { type: 'url', group: ['5'] },
    6: { type: 'paster', group: ['6'] },
    7: { type: 'icon', group: ['7'] },
  } as Readonly<Record<string, { readonly type: AdvType; readonly group: readonly string[] }>>,
  /** Height of a banner on the stage, where the channel's own does not hold. */
  i_sdk_adv_reference_banner_height: null as number | null,

  i_sdk_adv_banner_timeout: 30000,
  i_sdk_adv_inter_timeout: 30000,
  i_sdk_adv_embedded_timeout: 30000,
  i_sdk_adv_video_timeout: 30000,
  i_sdk_adv_url_timeout: 30000,
  i_sdk_adv_paster_timeout: 30000,

  // Between two ads of a type; 0 is no pause.
  i_sdk_adv_type_interstitial_cd: 0,
  i_sdk_adv_type_banner_cd: 0,
  i_sdk_adv_type_embedded_cd: 0,
  i_sdk_adv_type_video_cd: 0,
  i_sdk_adv_type_url_cd: 0,
  i_sdk_adv_type_paster_cd: 0,

  // A day; 0 is no limit.
  i_sdk_adv_type_interstitial_daily_limit: 0,
  i_sdk_adv_type_banner_daily_limit: 0,
  i_sdk_adv_type_embedded_daily_limit: 0,
  i_sdk_adv_type_video_daily_limit: 0,
  i_sdk_adv_type_url_daily_limit: 0,
  i_sdk_adv_type_paster_daily_limit: 0,

  // No ads so long after the start.
  i_sdk_adv_all_launch_cd: 0,
  i_sdk_adv_inter_launch_cd: 0,
  i_sdk_adv_banner_launch_cd: 0,
  i_sdk_adv_embed_launch_cd: 0,
  i_sdk_adv_video_launch_cd: 0,
  i_sdk_adv_url_launch_cd: 0,
  i_sdk_adv_paster_launch_cd: 0,

  /** 1: the texts below tell the player why an ad failed. */
  i_sdk_trim_adv_err_switch: 0,
  t_sdk_trim_adv_err_object: failureTexts,
};

export const settings = { ...general, ...statistics, ...giftCodes, ...onlineParameters, ...ads };
export type SdkSettings = typeof settings;

/** Keys and secrets of the channels, which a deployment may add. Nobody gets to see their values. */
const CREDENTIALS: ReadonlySet<string> = new Set([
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

/** To be used wherever settings or online parameters are logged or shown. */
export function maskCredentials(values: Values): Values {
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, CREDENTIALS.has(key) ? '***' : value]));
}
export function withoutCredentials(values: Values): Values {
  return Object.fromEntries(Object.entries(values).filter(([key]) => !CREDENTIALS.has(key)));
}
