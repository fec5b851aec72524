/** The steps that start the game, one after the other. */
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { isDeveloper } from '../../core/isDeveloper';
import { LOG_LEVEL, Logger } from '../../core/Logger';
import { keepForGood } from '../../core/load/freshness';
import { mgrRes } from '../../core/load/mgrRes';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { MODEL_DB_ID } from '../../data/constants/resourceIds';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { CfgLoader, TABLES_FILE } from '../../data/tables/CfgLoader';
import { db } from '../../data/tables/db';
import { isMakeupOnly } from '../../data/tables/editions';
import { NetworkNotice } from '../../hub/alerts/NetworkNotice';
import { mgrGame } from '../../hub/game/mgrGame';
import { loader as fileLoader, type ResourceRequest, stage, Text } from '../../platform';
import { mgrNative } from '../../sdk/bridge/mgrNative';
import { SDKBridge } from '../../sdk/bridge/SDKBridge';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrSdk } from '../../services/channel/mgrSdk';
import { ViewBase } from '../../ui/base/ViewBase';
import { PanelPanelLoading } from '../../ui/loading/PanelPanelLoading';
import { mgrLoader } from '../mgrLoader';
import { PreloadAllResource_Laya240 } from '../preload/PreloadAllResource_Laya240';
import { askForRecord } from './askForRecord';
import { openFirstPanel } from './firstPanel';
import { applyMemorySwitches, watchMemory } from './pools';
import { waitUntil } from './waitUntil';

interface Step {
  /** Runs the step, which must call `next` when it has finished. It may report its progress to the loader. */
  readonly run: (next: Done, loader: ResLoader) => void;
  /** How much the step counts in the total progress. */
  readonly weight: number;
}

/** The steps in order. `initMsg` makes the scene listen to its messages. */
export const startSteps = (initMsg: Done): readonly Step[] => [
  { run: initNative, weight: 1 },
  { run: atOnce(initMsg), weight: 1 },
  { run: atOnce(() => mgrSdk.onload()), weight: 1 },
  { run: atOnce(initGameSetting), weight: 1 },
  { run: initGameCfg, weight: 1 },
  { run: atOnce(initBaseModule), weight: 1 },
  { run: initSdk, weight: 1 },
  { run: preload, weight: 200 },
  { run: atOnce(initAfterGetCop), weight: 1 },
  { run: initBaseRes, weight: 6 },
  { run: initManager, weight: 1 },
  { run: atOnce(applyMemorySwitches), weight: 1 },
  { run: atOnce(watchMemory), weight: 1 },
  { run: atOnce(initRole), weight: 1 },
  { run: initWorld, weight: 1 },
  { run: openPanel, weight: 6 },
];
function atOnce(call: Done): Step['run'] {
  return (next) => {
    call();
    next();
  };
}

function initNative(next: Done) {
  SDKBridge.init();
  waitUntil('isAllowStartGame', () => mgrNative.isAllowStartGame(), next);
}

const CLICK_SOUND = 'zlvsd_01';
/** The caller for which the key listeners are registered. */
const keys = {};

function initGameSetting() {
  stage.on('keydown', keys, (key) => {
    _G.sendMsg('SYS_KEY_DOWN', key);
    // Only developers get the debugging keys, because children press all keys at once.
    if (!isDeveloper()) return;
    registry.DebugKeyDown?.onKeyDown(key);
    PreloadAllResource_Laya240.onKeyDown(key);
  });
  stage.on('keyup', keys, (key) => _G.sendMsg('SYS_KEY_UP', key));
  ViewBase.setClickSound(CLICK_SOUND, CLICK_SOUND);
  Text.loadBitmapFont = (url) => mgrRes.loadBmfontWithText(url);
}

/** Loads the tables. Nothing works without them, so if this fails, the player is asked to try again. */
function initGameCfg(next: Done) {
  CfgLoader.init((isLoaded) => {
    if (isLoaded) return next();
    const notice = new NetworkNotice('retry', () => initGameCfg(next));
    mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(notice);
  });
}

function initBaseModule() {
  FileRecord.init();
  markIrreplaceable();
}
/** These models must load: without them there is no doll or no bedroom. */
function markIrreplaceable() {
  const { body, face, MainScene } = MODEL_DB_ID;
  for (const id of [body, face, MainScene]) {
    const row = db.get_model_db(id);
    if (row) fileLoader.irreplaceable.add(row.resPath);
  }
}

/** The channel sends its parameters, then its copy of the player's record. */
function initSdk(next: Done) {
  mgrAdv.setNativeUi('PanelNativeAdv', null, 'PanelNativeBanner');
  mgrSdk.start();
  mgrSdk.setVersion();
  waitUntil(
    'isChnResult',
    () => mgrSdk.isChnResult,
    () => askForRecord(next),
  );
}

/**
 * Requests the files of all steps up to the title. If each step requested its own, each would wait for a slow
 * connection again.
 */
export function askForFiles() {
  fileLoader.loadAll([{ url: TABLES_FILE, type: 'buffer' }, ...BASE_FILES, TITLE]);
}

/**
 * Loads the files of the next steps. If the channel wants all files of a first game in advance, they load at the same
 * time.
 */
function preload(next: Done, loader: ResLoader) {
  const report = (progress: number) => loader.setCallProgress(progress);
  const soon = new ResLoader('soon');
  soon.add([...BASE_FILES, TITLE]);
  if (mgrSdk.b_pre_load_res) PreloadAllResource_Laya240.preLoadRes(next, report);
  else {
    Logger.log('---> 跳过资源预加载.');
    soon.setLoadingCallback(() => next(), report);
  }
  soon.loadAll();
}

function initAfterGetCop() {
  Logger.log('---> db.cop.isDebugMode:', db.cop.isDebugMode);
  Logger.logLevel = isDeveloper() ? LOG_LEVEL.everything : LOG_LEVEL.errors;
}

/** Statistics event: the base files start to load. */
const LOADS_BASE = 1001;
/**
 * What the first screens need at once. Code reads these from the cache without loading them, so they are never freed.
 */
const BASE_FILES: readonly ResourceRequest[] = [
  { url: 'res/singleColor.png', type: 'image' },
  { url: 'res/cfg/3dConfig.txt', type: 'buffer' },
  { url: 'res/cfg/paintData.txt', type: 'buffer' },
  { url: 'res/cfg/shaderVariant.txt', type: 'buffer' },
  { url: 'res/texture/sf_noise_clouds_01.png', type: 'texture2D' },
  { url: 'res/ui/PanelGameLoading1.json', type: 'prefab' },
];
const TITLE: ResourceRequest = { url: 'res/ui/PanelSplash.json', type: 'prefab' };

function initBaseRes(next: Done, loader: ResLoader) {
  GameStatistics.statisCommonEvent(LOADS_BASE);
  const files = new ResLoader('BaseRes');
  files.add(BASE_FILES);
  files.setParent(loader);
  files.setLoadingCallback(() => {
    for (const { url } of BASE_FILES) keepForGood(url);
    next();
  });
  files.loadAll();
}

function initManager(next: Done) {
  mgrLoader.onload(() => next());
}

/** The game with makeup only has no contracts. */
function initRole() {
  if (isMakeupOnly()) mgrGame.contractIndex = 1;
}

/** Loads the title, so that it is ready when the loading screen closes. */
function initWorld(next: Done) {
  const title = new ResLoader('PanelSplash');
  title.add(TITLE);
  title.setLoadingCallback(() => {
    PanelPanelLoading.keepInMemory();
    next();
  });
  title.loadAll();
}

/** Statistics event: the start has reached its last step. */
const OPENS_FIRST_PANEL = 1002;

function openPanel(next: Done, loader: ResLoader) {
  GameStatistics.statisCommonEvent(OPENS_FIRST_PANEL);
  openFirstPanel(next, loader);
}
