import type { Messages } from '../../contracts/messages';
import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import type { ValueOf } from '../../tables/types';
import { RECORD_STATUS } from '../channel/codes';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';

type Status = ValueOf<typeof RECORD_STATUS>;

/** Makes the channel record the screen while the player does something worth sharing. */
export class mgrVideoRecorder extends _mgrBase {
  /** A shorter recording, in seconds, cannot be shared. */
  static readonly minRecordTime = 15;
  /** A recording ends automatically after this many seconds. */
  static readonly maxRecordTime = 60;

  private static status: Status = RECORD_STATUS.PRE_RECORD;
  private static lastRecordVideoTime = 0;
  /** Whether the seconds are being counted. A pause clears this. */
  private static bRecordVideo = false;
  /** Whether the recording was stopped only so that a new one can start. */
  private static bRestartFlag = false;

  static override onload() {
    // The start value must be saved at the first start.
    FileRecord.setData(SAVED.RecordVideioEnabled, this.getUserOpenVideoRecord());
    this.registerMsg({
      RECORD_GAME_VIDEO_RESULT: (result) => this.onRecorderResult(result),
      SHARE_VIDEO_RESULT: ({ bSuccessful }) => {
        registry.mgrAlert.alertText(bSuccessful ? '录屏分享成功' : '录屏分享失败');
        if (bSuccessful) this.setStatus(RECORD_STATUS.PRE_RECORD);
      },
    });
    Timer.callLoop(1, () => this.countSecond());
  }

  /** One of `RECORD_STATUS`. Only the channel's answers change it. */
  static get recordStatus(): Status {
    return this.status;
  }
  /** @public For a screen with a recording light. */
  static getRecordStatus() {
    return this.status;
  }
  private static setStatus(status: Status) {
    const originStatus = this.status;
    if (status === originStatus) return;
    this.status = status;
    _G.sendMsg('VIDEO_RECORDER_STATUS_CHANGED', { status, originStatus });
  }
  /**
   * The length of the current or last recording, in seconds.
   * @public For a screen that shows how long a film is.
   */
  static getLastRecordVideoTime() {
    return this.lastRecordVideoTime;
  }
  static isRecording() {
    return this.bRecordVideo && this.status === RECORD_STATUS.RECORDING;
  }
  static canShare() {
    return this.status === RECORD_STATUS.RECORD_FINISH && this.isLongEnough;
  }
  /** Whether there is a recording that can be shared as soon as it has ended. */
  static get isLongEnough() {
    return this.status !== RECORD_STATUS.PRE_RECORD && this.lastRecordVideoTime >= this.minRecordTime;
  }

  /** The player's switch in the settings. */
  static getUserOpenVideoRecord() {
    return FileRecord.getData(SAVED.RecordVideioEnabled);
  }
  static setUserOpenVideoRecord(isOn: boolean) {
    // Afterwards the game could not stop it any more.
    if (!isOn) this.stopRecordGameVideo();
    FileRecord.setData(SAVED.RecordVideioEnabled, isOn);
  }
  /** Whether the channel can record and the online parameters allow it. */
  static get isCopOpenVideoRecord() {
    return mgrSdk.getSubCop('b_record_video') !== 0 && db.cop.isSupportRecordShare;
  }
  static get isOpenVideoRecord() {
    return this.isCopOpenVideoRecord;
  }
  /** The game records only if the player's own switch is on as well. */
  static get isSupportRecord() {
    return this.isOpenVideoRecord && this.getUserOpenVideoRecord();
  }

  /** Starts a recording. If one is still running, it is discarded first. */
  static startRecordGameVideo() {
    if (!this.isSupportRecord) return;
    this.bRestartFlag = this.status === RECORD_STATUS.RECORDING;
    mgrSdk.recordGameVideo(this.bRestartFlag ? 'stop' : 'start');
  }
  static stopRecordGameVideo() {
    if (this.isSupportRecord && this.status === RECORD_STATUS.RECORDING) mgrSdk.recordGameVideo('stop');
  }
  /** Records until the caller disposes of what this returns: `this.own(mgrVideoRecorder.record())`. */
  static record() {
    this.startRecordGameVideo();
    return { dispose: () => this.stopRecordGameVideo() };
  }
  /** @public For games with a pause. */
  static pauseRecordGameVideo() {
    if (this.isSupportRecord) mgrSdk.recordGameVideo('pause');
  }
  /** @public For games with a pause. */
  static resumeRecordGameVideo() {
    if (this.isSupportRecord) mgrSdk.recordGameVideo('resume');
  }
  private static countSecond() {
    if (!this.bRecordVideo) return;
    this.lastRecordVideoTime += 1;
    if (this.lastRecordVideoTime >= this.maxRecordTime) this.stopRecordGameVideo();
  }

  /** The status changes only with the channel's answers, never with a request. */
  private static onRecorderResult({ bSuccessful, action }: Messages['RECORD_GAME_VIDEO_RESULT']) {
    if (!bSuccessful) return this.onFailed();
    if (action === 'stop') return this.onStopped();
    this.bRecordVideo = action !== 'pause';
    if (action !== 'start') return;
    this.lastRecordVideoTime = 0;
    this.setStatus(RECORD_STATUS.RECORDING);
  }
  private static onFailed() {
    this.bRecordVideo = false;
    this.bRestartFlag = false;
    if (this.status === RECORD_STATUS.RECORDING) _G.sendMsg('VIDEO_RECORDER_FAIL', {});
    this.setStatus(RECORD_STATUS.PRE_RECORD);
  }
  private static onStopped() {
    this.bRecordVideo = false;
    Logger.log('录制的时间：', this.lastRecordVideoTime);
    if (this.bRestartFlag) {
      this.bRestartFlag = false;
      this.setStatus(RECORD_STATUS.PRE_RECORD);
      mgrSdk.recordGameVideo('start');
    } else if (this.lastRecordVideoTime < this.minRecordTime) {
      this.setStatus(RECORD_STATUS.PRE_RECORD);
      _G.sendMsg('VIDEO_RECORDER_FAIL', {});
    } else {
      this.setStatus(RECORD_STATUS.RECORD_FINISH);
      _G.sendMsg('VIDEO_RECORDER_SUC', {});
    }
  }
}

registry.mgrVideoRecorder = mgrVideoRecorder;
declare module '../../core/registry' {
  interface Registry {
    mgrVideoRecorder: typeof mgrVideoRecorder;
  }
}
