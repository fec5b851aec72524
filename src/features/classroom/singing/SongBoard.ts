import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { clearTween, numberTo, OPTION, PROP, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import type { ParticleNode } from '../../../render/models/ParticleNode';
import type { CourseMusicSongRow } from '../../../tables/classroom';
import { playTurning } from '../../../ui/effects/loops';
import { slideMark } from '../slideMark';
import type { CourseMusicRoleItem } from './CourseMusicRoleItem';
import type { PanelCourseMusic } from './PanelCourseMusic';

const MUSIC_LINE: EffectId = '300';
const LIGHT: EffectId = '302';
/** How far the board moves to be below the screen. */
const OUTSIDE = 500;
/** How many seconds the record takes to turn once. */
const RECORD_TURN = 3;
/** The proposed mark is between these. */
const PROPOSED = { from: 30, to: 70 };

/** The board that shows who sings what. Its record turns during the song, and the player sets the mark on its scale. */
export class SongBoard {
  /** True while the board moves. Its buttons don't react then. */
  isMoving = false;
  private effects: ParticleNode[] = [];

  constructor(private readonly panel: PanelCourseMusic) {
    slideMark(panel.nodeSlidingBlock, panel.nodeScore, (mark) => {
      panel.labelScore.text = `${mark}`;
    });
  }

  fill(singer: CourseMusicRoleItem, song: CourseMusicSongRow) {
    const { panel } = this;
    panel.imageIcon.loadImage(singer.row?.icon);
    panel.labelName.text = singer.row?.name ?? '';
    panel.labelCourseName.text = '歌唱课';
    Object.assign(panel.labelScore, { text: '', visible: false });
    panel.spriteMusic.rotation = 0;
    panel.spriteMusic.loadImage(song.cdBgUrl);
    panel.labelSongName.text = `《${song.name}》`;
  }
  showControls({ start = false, ad = false, score = false, result = false }) {
    const { panel } = this;
    panel.buttonStart.node.visible = start;
    panel.nodeAd.visible = ad;
    panel.nodeScore.visible = score;
    panel.buttonScoreSure.node.visible = score;
    panel.nodeResult.visible = result;
  }

  slideIn(controls: { start?: boolean; ad?: boolean }) {
    this.showControls(controls);
    Object.assign(this.panel.nodeInfo, { visible: true, y: OUTSIDE });
    this.move(0, OPTION.BACK_OUT);
  }
  slideOut() {
    this.move(OUTSIDE, OPTION.BACK_IN, () => {
      this.panel.nodeInfo.visible = false;
    });
  }
  private move(y: number, easing: typeof OPTION.BACK_IN | typeof OPTION.BACK_OUT, done: Done = () => {}) {
    this.isMoving = true;
    const end = () => {
      this.isMoving = false;
      done();
    };
    tween(this.panel.nodeInfo, true).to(0.5, { y }, easing).call(end).start();
  }

  playRecord() {
    const { panel } = this;
    this.endEffects();
    this.showSong(true);
    this.effects = [
      panel.addParticle(MUSIC_LINE, panel.spriteMusicLineAniNode),
      panel.addParticle(LIGHT, panel.spriteLight),
    ];
    clearTween(panel.spriteMusic);
    playTurning(panel.spriteMusic, RECORD_TURN);
  }
  stopRecord() {
    clearTween(this.panel.spriteMusic);
    this.endEffects();
    this.showSong(false);
  }
  private endEffects() {
    for (const effect of this.effects) effect.destroy();
    this.effects = [];
  }
  /** During a song, flying notes replace the drawn ones, and a light falls on the singer. */
  private showSong(isOn: boolean) {
    const { spriteMusic1, spriteMusic2, spriteLight } = this.panel;
    for (const note of [spriteMusic1, spriteMusic2]) note.visible = !isOn;
    spriteLight.visible = isOn;
  }

  /** Proposes a mark, which the player can change. The mark is only shown: nothing depends on it. */
  proposeMark() {
    this.showControls({ score: true });
    const proposed = Mathf.random(PROPOSED.from, PROPOSED.to);
    const { labelScore, nodeScore, nodeSlidingBlock, buttonScoreSure } = this.panel;
    labelScore.visible = true;
    for (const node of [nodeSlidingBlock, buttonScoreSure.node]) Object.assign(node, PROP.SCALE0);
    tween(labelScore, true)
      .then(numberTo(1, 0, proposed, (value) => `${Math.round(value)}`))
      .call(() => {
        nodeSlidingBlock.x = (proposed / 100) * nodeScore.width;
        for (const node of [nodeSlidingBlock, buttonScoreSure.node]) tween(node).to(0.3, PROP.SCALE1).start();
      })
      .start();
  }
}
