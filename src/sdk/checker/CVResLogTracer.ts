/*
 * Wraps the loader's two load methods so that each requested address is kept once, and offers the
 * list as a JSON download. The switch in the debugger's panel only saves a flag; `init` reads that
 * flag at the next start and then installs the wrappers. Within one run the flag and the list can
 * therefore disagree, and the download checks both.
 */
import * as shape from '../../core/save/shape';
import { formatFullTime } from '../../core/tools/dates';
import { debugTools, host, loader } from '../../platform';
import { CVSDK } from '../console/CVSDK';
import { CVModuleBase } from '../modules/CVModuleBase';
import { showPromptDialog } from '../screen/promptDialog';
import { button, type CheckerItem, label, newLine } from './items';
import { showMsgTip } from './showMsgTip';

/**
 * Higher priorities come first, so this stands above the sections that SdkDebugger adds with 10
 * and 9.
 */
const TOP_OF_DEBUGGER = 100;

const HINTS = `1. 请先重置游戏存档
2. 开始游戏后按照新手引导进行游戏
3. 新手引导结束后，将所有功能开启一遍
4. 进入金手指界面点击“下载日志”`;

const EXPORTED = `日志已生成，有两种方法配置reslog：
1. 将下载的res_log文件保存到client/settings/res_log.json
2. 手动将console的输出，拷贝到res_log.json中`;

/** A tool for developers: it records which files the game requests, in order, from the game's next start on. */
export class CVResLogTracer extends CVModuleBase {
  private bEnabled = false;
  /** The files in the order of their first use. Null while this run is not recorded. */
  private resLoadLog: Set<string> | null = null;

  override init() {
    super.init();
    const saved = this.sdk.storage.getRecord('CVResLogTracer', shape.fields({ bEnabled: shape.flag(false) }));
    this.bEnabled = saved.bEnabled;
    // Files requested before this call are missing from the list.
    if (this.bEnabled) this.startRecordResLoadLog();
  }

  protected override getCollectionModuleCheckerPriority() {
    return TOP_OF_DEBUGGER;
  }

  protected override loadModuleCheckerConfig(): CheckerItem[] {
    // `switchOver` finds the state label and the switch by these two names, so they must be the
    // same in both places.
    return [
      newLine,
      label('资源加载日志：'),
      newLine,
      label(this.stateText, 'labelResLogEnabled'),
      newLine,
      button(this.buttonText, () => this.switchOver(), 'buttonResLogEnabled'),
      button('下载日志', () => this.reportResLoadLog()),
    ];
  }

  private get stateText() {
    return `当前状态：${this.bEnabled ? '开启' : '关闭'}`;
  }

  private get buttonText() {
    return this.bEnabled ? '关闭日志' : '开启日志';
  }

  private switchOver() {
    this.bEnabled = !this.bEnabled;
    this.sdk.storage.setRecord('CVResLogTracer', { bEnabled: this.bEnabled });
    const panel = this.sdk.moduleCheckerManager.debugger?.panel;
    panel?.setItemText('labelResLogEnabled', this.stateText);
    panel?.setItemText('buttonResLogEnabled', this.buttonText);
    // Switching off leaves the wrappers in place: this run goes on recording, but the download is
    // refused.
    if (!this.bEnabled) {
      showMsgTip('资源加载日志已关闭，重启游戏生效');
      return;
    }
    const showHints = () => showPromptDialog('注意事项', HINTS, [{ text: '好的' }]);
    showPromptDialog('提示', '已开启资源加载日志，请使用浏览器F5重启游戏。', [{ text: 'ok', onTap: showHints }]);
  }

  private startRecordResLoadLog() {
    CVSDK.console.log('开始记录资源加载日志');
    const log = new Set<string>();
    this.resLoadLog = log;
    // Empty addresses and repeats are skipped: requests for a, b, a leave a, b.
    const record = (url: string) => {
      if (!url || log.has(url)) return;
      log.add(url);
      CVSDK.console.log('CVResLogTracer._recordResLoad 请在正式包关闭此功能！', url);
    };
    // The originals must be taken before they are replaced, or the wrappers would call themselves
    // without end. Binding keeps `this` as the loader.
    const load = loader.load.bind(loader);
    const loadAll = loader.loadAll.bind(loader);
    Object.assign(loader, {
      load: (...request: Parameters<typeof load>) => {
        record(request[0]);
        return load(...request);
      },
      loadAll: (...request: Parameters<typeof loadAll>) => {
        for (const file of request[0]) record(typeof file === 'string' ? file : file.url);
        return loadAll(...request);
      },
    });
    this.sdk.moduleCheckerManager.setDebugInfo('CVResLogTracer', '资源加载日志跟踪中……');
  }

  private reportResLoadLog() {
    if (!this.bEnabled) {
      showMsgTip('资源加载日志未开启，请先开启');
      return;
    }
    // The flag was switched on during this run, so nothing has been recorded yet.
    if (!this.resLoadLog) {
      CVSDK.console.log('尚未开始记录加载日志，请在金手指界面开启日志');
      showMsgTip('资源加载日志将在重启游戏后开始记录');
      return;
    }
    const log = {
      res_log: [...this.resLoadLog],
      export_time: Math.floor(host.now() / 1000),
      export_date: formatFullTime(),
    };
    const text = JSON.stringify(log, null, 2);
    CVSDK.console.log('资源日志 begin', text, '资源日志 end');
    debugTools.download('res_log.json', text);
    showPromptDialog('提示', EXPORTED, [{ text: '好的' }]);
  }
}
