import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { store } from '../../core/save/SharedItem';
import { mgrSound } from '../../core/sound/mgrSound';
import { Timer } from '../../core/Timer';
import { fromUtf8, HttpRequest, type NativeShell, native, sha256, storage } from '../../platform';
import { installPatch } from './installPatch';
import { isSigned } from './isSigned';
import { addressOf, findNewer, numberOf, type Patch, type PatchInfo } from './patches';

type UpdaterNotice = 'GET_VERSION' | 'DOWNLOAD_SUCCESS' | 'ENTER_NEXT_SCENE';

/** The storage keys of what the device remembers. */
const KEY = {
  pid: 'PATCH_PID',
  package: 'PACKAGE_VERSION',
  version: 'GAME_VERSION',
  conf: 'REMOTE_PATCH_INFO_CONF',
  /** Another name for the server's list, for testers. */
  list: 'FOCE_PATCH_INFO_FILE_NAME_KEY',
  /** Tells the start to show no logo after a restart. */
  skipLogo: 'B_SKIP_LOGO_ONCE',
};
const ASSET = 'patch_info.json';
const TEST_LIST = 'patch_info_test.json';
/** The version of a package that does not name one. */
const OLDEST_VERSION = '1101';

/**
 * In the native app: downloads and installs patches before the game starts, then restarts it. If anything fails, the
 * game starts with what it has. In web pages it starts at once.
 */
export class UpdaterScript {
  /** How many seconds the server has to send its list. */
  static readonly TIMEOUT = 5;
  static GAME_VERSION = 'GAME_VERSION';
  /** The server's list of patches, or null if there is none. It is passed to the channel. */
  static VERSION_DATA: PatchInfo | null = null;

  private readonly request = new HttpRequest();
  private timeLimit: Timer | null = null;
  private localPid = 0;
  private bNeedRestart = false;
  private bGameStarted = false;

  constructor(private readonly notice: (notice: UpdaterNotice) => void) {}

  static changeToTestPatchInfo() {
    store(KEY.list, TEST_LIST);
    Logger.log('---> 切换到测试补丁库.');
  }
  static changeToNormalPatchInfo() {
    store(KEY.list, '');
    Logger.log('---> 切换到正式补丁库.');
  }

  startUpdate() {
    const asset = native?.readAsset(ASSET);
    if (native && asset) {
      Logger.log('发现patch_info，准备更新');
      this.prepare(native, asset);
    } else {
      Logger.log('patch_info.json未找到，直接进入游戏');
      this.startGame();
    }
  }

  private prepare(shell: NativeShell, asset: string) {
    store(KEY.skipLogo, 'false');
    const info = parse(asset);
    if (!info) {
      Logger.warn('[warn] patch_info 加载失败，直接进入游戏。');
      return this.startGame();
    }
    UpdaterScript.GAME_VERSION = storage.getItem(KEY.version) ?? info.VERSION ?? '';
    this.comparePackage(info);
    this.localPid = numberOf(storage.getItem(KEY.pid));
    Logger.log('use record pid:', this.localPid);
    const folder = `${shell.cacheFolder}/patch_temp/`;
    if (!shell.exists(folder) && !shell.createFolder(folder)) {
      Logger.log('patchPath create faild!', folder);
      return this.startGame();
    }
    this.askForList(info, (list) =>
      this.compareList(info, list, (patches) => this.download(shell, folder, list, patches)),
    );
  }
  /** Patches of an older package are forgotten, because the new package contains them. */
  private comparePackage({ P_ID, CHANNEL, VERSION = OLDEST_VERSION }: PatchInfo) {
    const version = `${P_ID}_${CHANNEL}`;
    const former = storage.getItem(KEY.package);
    Logger.log('package version:', version, 'local version:', former);
    if (version === former) return;
    Logger.log(former ? '---> 覆盖安装进入' : '---> 首次进入');
    if (former) {
      store(KEY.version, VERSION);
      UpdaterScript.GAME_VERSION = VERSION;
    }
    store(KEY.pid, `${P_ID}`);
    store(KEY.package, version);
  }

  /**
   * Downloads the server's list. The list decides which code runs, so it counts only with its signature, a file beside
   * it.
   */
  private askForList(info: PatchInfo, received: (list: PatchInfo) => void) {
    this.notice('GET_VERSION');
    this.timeLimit = Timer.callLater(UpdaterScript.TIMEOUT, () => {
      Logger.log('checkNewVersion timeout.');
      this.startGame();
    });
    const url = addressOf(info, info.HOST, storage.getItem(KEY.list) || info.PATCH_INFO_FILENAME);
    Logger.log('patchInfoUrl:', url);
    this.fetch(url, (bytes) =>
      this.fetch(`${url}.sig`, (signature) => {
        const text = fromUtf8(bytes);
        const list = isSigned(bytes, fromUtf8(signature).trim(), info.PUBLIC_KEY ?? '') ? parse(text) : null;
        this.timeLimit?.stop();
        if (list) return received(list);
        Logger.warn('vUpdaterScene.checkNewVersion remote patch_info parse faild!', text);
        this.startGame();
      }),
    );
  }
  private fetch(url: string, received: (bytes: Uint8Array) => void) {
    const { request } = this;
    request.offAll();
    request.on('COMPLETE', this, (bytes) => received(bytes as Uint8Array));
    request.on('ERROR', this, () => {
      Logger.warn('vUpdateScene.checkNewVersion network faild.');
      this.startGame();
    });
    request.timeout = UpdaterScript.TIMEOUT * 1000;
    request.send(url, null, 'get', 'buffer');
  }

  private compareList(packed: PatchInfo, list: PatchInfo, install: (patches: readonly Patch[]) => void) {
    UpdaterScript.VERSION_DATA = list;
    if (list.CONF) store(KEY.conf, JSON.stringify(list.CONF));
    if (this.localPid > numberOf(list.P_ID)) {
      Logger.warn('local version is higher than remote version', 'stop update!');
      UpdaterScript.VERSION_DATA = { ...list, P_ID: `${this.localPid}` };
      store(KEY.version, '');
      return this.startGame(packed);
    }
    const patches = findNewer(list, this.localPid);
    Logger.log('ADD PATCH ->', patches);
    // If the device cannot store which patches it has, the game would install them and restart forever.
    const hasRoom = store(KEY.pid, `${this.localPid}`);
    if (patches.length > 0 && hasRoom) install(patches);
    else this.startGame(list);
  }

  private download(shell: NativeShell, folder: string, list: PatchInfo, [patch, ...others]: readonly Patch[]) {
    if (!patch) {
      this.notice('DOWNLOAD_SUCCESS');
      return this.startGame(list);
    }
    const file = `${patch.pid}.zip`;
    const path = folder + file;
    const url = addressOf(list, list.HOST_CDN || list.HOST, file);
    Logger.log('packageUrl:', url);
    shell.download(url, path, (result, status) => {
      const isGood = result === 0 && status >= 200 && status < 300 && isSame(shell.read(path), patch);
      if (!isGood) Logger.log('downloadBigFile: downloadError curlret:', result, status);
      const isInstalled = isGood && installPatch(shell, path);
      if (shell.exists(path)) {
        Logger.log('清理临时文件:', path);
        shell.remove(path);
      }
      if (!isInstalled) return this.startGame();
      this.remember(patch);
      this.download(shell, folder, list, others);
    });
  }
  private remember({ pid, version }: Patch) {
    Logger.log('save PATCH_PID:', pid, 'save GAME_VERSION:', version);
    store(KEY.pid, `${pid}`);
    if (version) store(KEY.version, version);
    this.bNeedRestart = true;
  }

  /** Starts the game once, or restarts it after a patch. `info` may know the version if the device remembers none. */
  private startGame(info?: PatchInfo) {
    if (this.bGameStarted) return Logger.warn('vUpdataerSceneBase.startGame already started!');
    this.bGameStarted = true;
    this.timeLimit?.stop();
    this.request.offAll();
    if (info) {
      UpdaterScript.GAME_VERSION = storage.getItem(KEY.version) || info.VERSION || '';
      store(KEY.version, UpdaterScript.GAME_VERSION);
    }
    if (!this.bNeedRestart) return this.notice('ENTER_NEXT_SCENE');
    store(KEY.skipLogo, 'true');
    mgrSound.stopAll();
    native?.reload();
  }
}

registry.UpdaterScript = UpdaterScript;
declare module '../../core/registry' {
  interface Registry {
    UpdaterScript: typeof UpdaterScript;
  }
}

const isSame = (bytes: Uint8Array | null, patch: Patch) => !!bytes && sha256(bytes) === patch.sha256;

/** Reads patch information; returns null if the text contains none. */
function parse(text: string): PatchInfo | null {
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' ? (value as PatchInfo) : null;
  } catch {
    return null;
  }
}
