/*
 * Holds the paths, sizes and sample channel data of the game in one object that can be changed
 * while it runs. The constants are spread into `GConfig`, and `changeValue` overwrites them there.
 * The registry gets the same object on import, so a changed value shows through both.
 */
import { registry } from '../core/registry';

const TEST_GAME_INDEXES = ['61', '64', '49', '60'];
/**
 * More than there are indexes, so these repeat: place 4 gets '61' again and place 9 gets '64'.
 */
const TEST_GAMES = 10;

/** These online parameters switch everything on a little. */
const TEST_PARAMETERS = {
  ad_video_ratios: '100;100;100',
  ad_banner_ratios: '100;100;100',
  ad_interstitial_ratios: '100;100;100',
  ad_embedded_ratios: '100;100;100',
  ad_grid_ad_ratios: '100;100;100',
  ad_video_cds: '0;0;0',
  ad_video_counts: '0;10;0',
  ad_inst_cd: '30',
  ad_flag_style: '0',
  native_insert_mode: '1',
  banner_reuse_time: '6',
  b_inst_in_guide: '0',
  b_banner_in_guide: '0',
  b_show_inst_mask: '1',
  b_show_adv_cost: '1',
  b_ad_video_replay_prompt: '1',

  share_mode: '1;2;1',
  share_close_delta_time: '1',
  b_video_share_full_screen: '1',
  b_video_share_finger: '1',

  b_open_follow: '1',
  b_follow_finger: '1',
  b_follow_full_screen: '0',
  b_show_follow_close: '1',
  follow_close_delay_time: '1',
  b_show_sub: '1',
  b_alert_subscribe: '1',
  b_subscribe_finger: '1',
  subscribe_cd: '60',
  subscribe_close_delay_time: '1',

  jump_banner_switch: '1;1;1',
  jump_icon_switch: '1;1;1',
  more_game_banner_switch: '1;1;1',
  jump_other_game_dialog_ratio: '100;100;100',
  jump_other_game_dialog_cd: '60',
  b_advanced_setting: '1',
};

/** What a channel might say about itself. Developers can give this to the game instead of a real result. */
const TEST_CHANNEL = {
  appName: 'toutiao',
  isShareEnabled: true,
  isPayEnabled: true,
  isSupportRecordShare: true,
  isSupportFindMinigames: true,
  isSupportInstallShortcut: true,
  findMinigamesImageUrl: '',
  jumpInfo: Array.from({ length: TEST_GAMES }, (_, place) => ({
    index: TEST_GAME_INDEXES[place % TEST_GAME_INDEXES.length],
    bReceived: false,
    rewards: [[1000, 10]],
    url: 'res/games/star.png',
  })),
  copInfo: JSON.stringify(TEST_PARAMETERS),
};

/**
 * Kept apart from `GConfig` so that `Constants` covers the values but not `changeValue`, which
 * therefore cannot replace itself.
 */
const constants = {
  /** The size of a cell in path finding. */
  tile_width: 64,
  tile_height: 64,
  img_single_color: 'res/singleColor.png',
  img_alpha_mask: 'res/alpha_mask.png',
  bmf_score: 'res/font/num_score.fnt',
  bmf_rank: 'res/font/num_rank.fnt',
  bmf_laji: 'res/font/num_laji.fnt',
  bmf_over: 'res/font/num_over.fnt',
  bmf_class: 'res/font/num_class.fnt',
  bmf_math: 'res/font/num_math.fnt',
  bmf_tips1: 'res/font/num_tips1.fnt',
  bmf_tips2: 'res/font/num_tips2.fnt',
  bmf_card: 'res/font/num_card.fnt',
  chn_data: TEST_CHANNEL,
};
/**
 * The types are the wide ones: `tile_width` takes any number, but a new `chn_data` needs the full
 * shape of the sample.
 */
type Constants = typeof constants;

/** The files and sizes that the whole game uses. */
export const GConfig = {
  ...constants,

  /** Replaces one of the constants. */
  changeValue<Key extends keyof Constants>(key: Key, value: Constants[Key]): void {
    // Changes the shared object in place. Code that reads from `GConfig` later sees the new value;
    // a value copied out earlier stays as it was.
    Object.assign(GConfig, { [key]: value });
  },
};

registry.GConfig = GConfig;
declare module '../core/registry' {
  interface Registry {
    GConfig: typeof GConfig;
  }
}
