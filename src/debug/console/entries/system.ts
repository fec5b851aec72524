/*
 * Builds the red entries that act on the game as a whole: its clock, save record, configuration
 * and debugging tools. Simple ones call a tool or open a debug panel. Moving the clock and
 * collecting shader variants take several steps whose order matters, so they have functions of
 * their own.
 */
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { DAY } from '../../../core/tools/seconds';
import { mgrAlert } from '../../../hub/mgrAlert';
import { debugTools } from '../../../platform';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { type ConsoleEntry, direct } from '../ConsoleEntry';
import { ShaderVariantCollecter } from '../checks/ShaderVariantCollecter';
import { VerifyCfg } from '../checks/VerifyCfg';
import { SAVED } from '../saved';
import { updateCfg } from '../updateCfg';

/** Moves the clock to the next day. A save record cannot go back in time, so the next start uses a new one. */
function advanceDay() {
  // Builds on the saved offset, so days add up. With one day already saved, a press stores 2 *
  // DAY, and the message divides by DAY again and shows 2.
  const offset = FileRecord.getData(SAVED.key_time_offset) + DAY;
  Timer.setTimeOffset(offset);
  FileRecord.setData(SAVED.key_time_offset, offset);
  mgrAlert.alertText(`加快${Math.round(offset / DAY)}天`);
  mgrAlert.alertText('加快后时间计算不可逆，为避免错误，会强行清除存档!');
  // This makes the game check the clock.
  _G.sendMsg('SYS_SHOW');
  FileRecord.deletAllData(false);
}

/** Loads every model and effect, so nothing else may show 3D. */
function collectShaderVariants() {
  // Both layers are emptied before the collector starts. The list of panels printed after that
  // shows what is still open.
  mgrPanel.closeLayer(PANEL_LAYER.UI);
  mgrPanel.closeLayer(PANEL_LAYER.DIALOG);
  mgrPanel.debugPanels();
  new ShaderVariantCollecter().start();
}

const entries: readonly ConsoleEntry[] = [
  { caption: 'Stat面板', stays: true, run: () => debugTools.showStatistics() },
  { caption: 'DebugPnl', run: () => debugTools.showPanel() },
  { caption: '删除存档', run: () => FileRecord.deletAllData(false) },
  { caption: '验证数据', run: () => VerifyCfg.verifyAll() },
  { caption: 'spine动画', run: direct('DebugSpine') },
  { caption: '特效', run: direct('DebugEffect') },
  { caption: '加快一天', run: advanceDay },
  { caption: '任务', run: direct('DebugQuest') },
  { caption: '物品', run: direct('DebugItem') },
  { caption: '更新配置', run: updateCfg },
  { caption: '重置广告次数', run: () => mgrAdv.resetAllCount() },
  { caption: '遍历变体', run: collectShaderVariants },
  { caption: 'bezier', run: direct('DebugBezier') },
  { caption: 'DrawLine', run: direct('DebugDrawLine') },
];

/**
 * Each row is copied and coloured last, so red wins over any colour that a row might bring along.
 */
export const systemEntries: readonly ConsoleEntry[] = entries.map((entry) => ({ ...entry, color: '#ff0000' }));
