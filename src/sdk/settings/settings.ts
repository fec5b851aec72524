/**
 * The settings of the SDK in a build. The first letter of a key is its type: `s_` a text, `i_` a number, `t_` a table.
 * Times are in milliseconds. Addresses and ids belong to the deployment: see `CVConfig`.
 */
import { channelSettings } from './channelSettings';
import { listCities } from './cities';
import { failureTexts } from './failureTexts';

/** The shortest and the longest recording that a channel accepts, in seconds. */
interface RecordingLimit {
  readonly min?: number;
  readonly max?: number;
}

const general = {
  s_prj_name: '',
  s_game_name: '仙子小屋',
  /** The id that servers use for the game in an ordinary page. Real channels have their own. */
  s_sdk_web_app_id: '',
  s_sdk_version: 'unknown',
  i_net_timeout: 5000,
  /** The game waits this long for the online parameters, and then starts with its own. */
  i_channel_info_timeout: 3000,
  /** The statistics wait this long for the channel, and then report the start of the game. */
  i_game_start_ready_timeout: 10000,
  /** What the console shows: 0 nothing, 1 warnings and errors, 2 also log lines, 3 also each step of the SDK. */
  i_sdk_debug_mode: import.meta.env.MODE === 'development' ? 2 : 1,
  /** The developer's machine that receives a copy of the console. */
  s_sdk_lan_debug_address: '',
  /**
   * This word, followed by the hour, opens the developers' menu from the player's settings. If it is empty, nothing
   * opens it.
   */
  s_debug_menu_code: '',
  t_customer_service_info: [] as string[],

  // What the first screens show.
  i_sdk_licence_info_mode: 1,
  /** The publication notice under the title. Without a text there is no such line. */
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

  // A switch at 0 switches off an ability of the channel.
  i_sdk_moregame_mode: 1,
  i_sdk_installShortcut_mode: 1,
  i_sdk_jumplist_mode: 1,
  i_sdk_moreWonderful_mode: 1,
  i_sdk_phone_vibrate: 0,
  i_sdk_support_open_url: 0,
  i_sdk_support_record_share: 1,

  // These switches are for the modules of real channels.
  i_sdk_share_mode: 1,
  i_sdk_sdk_rank_mode: 0,
  i_sdk_pay_mode: 1,
  i_sdk_channel_user_id_mode: 0,
  i_sdk_find_mini_game_mode: 1,
  i_sdk_content_security_check_support: 1,

  /** At 1, chance decides which of two sets of pictures is used for the other games. */
  i_sdk_jump_game_resource_mode: 0,
  /** A single other game is drawn from this many at the start of the list; 0 draws from all. */
  i_sdk_jump_single_random_length: 5,
  /** The limits of recordings by the channel's card type; "*" applies to all others. */
  t_sdk_record_duration_limit_object: {
    '*': { min: 3, max: 300 },
    2: { min: 15, max: 300 },
  } as Readonly<Record<string, RecordingLimit>>,
};

const statistics = {
  /** At 1, rows are collected and uploaded. */
  i_sdk_megadata_mode: 0,
  s_sdk_megadata_url: '',
  s_sdk_megadata_test_url: '',
  /** An address that contains this host name belongs to a first-generation server. */
  s_sdk_megadata_first_generation_host: '',
  /** An address that contains this word belongs to a server that accepts no events of the first generation. */
  s_sdk_megadata_second_generation_marker: 'v7',
  i_sdk_megadata_upload_span: 5000,
  /** At 1, the bodies of uploads are scrambled. */
  i_sdk_megadata_encrypt: 0,
  s_sdk_megadata_server_type_id: '61',
  /** The kinds of rows that are dropped, separated by ";". */
  s_sdk_megadata_close_table_type_ids: '5',
  /** The game's id in the statistics. It is also part of the SDK's storage keys. */
  s_sdk_megadata_game_id: '1',
  /** The categories of point events that are reported. An event's category is the thousands of its id. */
  s_sdk_megadata_point_event_open_category_ids: '0;1;2;3;4;5;6;7;8;9;10',
  s_sdk_megadata_server_jump_game_type_id: 'jumpabtest',
  /** The other games whose visits are reported. */
  s_sdk_jump_game_statis_game_indexes: '56;49;70',
  t_sdk_common_event_ids: {
    open_share: '100',
    click_share: '101',
    add_subscrible: '102',
    click_subscrible: '103',
    click_more_game_icon_single: '104',
    click_more_game_icon_reward: '105',
    click_more_game_icon_list: '106',
    open_cdk: '107',
    click_more_game_channel_system_button: '108',
  },
};

/** The servers for gift codes, user data, rankings and the prize wheel. */
const servers = {
  s_sdk_cdk_app_id: '0',
  s_sdk_cdk_url: '',
  /** The goods of the gift code that a channel's reviewers use. */
  t_sdk_webreview_cdk_goodsid: [{ goodsid: 2, count: 100 }],
  s_sdk_user_data_save_url: '',
  s_sdk_user_data_get_url: '',
  /**
   * The lucky-draw server. It receives players' addresses, so it must use https or be on this machine. Without one the
   * wheel is closed.
   */
  s_lucky_draw_url: '',
  /** Players write to this address if a prize has not arrived by post. */
  s_support_mail: '',
  s_sdk_ranklist_base_url: '',
  s_sdk_ranklist_appid: '',
  t_sdk_ranklist_ranktype_object: {} as Readonly<Record<string, string>>,
};

const HUD_PROMPTS = 80;
const OPEN_HUD_PROMPT = 77;

/** Writes a list parameter with the same value in all its slots. */
function repeated(value: number, slots: number) {
  return new Array<number>(slots).fill(value).join(';');
}

/** The online parameters that apply until a server sends others. A channel, and then the build, may override them. */
export const DEFAULT_COP: Readonly<Record<string, unknown>> = {
  ad_h5: 0,
  ad_banner_ratios: repeated(100, 130),
  ad_video_ratios: repeated(100, 385),
  b_show_fashion_show_btn: 1,
  b_show_adv_btn_to_banner: repeated(1, 32),
  ad_grid_ad_ratios: repeated(100, 13),
  b_version_open: '1;2;3;4;5',
  alert_hud_prompt_ratios_v2: `${new Array<number>(HUD_PROMPTS).fill(0).with(OPEN_HUD_PROMPT, 100).join(';')};`,
};

const onlineParameters = {
  /** Without an address, or with the game id "0", no server is asked. */
  s_sdk_cop_addr: '',
  s_sdk_cop_game_id: '1',
  s_sdk_cop_channel_id: '0',
  s_sdk_cop_version: '101',
  /** The build's own defaults. They override those above and the channel's, one by one. */
  t_sdk_cop_default_cop: {} as Readonly<Record<string, unknown>>,
  /** Only the debugger shows the cities, so a build without the debugger does not contain them. */
  t_sdk_cop_simulate_city_data: import.meta.env.VITE_SDK_TAP_CODE ? listCities() : {},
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
  /** If this is set, it replaces the height of a banner on the stage that the channel reports. */
  i_sdk_adv_reference_banner_height: null as number | null,

  i_sdk_adv_banner_timeout: 30000,
  i_sdk_adv_inter_timeout: 30000,
  i_sdk_adv_embedded_timeout: 30000,
  i_sdk_adv_video_timeout: 30000,
  i_sdk_adv_url_timeout: 30000,
  i_sdk_adv_paster_timeout: 30000,

  // The pause between two ads of a type; 0 means none.
  i_sdk_adv_type_interstitial_cd: 0,
  i_sdk_adv_type_banner_cd: 0,
  i_sdk_adv_type_embedded_cd: 0,
  i_sdk_adv_type_video_cd: 0,
  i_sdk_adv_type_url_cd: 0,
  i_sdk_adv_type_paster_cd: 0,

  // The most ads of a type per day; 0 means no limit.
  i_sdk_adv_type_interstitial_daily_limit: 0,
  i_sdk_adv_type_banner_daily_limit: 0,
  i_sdk_adv_type_embedded_daily_limit: 0,
  i_sdk_adv_type_video_daily_limit: 0,
  i_sdk_adv_type_url_daily_limit: 0,
  i_sdk_adv_type_paster_daily_limit: 0,

  // No ad is shown for this long after the start.
  i_sdk_adv_all_launch_cd: 0,
  i_sdk_adv_inter_launch_cd: 0,
  i_sdk_adv_banner_launch_cd: 0,
  i_sdk_adv_embed_launch_cd: 0,
  i_sdk_adv_video_launch_cd: 0,
  i_sdk_adv_url_launch_cd: 0,
  i_sdk_adv_paster_launch_cd: 0,

  /** At 1, the texts below tell the player why an ad failed. */
  i_sdk_trim_adv_err_switch: 0,
  t_sdk_trim_adv_err_object: failureTexts,
};

/** How the modules of real channels choose and pace their ads. */
const adTuning = {
  // The sources of each type of ad, separated by "_".
  s_sdk_adv_show_banner_list: 'CVAdvTest1',
  s_sdk_adv_show_video_list: 'CVAdvTest1',
  s_sdk_adv_show_inter_list: 'CVAdvTest1',
  s_sdk_adv_show_embedded_list: 'CVAdvTest1',
  s_sdk_adv_show_url_list: 'CVAdvTest1',
  s_sdk_adv_show_paster_list: 'CVAdvTest2_CVAdvTest1',

  i_sdk_adv_banner_cd: 0,
  i_sdk_adv_grid_cd: 0,
  i_sdk_adv_custom_cd: 0,
  i_sdk_adv_inter_cd: 0,
  i_sdk_adv_video_cd: 10000,
  i_sdk_adv_banner_valid_show_count: 0,
  i_banner_display_delay_time: 0,
  t_sdk_adv_banner_style: {},
  i_sdk_adv_native_clicked_report_mode: 0,
  i_sdk_adv_native_life_time: 15000,
  i_sdk_adv_native_request_cd: 10000,

  s_sdk_douying_bgm_list: '',
  s_sdk_douying_bgm_ratios: '100;100;100',
  i_tao_command_mode: 0,
  s_tao_command_ssp_id: '',
  s_tao_command_medium_id: '',
};

export const settings = {
  ...general,
  ...statistics,
  ...servers,
  ...onlineParameters,
  ...ads,
  ...adTuning,
  ...channelSettings,
};
export type SdkSettings = typeof settings;
