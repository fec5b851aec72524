import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { MsgHandler } from '../../core/MsgHandler';
import { registry } from '../../core/registry';
import { Timer } from '../../core/Timer';
import { findChild } from '../../core/tools/nodes';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import type { Label, Sprite } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import type { ValueOf } from '../../tables/types';
import type { PanelBase } from '../../ui/base/PanelBase';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { UIButton } from '../../ui/components/UIButton';
import { playBreathe, removeBreathe } from '../../ui/effects/loops';
import { addClickEvent, addUIButtonClick } from '../../ui/helper/taps';
import { mgrSdk } from '../channel/mgrSdk';
import { pointAt } from '../pointAt';
import { mgrVideoRecorder } from './mgrVideoRecorder';
import { OFFER_STEP } from './OFFER_STEP';

export const ShareMode = { None: 0, Normal: 1, Video: 2 } as const;
type Mode = ValueOf<typeof ShareMode>;

interface Options {
  shareNode: Sprite;
  /** The index of this screen in the online parameter `share_mode`. */
  copIdx: number;
  /** Runs when the player declines. */
  onClickClose?: Done;
  /** Runs when a link or the recording has been shared. */
  onShared?: Done;
  fullButton?: Sprite;
  buttonOK?: Sprite;
  buttonClose?: Sprite;
  /** The panel that shows the pointing finger. */
  panel?: PanelBase;
  /** This label shows `desc` beside an offer to share, otherwise `descWithoutShare`. */
  labelDesc?: Label;
  desc?: string;
  descWithoutShare?: string;
}

/** Statistics events of the two kinds of offers. The slot is added to them. */
const NORMAL_EVENT = 7513;
const VIDEO_EVENT = 7518;
/** Later slots are not counted for plain offers, because their events would be the same as those of the recordings. */
const LAST_NORMAL_SLOT = 4;

/** How many shares per day give diamonds. */
const REWARDED_SHARES = 3;

/** Also restores the button's size, because a screen may have shrunk it for an entrance. */
function showButton(button: Sprite | undefined, isVisible: boolean) {
  if (button) Object.assign(button, { visible: isVisible, scaleX: 1, scaleY: 1 });
}

/**
 * The share block of a result screen: it offers a plain share, a share of the recording, or nothing, and shows the
 * screen's own buttons accordingly.
 */
export class ShareButton extends MsgHandler {
  /** Developers set this to log each choice of a mode. */
  static DEBUG = false;

  private readonly buttonShare: Sprite;
  private readonly shareBtnName: Label | null;
  private readonly buttonNoTks: Sprite | null;
  private readonly shareTip: Sprite | null;

  private mode: Mode | null = null;
  private statistics: number | null = null;
  private shareFinger: Particle | null = null;
  /** The block's timers end when this is set. */
  destroyed = false;

  constructor(private readonly options: Options) {
    super();
    const { shareNode, fullButton, onClickClose, onShared } = options;
    this.buttonShare = findChild(shareNode, 'buttonShare')!;
    this.shareBtnName = findChild(shareNode, 'shareBtnName') as Label | null;
    this.buttonNoTks = findChild(shareNode, 'buttonNoTks');
    this.shareTip = findChild(shareNode, 'shareTip');

    const share = () => this.onClickVideoShare();
    addClickEvent(this.buttonShare, share, null, 0.5, true);
    if (fullButton) addClickEvent(fullButton, share);
    if (this.buttonNoTks) {
      if (!this.buttonNoTks.getComponent(UIButton)) this.buttonNoTks.addComponent(UIButton);
      addUIButtonClick(this.buttonNoTks, () => {
        this.shareFinger?.hide();
        onClickClose?.();
      });
    }

    const succeeded = () => {
      this.statisticsEvent(OFFER_STEP.succeeded);
      onShared?.();
    };
    const failed = () => this.statisticsEvent(OFFER_STEP.failed);
    this.registerMsg({
      SDK_SHARE_SUC: succeeded,
      SDK_VIDEO_SHARE_SUC: succeeded,
      SDK_SHARE_FAIL: failed,
      SDK_VIDEO_SHARE_FAIL: failed,
      VIDEO_RECORDER_STATUS_CHANGED: () => this.refreshShareMode(),
    });
    this.refreshShareMode();
    this.statisticsEvent(OFFER_STEP.shown);
  }
  dispose() {
    this.destroyed = true;
    this.stopProcMsg();
  }

  private get slot() {
    return this.options.copIdx;
  }
  /** The current offer of the block, as one of `ShareMode`. */
  get shareMode() {
    return this.mode ?? ShareMode.None;
  }
  get isViedoShare() {
    return this.mode === ShareMode.Video;
  }
  /** Whether the online parameters want a plain share on this screen. */
  isSupportNormalShare() {
    return db.cop.share_mode[this.slot] === ShareMode.Normal;
  }
  /** Whether they want a share of the recording. */
  isSupportVideoShare() {
    return db.cop.share_mode[this.slot] === ShareMode.Video;
  }
  canShareVideo() {
    return mgrVideoRecorder.canShare();
  }

  refreshShareMode() {
    const mode = this.chooseMode();
    if (ShareButton.DEBUG) Logger.log('ShareButton mode', mode);
    this.setShareMode(mode);
  }
  private chooseMode(): Mode {
    if (_G.isGuiding) return ShareMode.None;
    if (this.isSupportNormalShare()) return ShareMode.Normal;
    if (!this.isSupportVideoShare()) return ShareMode.None;
    if (this.canShareVideo()) return ShareMode.Video;
    // The recording can be offered as soon as it has ended.
    mgrVideoRecorder.stopRecordGameVideo();
    return ShareMode.None;
  }

  setShareMode(mode: Mode) {
    if (mode === this.mode) return;
    this.mode = mode;
    const { shareNode, fullButton, buttonOK, buttonClose, labelDesc, desc, descWithoutShare } = this.options;
    const isOffer = mode !== ShareMode.None;
    const isVideo = mode === ShareMode.Video;

    for (const node of [shareNode, this.buttonShare, this.shareBtnName]) node?.setVisible(isOffer);
    this.shareTip?.setVisible(isOffer && registry.mgrGame.shareAwardCount < REWARDED_SHARES);
    showButton(buttonOK, !isOffer);
    showButton(buttonClose, !isVideo);
    fullButton?.setVisible(isVideo && !!db.cop.b_video_share_full_screen);
    const text = isOffer ? desc : descWithoutShare;
    if (labelDesc && text) labelDesc.text = text;

    removeBreathe(this.buttonShare);
    if (isOffer) playBreathe(this.buttonShare, 1, 1.2, 0.6);
    if (this.shareBtnName && isOffer) this.shareBtnName.text = isVideo ? '分享上热门' : '分 享';
    if (isVideo) this.statistics = VIDEO_EVENT;
    else if (isOffer) this.statistics = this.slot > LAST_NORMAL_SLOT ? null : NORMAL_EVENT;

    this.showNoThanks(isVideo);
    if (isVideo) this.showFinger();
    else this.shareFinger?.hide();
  }
  /** The link is the only way out of an offer to share the recording. The channel may delay it. */
  private showNoThanks(isVideo: boolean) {
    const delay = db.cop.share_close_delta_time;
    this.buttonNoTks?.setVisible(isVideo && !delay);
    if (!isVideo || !delay) return;
    Timer.callLater(delay, () => this.buttonNoTks?.setVisible(this.mode === ShareMode.Video), this);
  }
  private showFinger() {
    const { panel } = this.options;
    if (!(panel instanceof PanelBase3D) || !db.cop.b_video_share_finger) return;
    this.shareFinger = pointAt(panel, this.buttonShare);
  }

  /** Shares what the block offers: the recording or a plain link. */
  onClickVideoShare() {
    if (this.isViedoShare) {
      mgrSdk.shareVideo('', db.cop.share_tags[this.slot]);
      this.statisticsEvent(OFFER_STEP.pressed);
    } else if (this.mode === ShareMode.Normal) {
      this.onClickNormalShare();
    }
    this.shareFinger?.hide();
  }
  onClickNormalShare() {
    mgrSdk.share();
    this.statisticsEvent(OFFER_STEP.pressed);
  }
  private statisticsEvent(value: number) {
    if (this.statistics) GameStatistics.statisCommonEvent(this.statistics + this.slot, value);
  }
}
