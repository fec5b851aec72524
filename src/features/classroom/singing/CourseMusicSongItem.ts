/*
 * Shows a song in one of three ways and answers a tap accordingly: select it, play the ad for it,
 * or say that it is still locked. refreshItem() decides the look, and choose() reads that look
 * back from the visible nodes, so what a tap does matches what the player sees.
 */
import { mgrAlert } from '../../../hub/mgrAlert';
import type { CourseMusicSongRow } from '../../../tables/classroom';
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
  /**
   * Set by refreshItem(), which must run before the first tap because choose() reads it.
   */
  private song!: Readonly<CourseMusicSongRow>;

  override onCreateComplete() {
    addScrollViewClick(this.node, () => this.choose());
  }
  private choose() {
    const { id, name } = this.song;
    if (this.nodeAdv.visible) this.context.fOnPlayAd(id);
    else if (this.lockNode.visible) mgrAlert.alertText(`【${name}】尚未解锁`);
    else this.context.fOnSelectSong(id);
  }
  refreshItem(song: Readonly<CourseMusicSongRow>, bAd: boolean) {
    this.song = song;
    this.callIfLoaded(() => {
      const isUnlocked = mgrCourseMusic.isSongUnlock(song.id);
      this.labelName.text = song.name;
      this.nodeNormal.visible = isUnlocked;
      // Exactly one of the three nodes is visible. An unlocked song ignores bAd; a locked one
      // shows the ad node with bAd, and the lock without it.
      this.nodeAdv.visible = !isUnlocked && bAd;
      this.lockNode.visible = !isUnlocked && !bAd;
      if (song.cdBgUrl) this.spriteCdBg.loadImage(song.cdBgUrl);
    });
  }
}
