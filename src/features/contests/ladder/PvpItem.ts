/*
 * Draws one match as a plate with a face on it and its number below; PanelPvp creates the items
 * once and later only calls setState to change the pictures.
 */
import { Label, Sprite } from '../../../platform';
import { MATCH, type MatchState } from './saved';

const FOLDER = 'res/ui/pnl_pvp';
const SIZE = { width: 106, height: 138 };
const LOOKS = {
  [MATCH.next]: { plate: 'stage_on', face: '' },
  [MATCH.won]: { plate: 'stage_on', face: 'face_win' },
  [MATCH.lost]: { plate: 'stage_on', face: 'face_lose' },
} as const;
const NOT_PLAYED = { plate: 'stage_off', face: '' } as const;

/** A match of the series: a mirror that shows its result. */
export class PvpItem extends Sprite {
  private readonly face = this.addChild(new Sprite());

  constructor(index: number) {
    super();
    // With the pivot in the middle, pos sets the centre. In the grid of PanelPvp, 140 by 144, this
    // leaves gaps of 34 and 6 between plates.
    Object.assign(this, SIZE, { pivotX: SIZE.width / 2, pivotY: SIZE.height / 2 });
    this.face.pos(24, 32);
    const ink = { font: 'GameDigits,GameTitle', fontSize: 23, color: '#ff51ac', stroke: 2, strokeColor: '#ffffff' };
    // The index counts from 0 and the label from 1, so index 0 reads 第1场.
    const text = `第${index + 1}场`;
    this.addChild(Object.assign(new Label(), ink, { x: 23, y: 85, width: 60, align: 'center', text }));
  }

  /** Without a state, the match has not been played yet. */
  setState(state?: MatchState) {
    const { plate, face } = state ? LOOKS[state] : NOT_PLAYED;
    this.loadImage(`${FOLDER}/${plate}.png`);
    this.face.loadImage(face && `${FOLDER}/${face}.png`);
  }
}
