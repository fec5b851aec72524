/*
 * Builds the blue entries for the larger parts of the game. Most of them open a panel, either a
 * debugging tool or a screen of the game itself. The others change the running game at once: they
 * switch the display of painting, hand out parts or show effects and models. The rows are written
 * without a colour and get it in one pass at the end.
 */
import { allParts } from '../../../avatar/parts/outfits';
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { Timer } from '../../../core/Timer';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { GModel } from '../../../render/models/GModel';
import { RenderMask } from '../../../render/paint/RenderMask';
import { toggleGuides } from '../../../services/channel/toggleGuides';
import { type ConsoleEntry, direct, loading } from '../ConsoleEntry';

const EFFECT_SECONDS = 5;
const MODEL_SECONDS = 1;

function togglePaintDebug() {
  RenderMask.debug = !RenderMask.debug;
  mgrAlert.alertText(`涂抹debug=${RenderMask.debug}`);
}

function ownAllParts() {
  for (const id of allParts()) {
    // Parts that are already owned are skipped, so a second run does not raise any amount.
    if (!models.mItem.isOwned(id)) models.mItem.addItem(id, 1);
  }
}

/** Shows every effect and every model of the game once, so that each material and shader is compiled. */
function showEverything() {
  const middle = _G.center;
  for (const id of Object.keys(db.get_effect_db_map())) mgrAlert.playParticleEffect(id, middle, EFFECT_SECONDS);
  for (const { id, type } of Object.values(db.get_model_db_map())) {
    // Only rows of type 0 are shown as a GModel; rows of other types are passed over.
    if (type !== 0) continue;
    const model = _G.poolManager.get(GModel, id);
    model.setParent(_G.effectScene!.root);
    // The time counts from the moment the model has loaded, so a slow one is still shown for its
    // full second before it returns to the pool.
    model.callIfLoaded(() => Timer.callLater(MODEL_SECONDS, () => _G.poolManager.put(model)));
  }
}

const entries: readonly ConsoleEntry[] = [
  { caption: '引导', run: direct('DebugGuide') },
  { caption: '跳过引导', run: toggleGuides },
  { caption: '涂抹测试', run: direct('DebugDraw') },
  { caption: '涂抹DEBUG', stays: true, run: togglePaintDebug },
  { caption: '编辑材质', run: direct('DebugCartoonMat') },
  { caption: '动态骨骼', run: direct('DebugDynamicBone') },
  { caption: '所有部件', run: ownAllParts },
  { caption: '编shader', run: showEverything },
  { caption: '编辑娃娃屋', run: () => mgrPanel.openPanelWithSingleton('EditorRoleHouse') },
  { caption: '离线奖励', stays: true, run: loading('PanelOffline') },
  { caption: '护肤', stays: true, run: loading('PanelSkincare') },
  { caption: '外出', stays: true, run: loading('PanelOutside') },
  { caption: '游戏', stays: true, run: loading('PanelInside') },
];

/**
 * The colour comes after the spread, so it would replace one set in a row. The rows themselves
 * stay unchanged, because each is copied.
 */
export const moduleEntries: readonly ConsoleEntry[] = entries.map((entry) => ({ ...entry, color: '#0000ff' }));
