/*
 * Shows the songs of the lesson as a list and passes the chosen id to the opener through
 * `fOnSelectSong`. A row can report a plain choice or ask for an ad, whose success first saves the
 * unlock. Both ways meet in `onSelectSong`, which closes the panel. The close button leads out of
 * the lesson instead, once `askToLeave` has its answer.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { askToLeave } from './askToLeave';
import { CourseMusicSongItem } from './CourseMusicSongItem';
import { mgrCourseMusic } from './mgrCourseMusic';

/** Statistics event: a song is chosen; 0 for one that an ad has just unlocked. */
const CHOSEN = 20106;
const AD = 'unlock_course_music_song';

const NODES = { cc_scrollView: listOf<CourseMusicSongItem>() } as const;

/** Chooses the song of the lesson. Without one, the lesson ends. */
export class PanelCourseMusicSongSelect extends withNodes(
  PanelBase<PanelContexts['PanelCourseMusicSongSelect']>,
  NODES,
) {
  /** A song that an ad unlocks is chosen at once. */
  private readonly ad = this.own(
    new AskedAd(AD, ({ songId }) => {
      // The unlock is saved before the choice is passed on, so `isSongUnlock` already holds for
      // this song when the opener gets it.
      mgrCourseMusic.unlockSong(songId);
      this.onSelectSong(songId, true);
    }),
  );

  override buildUi() {
    const songs = Object.values(db.get_course_music_song_db_map());
    const bAd = mgrAdv.checkActive(AD);
    // One offer is counted per opening, however many songs are locked. With all songs unlocked, or
    // the ad inactive, nothing is counted.
    if (bAd && songs.some(({ id }) => !mgrCourseMusic.isSongUnlock(id))) mgrAdv.statisVideoShow(AD);
    this.scrollView.onItemCreate = () =>
      fadeInEntry(
        new CourseMusicSongItem({
          fOnSelectSong: (id) => this.onSelectSong(id),
          fOnPlayAd: (id) => this.ad.play({ songId: id }),
        }),
      );
    // The list gets exactly `songs.length` rows below, so the index has a song. `bAd` is read
    // once, so later refreshes of the rows keep its value.
    this.scrollView.onItemChange = (item, index) => item.refreshItem(songs[index]!, bAd);
    this.scrollView.updateList(songs.length);
    this.registerMsg({ ADV_SHOW_SUC: () => this.scrollView.updateItems() });
  }
  private onSelectSong(songId: string, byAd = false) {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(CHOSEN, byAd ? 0 : 1);
      this.context.fOnSelectSong(songId);
    });
  }
  override on_click_buttonClose() {
    askToLeave(() => this.leave());
  }
  private leave() {
    const isCollecting = registry.mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.TGZ;
    // While TGZ is the role being collected, the way out is the opener's `fOnClick`. Otherwise the
    // player jumps to the classroom and that callback is not used.
    if (isCollecting) this.closeWith(this.context.fOnClick);
    else mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
  }
}
