import type { PanelContexts } from '../../../contracts/panels';
import { scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ColorFilter, Image, type Sprite } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import type { GameFindMapRow, GameFindStageRow } from '../../../tables/arcade';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addMaskFilter, removeColorMaskFilter } from '../../../ui/helper/pictures';
import { moveNodeToNodeByKeepPos } from '../../../ui/helper/places';

const MAPS = 3;
const STAGES = 6;
const CLUES = [0, 1, 2];
const OTHER_GAMES = { slot: 3, height: 148 };
const FLIGHT = 0.5;

const NODES = {
  cc_bg: 'Sprite',
  cc_nodeItems: 'Sprite',
  cc_nodeAnswers: 'Sprite',
  ...numbered('cc_imageAnswer', [1, 2, 3], 'Sprite'),
  cc_btnClose: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
} as const;

/** Three clues hide as shadows among the things in a place. When all are found, the player may say who took the key. */
export class PanelGameFind extends withNodes(PanelBase<PanelContexts['PanelGameFind'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  private map: GameFindMapRow | null = null;
  private stage: GameFindStageRow | null = null;
  /** The clues that are still hidden. */
  private readonly findItems = new Map<number, Sprite>();
  /** Where each clue goes. */
  private readonly answerItems = new Map<number, Sprite>();
  private findCount = 0;

  override buildUi() {
    this.registerMsg({ GAME_FIND_CLOSE: () => this.close(), GAME_FIND_RESTART: () => this.restart() });
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    const maps = db.get_game_find_map_db_map();
    const stages = db.get_game_find_stage_db_map();
    const { mapId = -1, stageId = -1 } = this.context ?? {};
    this.map = maps[mapId] ?? maps[Mathf.random(MAPS) - 1] ?? null;
    this.stage = stages[stageId] ?? stages[Mathf.random(STAGES) - 1] ?? null;
    if (this.map && this.stage) this.showScene(this.map, this.stage);
  }
  override regGuide() {
    this.scheduleOnce(0, () => {
      if (this.stage) mgrGuide.dispatchGuide('ENTER_GAME_FIND');
    });
  }

  private showScene(map: GameFindMapRow, stage: GameFindStageRow) {
    this.bg.loadImage(map.bgUrl);
    const hidingPlaces = randomGotArrayDatas([...map.itemUrls.keys()], CLUES.length);
    for (const [place, url] of map.itemUrls.entries()) {
      const clue = hidingPlaces.indexOf(place);
      if (clue >= 0) this.hideClue(clue, this.put(stage.itemUrls[clue]!, map, place), map.colorFilter);
      else if (url) this.put(url, map, place, map.scales[place]);
    }
    const slots = [this.imageAnswer1, this.imageAnswer2, this.imageAnswer3];
    for (const [slot, clue] of randomGotArrayDatas(CLUES, CLUES.length).entries()) {
      const answer = slots[slot]!;
      answer.loadImage(stage.itemUrls[clue]);
      addMaskFilter(answer);
      this.answerItems.set(clue, answer);
    }
  }
  private put(url: string, { itemPosXs, itemPosYs }: GameFindMapRow, place: number, scale = 1) {
    const item = Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5, ...scaleTo(scale) });
    item.loadImage(url);
    item.pos(itemPosXs[place] ?? 0, itemPosYs[place] ?? 0);
    return this.nodeItems.addChild(item);
  }
  /** Shows the clue as a flat shape in the colour of the shadows. */
  private hideClue(clue: number, item: Sprite, color: string) {
    const tint = Number.parseInt(color.slice(1), 16);
    const shadow = new ColorFilter().adjustBrightness(-100).color(tint >> 16, (tint >> 8) & 255, tint & 255);
    Object.assign(item, { alpha: 0.9, filters: [shadow], name: `clue${clue}` });
    item.on('click', this, () => this.find(clue));
    this.findItems.set(clue, item);
  }

  /** Finds a clue. Each counts once, however often it is tapped while it flies. */
  private find(clue: number) {
    const item = this.findItems.get(clue);
    if (!item) return;
    this.findItems.delete(clue);
    mgrSound.playSound('zlvsd_02');
    const answer = this.answerItems.get(clue)!;
    moveNodeToNodeByKeepPos(item, this.nodeAnswers);
    tween(item)
      .to(FLIGHT, { x: answer.x, y: answer.y })
      .call(() => {
        item.visible = false;
        removeColorMaskFilter(answer);
        this.findCount += 1;
        if (this.findCount === CLUES.length) this.askWhoItWas();
      })
      .start();
  }
  private askWhoItWas() {
    if (!this.isClosing) mgrAlert.openPanelLoading('PanelGameFindRoleSelect', { stageId: this.stage!.id });
  }

  private restart() {
    if (!this.map || !this.stage) return;
    mgrAlert.openGameLoading('PanelGameFind', { mapId: this.map.id, stageId: this.stage.id }, () => this.close());
  }
  on_click_btnClose() {
    this.close();
  }
}
