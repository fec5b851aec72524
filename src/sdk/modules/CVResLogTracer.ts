/*
 * Wraps the loader's two methods so that the path of each requested file enters a set, which a
 * debugger button exports as JSON. A saved switch decides in `init` whether the methods are
 * wrapped. The other button flips and saves that switch but leaves the loader alone, so a change
 * takes effect at the next start. Until then `bEnabled` and `resLoadLog` can disagree, and the
 * export checks both.
 */
import * as shape from '../../core/save/shape';
import { formatFullTime, time } from '../../core/tools/dates';
import { debugTools, loader } from '../../platform';
import { button, type CheckerItem, label, newLine } from '../checker/CheckerItem';
import { alertPrompt, showMsgTip } from '../checker/dialogs';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';
import { CVModuleBase } from './CVModuleBase';

const RECORD = shape.fields({ bEnabled: shape.flag(false) });
type Saved = shape.ValueOf<typeof RECORD>;

const HINTS = [
  '1. 请先重置游戏存档',
  '2. 开始游戏后按照新手引导进行游戏',
  '3. 新手引导结束后，将所有功能开启一遍',
  '4. 进入金手指界面点击“下载日志”',
].join('\n');
const EXPORTED = [
  '日志已生成，有两种方法配置reslog：',
  '1. 将下载的res_log文件保存到client/settings/res_log.json',
  '2. 手动将console的输出，拷贝到res_log.json中',
].join('\n');

/** For developers: records which files the game asks for, in order, from its next start on. */
export class CVResLogTracer extends CVModuleBase {
  private bEnabled = false;
  /** The files by first use; null while this run is not recorded. */
  private resLoadLog: Set<string> | null = null;

  /**
   * The game id in the key keeps the switches of different games apart.
   */
  private get recordKey() {
    return `CVResLogTracer_record_${CVConfig.getConfig().s_sdk_megadata_game_id}`;
  }

  override init() {
    super.init();
    this.bEnabled = this.sdk.storage.getRecord(this.recordKey, RECORD).bEnabled;
    if (this.bEnabled) this.startRecordResLoadLog();
  }
  protected override getCollectionModuleCheckerPriority() {
    return 100;
  }

  private startRecordResLoadLog() {
    const log = new Set<string>();
    this.resLoadLog = log;
    // The original methods must be bound before `Object.assign` replaces them; otherwise the
    // wrappers would call themselves without end. Binding also keeps `loader` as their `this`.
    const load = loader.load.bind(loader);
    const loadAll = loader.loadAll.bind(loader);
    Object.assign(loader, {
      load: (...request: Parameters<typeof load>) => {
        // The path is noted before loading starts, so files that fail to load are listed too.
        log.add(request[0]);
        load(...request);
      },
      loadAll: (...request: Parameters<typeof loadAll>) => {
        // An entry is either a path or an object with a `url`. The set keeps the first position of
        // each path: a, b, a gives a, b.
        for (const file of request[0]) log.add(typeof file === 'string' ? file : file.url);
        loadAll(...request);
      },
    });
    this.sdk.moduleCheckerManager.setDebugInfo('CVResLogTracer', '资源加载日志跟踪中...');
  }

  private reportResLoadLog() {
    // This comes first because a log can still exist after the switch was turned off during a
    // recorded run.
    if (!this.bEnabled) showMsgTip('资源加载日志未开启，请先开启');
    else if (!this.resLoadLog) showMsgTip('资源加载日志将在重启游戏后开始记录');
    else {
      // The set is spread into an array, since `JSON.stringify` would turn a set into an empty
      // object.
      const log = { res_log: [...this.resLoadLog], export_time: Math.floor(time()), export_date: formatFullTime() };
      const text = JSON.stringify(log, null, 2);
      CVSDK.console.log('资源日志 begin', text, '资源日志 end');
      debugTools.download('res_log.json', text);
      alertPrompt('提示', EXPORTED, '好的');
    }
  }

  protected override loadModuleCheckerConfig(): CheckerItem[] {
    const { panel } = this.sdk.moduleCheckerManager;
    const stateText = () => `当前状态：${this.bEnabled ? '开启' : '关闭'}`;
    const buttonText = () => (this.bEnabled ? '关闭日志' : '开启日志');
    const turn = () => {
      // The flip has to come first, because the record and both texts below read the new value.
      this.bEnabled = !this.bEnabled;
      this.sdk.storage.setRecord(this.recordKey, { bEnabled: this.bEnabled } satisfies Saved);
      panel.setItemText('labelResLogEnabled', stateText());
      panel.setItemText('buttonResLogEnabled', buttonText());
      if (this.bEnabled) {
        alertPrompt('提示', '已开启资源加载日志，请使用浏览器F5重启游戏。', 'ok', () =>
          alertPrompt('注意事项', HINTS, '好的'),
        );
      } else showMsgTip('资源加载日志已关闭，重启游戏生效');
    };
    // The texts are computed when this list is built. Later changes go through `setItemText`, so
    // the names here must match those in `turn`.
    return [
      newLine,
      label('资源加载日志：'),
      newLine,
      label(stateText(), 'labelResLogEnabled'),
      newLine,
      button(buttonText(), turn, 'buttonResLogEnabled'),
      button('下载日志', () => this.reportResLoadLog()),
    ];
  }
}
