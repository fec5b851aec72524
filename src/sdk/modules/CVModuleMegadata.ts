import { Timer } from '../../core/Timer';
import type { ReplyName } from '../bus/commands';
import { PRIORITY, STATIS_USER_EVENT } from '../CVConst';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { isActionName } from '../statistics/actions';
import { CVModuleBase } from './CVModuleBase';

/** If a level seems to take more seconds than this, the measurement is wrong. */
const LONGEST_LEVEL = 10_000;

/** If the player has been away from a level, it is reported as ended, with these values instead of its result. */
const PAUSED = ['2', 'pause', '0', '0', '0', '0', '0', '0'];

/** Passes the game's events to the statistics, and measures how long its levels take. */
export class CVModuleMegadata extends CVModuleBase {
  /** The start times of the levels that have not ended yet. One may contain another. */
  private readonly gameLevelStartMsgList = new Map<string, number>();
  /**
   * The level that started last. Only this one reports pauses, because the player may have left the others for good.
   */
  private latest = '';
  private pausedAt = 0;

  override init() {
    super.init();
    const { bus } = this.sdk;
    bus.answer('/c/postMegadata', PRIORITY.MODULE, (data) =>
      this.onCmdPostMegadata(this.confirm('/c/postMegadataResult', data)),
    );
    bus.answer('/c/megadataServer', PRIORITY.MODULE, (data) =>
      this.onCmdMegadataServer(this.confirm('/c/megadataServer', data)),
    );
    bus.addListener('/sdk/onGamePause', PRIORITY.NONE, () => this.onCmdSdkOnGamePause());
    bus.addListener('/sdk/onGameResume', PRIORITY.NONE, () => this.onCmdSdkOnGameResume());
  }

  /** Tells the sender whether the data was a list with an event, and returns that list as text. */
  private confirm(reply: ReplyName, data: unknown): string[] {
    const list = Array.isArray(data) ? data.map((value) => String(value ?? '')) : [];
    this.sdk.response(reply, list.length > 0 ? { code: 1, message: '上报成功' } : { code: 0, message: '数据异常' });
    return list;
  }

  private onCmdPostMegadata([action, ...values]: readonly string[]) {
    if (!isActionName(action)) return;
    const [subject = ''] = values;
    const tellChannel = (notice: readonly string[]) => this.sdk.bus.dispatch('/sdk/channelMegadataPost', notice);
    switch (action) {
      case 'levelStart':
        this.startLevel(subject);
        break;
      case 'levelComplete':
        values.push(this.endLevel(subject));
        tellChannel(['levelComplete', subject]);
        break;
      case 'commonEvent':
        tellChannel(values);
        break;
      case 'videoPointEvent':
        tellChannel(['videoPointShow', subject]);
        break;
    }
    this.sdk.statisManager.reportUserActionEvent(action, values);
  }

  /** These are events of the first generation, which a second-generation server does not accept. */
  private onCmdMegadataServer(list: readonly string[]) {
    const { statisManager } = this.sdk;
    const marker = CVConfig.getConfig().s_sdk_megadata_second_generation_marker.toLowerCase();
    if (marker && statisManager.uploader.url.toLowerCase().includes(marker)) {
      CVSDK.console.warn('应用确定使用v7版本统计，/c/megadataServer接口数据不再进行上报');
      return;
    }
    const [action, subject = '', parameter = ''] = list;
    switch (action) {
      case STATIS_USER_EVENT.POINT_EVENT:
        statisManager.reportPointEvent(subject, parameter);
        break;
      case STATIS_USER_EVENT.GAME_LEVEL_START:
        this.startLevel(subject);
        statisManager.reportUserEvent(list);
        break;
      case STATIS_USER_EVENT.GAME_LEVEL_COMPLETE:
        statisManager.reportUserEvent([...list, this.endLevel(subject)]);
        break;
      default:
        statisManager.reportUserEvent(list);
    }
  }

  private onCmdSdkOnGamePause() {
    this.pausedAt = Timer.elapsed;
    if (!this.gameLevelStartMsgList.has(this.latest)) return;
    const values = [this.latest, ...PAUSED, this.secondsIn(this.latest)];
    this.sdk.statisManager.reportUserActionEvent('levelComplete', values);
    this.gameLevelStartMsgList.set(this.latest, this.pausedAt);
  }
  /** The time away does not count. A level may have started meanwhile. */
  private onCmdSdkOnGameResume() {
    const now = Timer.elapsed;
    const away = now - this.pausedAt;
    for (const [level, since] of this.gameLevelStartMsgList) {
      this.gameLevelStartMsgList.set(level, Math.min(since + away, now));
    }
  }

  private startLevel(level: string) {
    this.gameLevelStartMsgList.set(level, Timer.elapsed);
    this.latest = level;
  }
  private endLevel(level: string) {
    const seconds = this.secondsIn(level);
    this.gameLevelStartMsgList.delete(level);
    return seconds;
  }
  /** The seconds spent in a level, or "0" if it never started. */
  private secondsIn(level: string) {
    const seconds = Timer.elapsed - (this.gameLevelStartMsgList.get(level) ?? Timer.elapsed);
    return seconds <= LONGEST_LEVEL ? `${Math.floor(seconds)}` : '0';
  }
}
