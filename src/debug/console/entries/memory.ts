/** What the console can do with pools, caches and figures. */
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import { loader, Prefab } from '../../../platform';
import { Spine } from '../../../ui/spine/Spine';
import type { DebugMain } from '../DebugMain';

const FIGURE = 'q_kunwangzi';
/** Figures are placed within this many pixels of the top left corner. */
const RANGE = 512;
const SETTINGS_VIEW = 'res/ui/PanelSetting.json';

export function showSpineCache() {
  Logger.log(Spine.allTemplets);
  Logger.log(loader.urls);
}
export function preloadFigure() {
  const file = db.get_spine_db(FIGURE)?.skeletonData;
  if (file) Spine.preload(file, () => Logger.log('callback'));
}
export function addFigure({ node, spines }: DebugMain) {
  const figure = _G.poolManager.get(Spine, FIGURE);
  figure.setParent(node);
  figure.setPosition(Mathf.random(RANGE), Mathf.random(RANGE));
  spines.push(figure);
}

/** The pool now frees views by itself; this forgets all of them at once. */
export function forgetViews() {
  Logger.log(loader.getRes(SETTINGS_VIEW));
  Logger.error('这段调试代码已失效');
  for (const url of loader.urls) {
    if (!(loader.getRes(url) instanceof Prefab)) continue;
    Logger.log('found prefab', url);
    loader.clearRes(url);
  }
}
