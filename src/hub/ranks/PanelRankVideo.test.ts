/*
 * Checks that late answers in the video rankings can't overwrite what is on screen. The first test
 * sends ranking replies out of order to the panel, and the second fires a picture's load event
 * after its row has moved on to another video. Requests and the runtime's picture are replaced by
 * stubs, so the tests decide when something arrives.
 */
import { expect, test, vi } from 'vitest';
import { _G } from '../../core/_G';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { fillAnew } from '../../platform';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { clearStage, load, openPanel, setViews, startPanels, viewOf, viewsOf } from '../../ui/testing';
import { PanelRankVideo } from './PanelRankVideo';
import { RankVideoItem } from './RankVideoItem';

const texts = { cc_rank: 'Label', cc_name: 'Label', cc_desc: 'Label' };
const row = { cc_head: 'Image', cc_rank1: 'Box', cc_rank2: 'Box', cc_rank3: 'Box', ...texts };

GameStatistics.enable = false;
clearStage();
startPanels();
setViews({
  ...viewsOf(PanelRankVideo),
  'res/prefab/RankVideoItem.json': viewOf(row),
});

test('each ranking appears under its own tab, however late it arrives', () => {
  Object.assign(db.cop, { get_video_share_rank_tag: 'hot', get_video_share_rank_tag_active: 'new' });
  // The request does nothing, so replies come just from `answer`.
  const ask = vi.spyOn(mgrSdk, 'getRankData').mockImplementation(() => {});
  const panel = openPanel(PanelRankVideo);
  const shown = () => [panel.labelMyRank.text, panel.scroll.getItemCount()];
  const answer = (videoTag: string, ranks: number[]) => {
    // Every row is marked as the player's own, so the panel takes the best place as hers: 7 out of
    // 7 and 8.
    const video = JSON.stringify({ nickName: 'Ann', score: 5, selfFlag: true });
    const list = Object.fromEntries(ranks.map((rank) => [rank, video]));
    _G.sendMsg('SDK_GET_RANK_DATA_RESULT', { rankType: 4, videoTag, list });
  };
  panel.on_click_toggle5();
  // The panel opened on `hot` and has moved to `new`. This reply is stored but not shown.
  answer('hot', [99]);
  expect(shown()).toEqual(['我的排名：100+', 0]);
  answer('new', [7, 8]);
  expect(shown()).toEqual(['我的排名：7', 2]);
  panel.on_click_toggle4();
  // Place 99 comes from the stored reply. Going back makes no third request.
  expect([shown(), ask.mock.calls.length]).toEqual([['我的排名：99', 1], 2]);
});

test('a reused row shows no head until its own has loaded, even if the runtime loads it', () => {
  const row = new RankVideoItem();
  row.create();
  load();
  const video = { rank: 1, nickName: 'Ann', score: 5 };
  const picture = { width: 0, height: 0, src: '', onload: () => {}, onerror: null };
  vi.stubGlobal('tt', { createImage: () => picture });
  row.setData({ ...video, headUrl: 'https://heads/ann' });
  // `setData` puts the blank head up at once, so this is the blank texture.
  const before = row.head.texture;
  picture.onload();
  const { texture } = row.head;
  expect([picture.src, texture?.width, texture?.height]).toEqual(['https://heads/ann', 300, 400]);
  row.setData(video);
  expect(row.head.texture).toBe(before);
  // The old picture reports again, but its address no longer matches the row's, so the blank head
  // stays.
  picture.onload();
  expect(row.head.texture).toBe(before);
  vi.unstubAllGlobals();
  fillAnew(() => row.setData({ ...video, headUrl: 'https://heads/bea' }));
  expect(row.head.texture).toBe(before);
});
