/** Ad points: each has its place in the lists of chances that the channel sends. */
import {
  BANNER_POINTS,
  EMBEDDED_POINTS,
  GRID_POINTS,
  INTERSTITIAL_POINTS,
  OTHER_POINTS,
  VIDEO_POINTS,
} from '../../src/tables/ad-points';
import type { AdvRow } from '../../src/tables/ads';
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';

const names = (text: string) => text.trim().split(/\s+/);

/** The kinds of ad, as the channel numbers them. */
const AD = { interstitial: '1', banner: '2', embedded: '3', video: '4', icon: '7' };

/** The points with a daily limit, and the place of each limit in `ad_video_counts`. */
const counted: Readonly<Record<string, number>> = {
  weituo: 1,
  free_like: 3,
  free_egg: 4,
  add_accompany_count: 5,
  shop_item: 6,
  pvp_count: 9,
  lucky_draw: 10,
  sign_adv: 14,
  open_manghe: 16,
  free_draw_card: 17,
  quest_finish: 22,
};

/** The points with a pause between two offers, and the place of each pause in `ad_video_cds`. */
const paused: Readonly<Record<string, number>> = { part_lottery: 0 };

const point = (advName: string, advType: AdvRow['advType'], advId: string, more: Partial<AdvRow> = {}): AdvRow => ({
  advName,
  advId,
  advType,
  tag: '',
  copKey: '',
  copIndex: -1,
  defaultRate: 100,
  copCdKey: advName in paused ? 'ad_video_cds' : '',
  copCdIndex: paused[advName] ?? -1,
  copCountKey: advName in counted ? 'ad_video_counts' : '',
  copCountIndex: counted[advName] ?? -1,
  pauseSound: false,
  ...more,
});

const videos = names(Object.values(VIDEO_POINTS).join(' ')).map((name, copIndex) =>
  point(name, 'video', AD.video, { tag: name, copKey: 'ad_video_ratios', copIndex, pauseSound: true }),
);
const embedded = names(EMBEDDED_POINTS).map((name, copIndex) =>
  point(name, 'embedded', AD.embedded, { copKey: 'ad_embedded_ratios', copIndex }),
);
const grids = names(GRID_POINTS).map((name, copIndex) =>
  point(name, 'embedded', AD.icon, { copKey: 'ad_grid_ad_ratios', copIndex }),
);
/**
 * The SDK's default parameters switch on the first 130 places of `ad_banner_ratios`. Ours come after them, so they are
 * off until a channel sends a longer list.
 */
const FIRST_BANNER_PLACE = 130;
const banners = names(BANNER_POINTS).map((name, index) =>
  point(name, 'banner', AD.banner, {
    copKey: 'ad_banner_ratios',
    copIndex: FIRST_BANNER_PLACE + index,
    defaultRate: 0,
  }),
);
const interstitials = names(INTERSTITIAL_POINTS).map((name, copIndex) =>
  point(name, 'interstitial', AD.interstitial, { copKey: 'ad_interstitial_ratios', copIndex, defaultRate: 0 }),
);
const others = names(OTHER_POINTS).map((name) => point(name, 'interstitial', AD.interstitial));

export default byKey('advName', [
  ...videos,
  ...embedded,
  ...grids,
  ...banners,
  ...interstitials,
  ...others,
]) satisfies TableContent<'adv_db'>;
