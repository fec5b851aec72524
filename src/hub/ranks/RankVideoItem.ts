import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { host, type RuntimePicture, Texture } from '../../platform';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { ViewBase } from '../../ui/base/ViewBase';
import { numbered, withNodes } from '../../ui/base/withNodes';
import { showOnly } from '../../ui/helper/showOnly';
import { addScrollViewClick } from '../../ui/helper/taps';

/** A recording in the channel's ranking. */
export interface RankedVideo {
  readonly rank: number;
  readonly nickName: string;
  readonly score: number;
  readonly headUrl?: string;
  readonly videoId?: string;
  /** Whether the recording is the player's own. */
  readonly selfFlag?: boolean;
}

const MANY = 10_000;
const NO_HEAD = 'res/icon_head/main.png';
/** The size of the heads that the runtime loads itself. */
const RUNTIME_HEAD = { width: 300, height: 400 };

const NODES = {
  cc_head: 'Image',
  cc_rank: 'Label',
  cc_name: 'Label',
  cc_desc: 'Label',
  ...numbered('cc_rank', [1, 2, 3], 'Sprite'),
} as const;

/** A recording of another player; a tap plays it on the channel's page. */
export class RankVideoItem extends withNodes(ViewBase<void>, NODES) {
  private videoId: string | undefined;
  private headUrl = '';

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      if (this.videoId) mgrSdk.jumpToVideoView(this.videoId);
    });
  }

  setData(video: RankedVideo) {
    this.callIfLoaded(() => this.showVideo(video));
  }
  private showVideo({ rank, nickName, score, headUrl, videoId }: RankedVideo) {
    this.videoId = videoId;
    this.rank.text = `第${rank}名`;
    const medals = [this.rank1, this.rank2, this.rank3];
    showOnly(medals, medals[rank - 1]);
    this.name.text = nickName;
    this.desc.text = score < MANY ? `${score}` : `${(score / MANY).toFixed(1)}w`;
    this.showHead(headUrl);
  }
  private showHead(url = '') {
    this.headUrl = url;
    // The last player's head disappears at once, and a blank one is there until the right one has loaded.
    this.head.skin = '';
    this.head.skin = NO_HEAD;
    const picture = url ? host.createRuntimePicture() : null;
    if (picture) this.loadByRuntime(picture, url);
    else if (url) mgrRes.loadImage(url, (head) => head && this.replaceHead(url, head));
  }
  private replaceHead(url: string, head: Texture) {
    if (this.headUrl === url && !this.isDisposed) this.head.texture = head;
  }
  private loadByRuntime(picture: RuntimePicture, url: string) {
    picture.onload = () => this.replaceHead(url, new Texture(picture));
    picture.onerror = (error) => Logger.error('RankVideoItem: the head failed to load', url, error);
    Object.assign(picture, RUNTIME_HEAD, { src: url });
  }
}
