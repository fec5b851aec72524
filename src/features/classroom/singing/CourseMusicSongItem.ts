import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCourseMusic } from './mgrCourseMusic';

const NODES = {
  cc_spriteCdBg: 'Sprite',
  cc_labelName: 'Label',
  cc_lockNode: 'Sprite',
  cc_nodeNormal: 'Sprite',
  cc_nodeAdv: 'Sprite',
} as const;

interface Context {
  readonly fOnSelectSong: (songId: string) => void;
  readonly fOnPlayAd: (songId: string) => void;
}

/** A song in the list: free to choose, to be unlocked by an ad, or locked. */
export class CourseMusicSongItem extends withNodes(ViewBase<Context>, NODES) {
  private songId = '';

  override onCreateComplete() {
    addScrollViewClick(this.node, () => this.choose());
  }
  private choose() {
    const { songId } = this;
    if (this.nodeAdv.visible) this.context.fOnPlayAd(songId);
    else if (this.lockNode.visible) mgrAlert.alertText(`【${db.get_course_music_song_db(songId)?.name}】尚未解锁`);
    else this.context.fOnSelectSong(songId);
  }
  refreshItem(songId: string, bAd: boolean) {
    const row = db.get_course_music_song_db(songId)!;
    this.songId = songId;
    this.callIfLoaded(() => {
      const isUnlocked = mgrCourseMusic.isSongUnlock(songId);
      this.labelName.text = row.name;
      this.nodeNormal.visible = isUnlocked;
      this.nodeAdv.visible = !isUnlocked && bAd;
      this.lockNode.visible = !isUnlocked && !bAd;
      if (row.cdBgUrl) this.spriteCdBg.loadImage(row.cdBgUrl);
    });
  }
}
