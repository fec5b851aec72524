import { mgrSdk } from '../../services/channel/mgrSdk';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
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

const NODES = {
  cc_head: 'Image',
  cc_rank: 'Label',
  cc_name: 'Label',
  cc_desc: 'Label',
  cc_rank1: 'Sprite',
  cc_rank2: 'Sprite',
  cc_rank3: 'Sprite',
} as const;

/** A recording of another player; a tap plays it on the channel's page. */
export class RankVideoItem extends withNodes(ViewBase<void>, NODES) {
  override resourceName = 'res/prefab/RankVideoItem.json';

  private videoId: string | undefined;

  constructor() {
    super();
    this.create();
  }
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
    for (const [index, medal] of [this.rank1, this.rank2, this.rank3].entries()) medal.visible = rank === index + 1;
    this.name.text = nickName;
    this.desc.text = score < MANY ? `${score}` : `${(score / MANY).toFixed(1)}w`;
    if (headUrl) this.head.skin = headUrl;
  }
}
