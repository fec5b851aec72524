/**
 * The settings of single channels, one paragraph each; a key has its channel's name after "sdk". They are for the
 * modules of those channels. Ids, addresses, secrets, shared texts and lists of other games are empty: a deployment
 * fills them in.
 */

type ById<Value> = Readonly<Record<string, Value>>;

/** Something that can be bought for money. */
export interface PayPoint {
  readonly proName: string;
  /** The price in hundredths of the currency. */
  readonly price: string;
  /**
   * `payCodes` repeats the entry's key here as a number: the entry under '1' has 1. Keep the two
   * equal when adding an entry.
   */
  readonly payCode: number;
}

/** Another game that a channel advertises. */
interface OtherGame {
  readonly index: string;
  readonly id: string;
  /** Its picture in each of the two sets. */
  readonly urls: readonly [string, string];
  /**
   * Each reward is a pair in this order, so [5, 20] means 20 of item 5. The list itself is
   * required, but it may be empty.
   */
  readonly rewards: readonly (readonly [item: number, count: number])[];
  /**
   * This field and those below may be missing, so code that reads them has to allow for undefined.
   */
  readonly path?: string;
  readonly appName?: string;
  readonly desc?: string;
  readonly videoId?: string;
}

/** What friends see when the player shares the game. */
interface ShareCard {
  /**
   * The title is the one field that every card must have. A card with a title alone satisfies this
   * type.
   */
  readonly title: string;
  readonly imageUrl?: string;
  readonly templateId?: string;
  readonly jumpUrl?: string;
}

/**
 * The three texts are told apart only by their position. The labels exist for the type checker and
 * are gone at run time, so a list from JSON in another order would be accepted and would put the
 * wrong text in each place.
 */
type RecordingTexts = readonly [title: string, topic: string, description: string];

/** The allowed length of a recording that is cut to a template. */
interface VideoTemplate {
  /**
   * An entry may give this length alone, since both limits below are optional. The type is applied
   * with `as` to an empty table, which checks nothing at run time, so entries from a deployment
   * can lack even this field.
   */
  readonly time: number;
  readonly mintime?: number;
  readonly maxtime?: number;
}

/**
 * Builds a new table with a small and a large purchase, under the keys 1 and 2. Prices are texts
 * in hundredths: '600' stands for 6.00 and '1800' for 18.00. Object keys are texts at run time, so
 * looking up 1 or '1' finds the same entry.
 */
function payCodes(smallPrice: string, largePrice: string): ById<PayPoint> {
  return {
    1: { proName: '少量金币', price: smallPrice, payCode: 1 },
    2: { proName: '大量金币', price: largePrice, payCode: 2 },
  };
}

/**
 * Returns `length` whole numbers in rising order; the last is first + length - 1. So countFrom(1,
 * 20) ends at 20, and countFrom(81000, 25) ends at 81024, not 81025. A length of 0 gives an empty
 * list.
 */
function countFrom(first: number, length: number) {
  // `Array.from` takes an object with just a length and calls the function for each place from 0,
  // which is why the first number is `first` itself.
  return Array.from({ length }, (_, place) => first + place);
}

/**
 * Several channels refer to this one table, so a new price here changes all of them. A channel
 * with other prices needs its own call, as oppoqg has with '1' and '2', which are 0.01 and 0.02 of
 * the currency.
 */
const PAY_CODES = payCodes('600', '1800');
/**
 * The annotation gives the empty list its entry type. An empty list also limits what can be
 * checked: `findFaults` compares entries with the first entry of the model list, and here there is
 * none, so it would accept a misspelt field in a game without a message.
 */
const NO_GAMES: readonly OtherGame[] = [];
/**
 * Shared in the same way by every channel with a share list. It is readonly because adding a card
 * to this array in place would add it for all those channels; give a channel its own list instead.
 */
const NO_SHARES: readonly ShareCard[] = [];
/**
 * Placeholder entries under '1' and '2' show which keys are expected. The type allows any other
 * key as well, and looking up one that is absent gives undefined although the type says string.
 */
const TWO_IDS: ById<string> = { 1: '', 2: '' };
/**
 * The values are keys and not ids: both tags give '1', which is then a key of a table such as
 * `TWO_IDS`. The entry under '2' is used by neither tag until a deployment changes this table.
 */
const NATIVE_INDEX_BY_TAG: ById<string> = { tag1: '1', tag2: '1' };
/**
 * The tags are texts, so a comparison such as `includes(102)` with a number finds nothing. Several
 * oppoqg and vivo settings hold this same array, and a change made to it in place would reach each
 * of them.
 */
const BANNER_TAGS = ['102', '103'];
/**
 * Has a factor for each of the `BANNER_TAGS`. The keys written as numbers become texts, so the tag
 * '103' finds 0.8. A tag added to that list needs an entry here too, or its lookup gives
 * undefined.
 */
const BANNER_SCALES: ById<number> = { 102: 1, 103: 0.8 };
/**
 * Three of the qianmo messages are this very object. The message for sharing spreads it into a new
 * one and then sets `param1`, which gives eventId 4032, param1 '203' and an empty param2 and
 * leaves the others as they are. The override has to follow the spread, or the empty text would
 * win.
 */
const REPORT = { eventId: 4032, param1: '', param2: '' };

/**
 * Each value is a default and also fixes the type of its setting, because `convert` goes by the
 * value being replaced and not by the prefix of the name. With 20000 as the current value, the
 * text "30000" becomes the number 30000, while "soon" does not fit. So never change a default from
 * a number to a text without checking its readers. Empty tables have an `as` type where their
 * entries would otherwise be unknown to the compiler. `CVConfig` sends settings through JSON, so
 * use only texts, finite numbers, lists and plain objects here.
 */
export const channelSettings = {
  s_sdk_2345_game_code: '',

  s_sdk_4399gamebox_game_id: '',
  s_sdk_4399gamebox_app_key: '',

  s_sdk_adwending_username: '',
  i_sdk_adwending_gameid: 0,

  i_sdk_baidu_ad_failed_share_reward_success_count_limit: 4,
  i_sdk_baidu_debug_mode: 0,
  i_sdk_baidu_add_game_to_my_favorite_mode: 0,
  s_sdk_baidu_adv_app_sid: '',
  s_sdk_baidu_banner_id: '',
  s_sdk_baidu_video_id: '',
  s_sdk_baidu_deal_id: '',
  s_sdk_baidu_pay_app_key: '',
  s_sdk_baidu_pay_private_key: '',
  s_sdk_baidu_find_me_url: '',
  t_sdk_baidu_pay_code: PAY_CODES,
  i_sdk_baidu_jump_game_reward_time: 20000,
  t_sdk_baidu_jump_games: NO_GAMES,
  t_sdk_baidu_share_list: NO_SHARES,

  s_sdk_huawei_merchant_id: '',
  s_sdk_huawei_merchant_name: '',
  s_sdk_huawei_public_key: '',
  s_sdk_huawei_private_key: '',
  s_sdk_huawei_appid: '',
  s_sdk_huawei_video_adunit: '',
  s_sdk_huawei_banner_adunit: '',
  s_sdk_huawei_inter_adunit: '',
  s_sdk_huawei_login_tip: '需要授权才能进行游戏，点击按钮重新登录',
  t_sdk_huawei_pay_code: PAY_CODES,
  s_sdk_huawei_native_ids: TWO_IDS,
  t_sdk_huawei_native_index_2_native_id: TWO_IDS,
  t_sdk_huawei_adv_tag_2_native_index: NATIVE_INDEX_BY_TAG,

  s_sdk_funheadline_app_id: '',
  s_sdk_funheadline_app_key: '',

  i_sdk_headline_ad_failed_share_reward_success_time_interval: 5000,
  i_sdk_headline_ad_failed_share_reward_confirm_success_cycle: 72000,
  i_sdk_headline_ad_failed_share_reward_success_radios: 70,
  i_sdk_headline_ad_failed_share_reward_fail_count: 2,
  i_sdk_headline_ad_failed_share_reward_success_count_limit: 3,
  s_sdk_headline_get_token_url: '',
  s_sdk_headline_get_openid_url: '',
  s_sdk_headline_top_video_by_time_url: '',
  s_sdk_headline_top_video_by_like_url: '',
  s_sdk_headline_get_video_info_url: '',
  s_sdk_headline_share_video_tag: 'videoTag_80',
  i_sdk_headline_getUserInfo_force: 1,
  s_sdk_headline_appid: '',
  s_sdk_headline_banner_adunit: '',
  s_sdk_headline_video_adunit: '',
  s_sdk_headline_inter_adunit: '',
  i_sdk_headline_banner_timeout: 8000,
  s_sdk_headline_toutiao_find_me_url: '',
  s_sdk_headline_douyin_find_me_url: '',
  t_sdk_headline_share_recorder_video_desc: [] as readonly RecordingTexts[],
  t_sdk_headline_share_list: NO_SHARES,
  t_sdk_headline_jump_games: NO_GAMES,
  t_sdk_headline_jump_games_video_type: NO_GAMES,
  t_sdk_headline_pay_code: PAY_CODES,
  i_sdk_headline_favorite_mode: 0,
  i_sdk_headline_follow_support: 0,
  i_sdk_headline_record_support: 0,
  i_sdk_headline_installShortcut_support: 0,
  i_sdk_headline_cuttemplate_default_interval: 2000,
  t_sdk_headline_share_video_cuttemplateid: {} as ById<VideoTemplate>,
  i_sdk_headline_record_delay_time: 1000,
  i_sdk_headline_subscribe_use_temleteIds_mode: 1,
  t_sdk_headline_subscribe_templete_ids: {} as ById<string>,
  s_sdk_headline_subscribe_url: '',

  i_sdk_iqiyi_appid: 0,

  i_sdk_jkplay_gameid: 0,
  s_sdk_jkplay_banner_id: '',
  s_sdk_jkplay_video_id: '',
  s_sdk_jkplay_interstitial_id: '',

  s_sdk_kaixin_banner_id: '',
  s_sdk_kaixin_video_id: '',
  s_sdk_kaixin_interstitial_id: '',
  t_sdk_kaixin_share_list: NO_SHARES,

  s_sdk_oppoqg_appid: '',
  s_sdk_oppoqg_version_name: '1.0.0',
  s_sdk_oppoqg_app_key: '',
  s_sdk_oppoqg_appsecret: '',
  s_sdk_oppoqg_private_key: '',
  s_sdk_oppoqg_pre_order_url: '',
  s_sdk_oppoqg_banner_id: '',
  s_sdk_oppoqg_interstitial_id: '',
  s_sdk_oppoqg_video_id: '',
  i_sdk_oppoqg_banner_mode: 0,
  i_sdk_oppoqg_not_show_banner_after_user_close_count_limit: 5,
  t_sdk_oppoqg_show_banner_box_adv_tags: BANNER_TAGS,
  t_sdk_oppoqg_show_inter_box_adv_tags: BANNER_TAGS,
  s_sdk_oppoqg_banner_box_id: '',
  s_sdk_oppoqg_inter_box_id: '',
  i_sdk_oppoqg_native_autoRefresh_intervals: 30,
  t_sdk_oppoqg_show_native_banner_autoRefresh_tags: BANNER_TAGS,
  t_sdk_oppoqg_show_native_banner_autoRefresh_tags_scale_setting: BANNER_SCALES,
  i_sdk_oppoqg_native_autoRefresh_mode: 0,
  s_sdk_oppoqg_native_ids: TWO_IDS,
  t_sdk_oppoqg_native_index_2_native_id: TWO_IDS,
  t_sdk_oppoqg_adv_tag_2_native_index: NATIVE_INDEX_BY_TAG,
  t_sdk_oppoqg_pay_code: payCodes('1', '2'),
  i_sdk_oppoqg_jump_game_reward_time: 20000,
  t_sdk_oppoqg_jump_games: NO_GAMES,
  i_sdk_adv_oppoqg_native_exposure_cd: 0,
  i_sdk_oppoqg_ad_ecd: 0,

  i_sdk_qihoo_banner_timeout: 30000,
  s_sdk_qihoo_banner_id: '',
  s_sdk_qihoo_video_id: '',

  s_sdk_jiujiu_version: '',
  t_sdk_jiujiu_point_event_ids: Object.fromEntries(countFrom(1, 20).map((step) => [10100 + step, step])),

  i_sdk_qq_ad_failed_share_reward_success_time_interval: 5000,
  i_sdk_qq_ad_failed_share_reward_confirm_success_cycle: 72000,
  i_sdk_qq_ad_failed_share_reward_success_radios: 70,
  i_sdk_qq_ad_failed_share_reward_fail_count: 2,
  i_sdk_qq_ad_failed_share_reward_success_count_limit: 3,
  s_sdk_qq_app_id: '',
  s_sdk_qq_banner_id: '',
  s_sdk_qq_video_id: '',
  s_sdk_qq_inter_id: '',
  s_sdk_qq_login_url: '',
  s_sdk_qq_appbox_id: '',
  i_sdk_qq_appbox_suc_ratios: 50,
  i_sdk_qq_appbox_cd: 30000,
  s_sdk_qq_block_id: '',
  i_sdk_qq_banner_autoRefresh_mode: 0,
  i_sdk_qq_banner_intervals: 30,
  i_sdk_qq_block_cd: 30000,
  t_sdk_qq_share_list: NO_SHARES,

  s_sdk_moyang_server_url: '',

  t_sdk_uc_share_list: NO_SHARES,

  s_sdk_vivo_app_secret: '',
  s_sdk_vivo_app_id: '',
  s_sdk_vivo_banner_id: '',
  s_sdk_vivo_interstitial_id: '',
  s_sdk_vivo_video_id: '',
  s_sdk_vivo_custom_id: '',
  s_sdk_vivo_banner_box_id: '',
  s_sdk_vivo_inter_box_id: '',
  i_sdk_vivo_banner_autoRefresh_mode: 0,
  i_sdk_vivo_banner_intervals: 30,
  s_sdk_vivo_qg_url: '',
  s_sdk_vivo_package_name: '',
  s_sdk_vivo_version_name: '1.0.0',
  s_sdk_vivo_custom_adv_minSize: '720*630',
  s_sdk_vivo_native_ids: TWO_IDS,
  i_sdk_vivo_native_autoRefresh_intervals: 30,
  i_sdk_vivo_native_autoRefresh_mode: 0,
  t_sdk_vivo_show_native_banner_autoRefresh_tags: BANNER_TAGS,
  t_sdk_vivo_show_native_banner_autoRefresh_tags_scale_setting: BANNER_SCALES,
  t_sdk_vivo_show_banner_box_adv_tags: BANNER_TAGS,
  t_sdk_vivo_pay_code: PAY_CODES,
  t_sdk_vivo_share_list: NO_SHARES,

  s_sdk_weibo_appid: '',
  s_sdk_weibo_banner_id: '',
  s_sdk_weibo_video_id: '',
  t_sdk_weibo_share_list: NO_SHARES,
  i_sdk_weibo_jump_game_reward_time: 20000,
  t_sdk_weibo_jump_games: NO_GAMES,

  s_sdk_weixin_appid: '',
  s_sdk_weixin_grid_adunit_id: '',
  t_sdk_weixin_grid_adunits: { single: '', single_pendant: '', list: '', list_roll: '', table: '', grid_list: '' },
  i_sdk_weixin_grid_intervals: 0,
  i_sdk_weixin_banner_autoRefresh_mode: 0,
  i_sdk_weixin_banner_intervals: 30,
  i_sdk_weixin_grid_theme: 'white',
  s_sdk_weixin_login_url: '',
  s_sdk_weixin_get_token_url: '',
  s_sdk_weixin_appsecret: '',
  s_sdk_weixin_offer_id: '',
  i_sdk_weixin_currency_ratio: 10,
  i_sdk_weixin_subscribe_use_temleteIds_mode: 1,
  t_sdk_weixin_subscribe_templete_ids: TWO_IDS,
  s_sdk_weixin_banner_adunit_ids: TWO_IDS,
  s_sdk_weixin_video_adunit_ids: TWO_IDS,
  s_sdk_weixin_interstitial_ids: TWO_IDS,
  i_sdk_weixin_env: 0,
  s_sdk_weixin_mch_id: '',
  s_sdk_weixin_game_icon_id: '',
  s_sdk_weixin_subscribe_url: '',
  s_sdk_weixin_find_me_url: '',
  i_sdk_weixin_ad_failed_share_reward_success_time_interval: 5000,
  i_sdk_weixin_ad_failed_share_reward_confirm_success_cycle: 72000,
  i_sdk_weixin_ad_failed_share_reward_success_radios: 70,
  i_sdk_weixin_ad_failed_share_reward_fail_count: 2,
  i_sdk_weixin_ad_failed_share_reward_success_count_limit: 3,
  t_sdk_weixin_share_list: NO_SHARES,
  t_sdk_weixin_pay_code: PAY_CODES,
  i_sdk_weixin_jump_game_reward_time: 20000,
  t_sdk_weixin_jump_games: NO_GAMES,
  i_sdk_weixin_replace_grid_with_custom: 1,
  /** Unless this is 0, every visit to another game is rewarded, not only the first. */
  i_sdk_weixin_jump_game_reward_type: 0,

  s_sdk_qianmo_gameid: '',
  s_sdk_qianmo_game_path: '',
  s_sdk_qianmo_game_version: '2.2.2',
  s_sdk_qianmo_open_status_msg: {},
  i_sdk_qianmo_ad_module_share_reward_mode: 1,
  i_sdk_qianmo_ad_module_share_reward_video_success_count: 4,
  i_sdk_qianmo_ad_module_share_reward_video_fail_count: 3,
  i_sdk_qianmo_ad_module_share_reward_video_strong_fission_mode: 1,
  i_sdk_qianmo_ad_module_share_reward_video_success_radios: 70,
  s_sdk_qianmo_app_share_event_report_msg: { ...REPORT, param1: '203' },
  s_sdk_qianmo_open_share_during_adv_report_msg: REPORT,
  t_sdk_qianmo_open_adv_report_msg: REPORT,
  t_sdk_qianmo_close_adv_report_msg: REPORT,

  s_sdk_meizuqg_banner_id: '',
  s_sdk_meizuqg_video_id: '',
  s_sdk_meizuqg_inter_id: '',

  i_sdk_xueliyu_gameId: 0,
  i_sdk_xieliyu_banner_id: 0,
  i_sdk_xieliyu_video_id: 0,
  i_sdk_xieliyu_Fullvideo_id: 0,

  i_sdk_juzhang_load_sdk_mode: 0,
  s_sdk_juzhang_clientId: '',
  s_sdk_juzhang_clientSecret: '',

  s_sdk_xiaomiqg_insert_id: '',
  s_sdk_xiaomiqg_video_id: '',

  s_sdk_mgc_videoId: '',
  s_sdk_mgc_interId: '',
  s_sdk_mgc_bannerId: '',

  i_sdk_kk_appId: 0,
  s_sdk_kk_ad_pos_id: '',

  s_sdk_facebook_interId: '',
  s_sdk_facebook_videoId: '',
  s_sdk_facebook_bannerId: '',

  s_sdk_googleAnalytics_appid: '',

  s_sdk_lianshang_videoId: '',
  s_sdk_lianshang_bannerId: '',

  s_sdk_lianxin_appid: '',
  s_sdk_lianxin_clientkey: '',
  s_sdk_lianxin_serverkey: '',
  s_sdk_lianxin_videoId: '',
  s_sdk_lianxin_bannerId: '',
  s_sdk_lianxin_interId: '',
  s_sdk_lianxin_cdn_server: '',
  i_sdk_lianxin_is_landscape: 0,
  s_sdk_lianxin_share_icon_url: '',

  s_sdk_hago_game_id: '',
  s_sdk_hago_env: 'ProDuct',
  s_sdk_hago_country_code: 'ID',
  s_sdk_hago_language: 'id',
  i_sdk_hago_user: 1,
  i_sdk_hago_video_id: 0,
  i_sdk_hago_banner_id: 0,
  t_sdk_hago_share_list: NO_SHARES,

  t_sdk_miniplay_point_event_ids: countFrom(81000, 25).map(String),
  s_sdk_miniplay_sdk_loading_success_event_id: '81000',
  s_sdk_miniplay_sdk_user_login_event_id: '81005',
  s_sdk_miniplay_user_visit_game_event_id: '81009',
  s_sdk_miniplay_user_play_game_time_event_id: '81011',
  s_sdk_miniplay_user_open_share_event_id: '81012',
  s_sdk_miniplay_click_share_url_event_id: '81013',
  s_sdk_miniplay_video_success_show_event_id: '81015',
  s_sdk_miniplay_user_close_video_event_id: '81016',
  s_sdk_miniplay_game_click_video_event_id: '81017',
  s_sdk_miniplay_game_adv_point_first_click_event_id: '81020',
  s_sdk_miniplay_user_open_video_event_id: '81021',
  /** The first video of a run is reported as the first only within this many seconds after the start. */
  t_sdk_miniplay_game_adv_point_first_click_event_report_time_limit: 600,
  s_sdk_miniplay_post_data_test_url: '',
  s_sdk_miniplay_post_data_url: '',
  i_sdk_miniplay_post_data_test_mode: 1,
  s_sdk_miniplay_channel_id: '',
  s_sdk_miniplay_game_version: '100',

  s_sdk_kuaishou_appid: '',
  s_sdk_kuaishou_video_adunit: '',
  s_sdk_kuaishou_inter_adunit: '',
  i_sdk_kuaishou_record_delay_time: 500,
  t_sdk_kuaishou_pay_code: PAY_CODES,
  i_sdk_kuaishou_follow_support: 0,
  i_sdk_kuaishou_record_support: 0,

  s_sdk_bilibili_appid: '',
  i_sdk_bilibili_debug_mode: 1,
  s_sdk_bilibili_video_id: '',
  s_sdk_bilibili_banner_id: '',
  t_sdk_bilibili_pay_code: {} as ById<PayPoint>,
  s_sdk_bilibili_find_me_url: '',
  t_sdk_bilibili_share_list: NO_SHARES,
  i_sdk_bilibili_jump_game_reward_time: 20000,
  i_sdk_bilibili_ad_failed_share_reward_success_count_limit: 5,
  t_sdk_bilibili_jump_games: NO_GAMES,
};
