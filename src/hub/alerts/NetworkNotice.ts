import type { Done } from '../../contracts/shared';
import { Mathf } from '../../core/tools/Mathf';
import { Sprite, stage, Text } from '../../platform';

/** What the player is asked to do. The page's own font contains all characters of this file. */
const ADVICE = {
  retry: { words: '请检查网络后重试', button: '重试' },
  restart: { words: '请检查网络并重启游戏……', button: '退出' },
};
const HEADING = '网络可能出问题了';
const FONT = 'GameText, PageText';

/** The colours of the game's dialogs. */
const COLOR = {
  mask: '#43288ab3',
  paper: '#fffafd',
  frame: '#b9a0f6',
  frameLine: '#6748ae',
  ink: '#5d3a70',
  inkSoft: '#8a6b9e',
  pink: '#ff8dbf',
  pinkLight: '#ffc9e1',
  pinkDeep: '#f0609f',
  pinkLine: '#b43a78',
  white: '#ffffff',
};

const CARD = { width: 440, height: 310, top: -160 };
const BUTTON = { width: 200, height: 72 };

/** Covers the screen when a file fails to load. It is drawn without any files, because these may not load either. */
export class NetworkNotice extends Sprite {
  constructor(advice: keyof typeof ADVICE, onClick: Done) {
    super();
    const { width, height } = stage;
    Object.assign(this, { name: 'NetworkNotice', width, height, mouseEnabled: true });
    this.graphics.drawRect(0, 0, width, height, COLOR.mask);

    const card = this.addChild(makeCard());
    card.pos(width / 2, height / 2);
    card.addChild(makeBadge()).pos(0, CARD.top);
    card.addChild(makeLine(HEADING, 36, COLOR.ink)).pos(0, -56);
    card.addChild(makeLine(ADVICE[advice].words, 26, COLOR.inkSoft)).pos(0, -4);

    const button = card.addChild(makeButton(ADVICE[advice].button));
    button.pos(0, 80);
    button.on('click', this, () => {
      this.destroy();
      onClick();
    });
  }
}

function makeCard() {
  const { width, height, top } = CARD;
  const card = new Sprite();
  card.graphics.drawRoundRect(-width / 2, top, width, height, 44, COLOR.frame, COLOR.frameLine, 3);
  card.graphics.drawRoundRect(-width / 2 + 12, top + 12, width - 24, height - 24, 33, COLOR.paper);
  return card;
}

/** The sign for a wireless network on a pink disc. */
function makeBadge() {
  const badge = new Sprite();
  badge.graphics.drawCircle(0, 0, 62, COLOR.white, COLOR.frameLine, 3);
  badge.graphics.drawCircle(0, 0, 53, COLOR.pink);
  badge.graphics.drawCircle(0, 24, 7, COLOR.white);
  for (const radius of [22, 40]) {
    const points: number[] = [];
    for (let angle = -45; angle <= 45; angle += 5) {
      const radians = angle * Mathf.Deg2Rad;
      points.push(radius * Math.sin(radians), 20 - radius * Math.cos(radians));
    }
    badge.graphics.drawLines(points, COLOR.white, 9);
  }
  return badge;
}

function makeButton(text: string) {
  const { width, height } = BUTTON;
  const button = Object.assign(new Sprite(), { name: 'button', width, height, pivotX: width / 2, pivotY: height / 2 });
  button.graphics.drawRoundRect(0, 0, width, height, height / 2, COLOR.pinkDeep, COLOR.pinkLine, 3);
  button.graphics.drawRoundRect(3, 3, width - 6, height - 13, height / 2, COLOR.pink);
  button.graphics.drawRoundRect(26, 8, width - 52, 10, 5, COLOR.pinkLight);
  const label = button.addChild(makeLine(text, 32, COLOR.white));
  Object.assign(label, { x: width / 2, y: height / 2 - 2, stroke: 4, strokeColor: COLOR.pinkLine });
  return button;
}

/** One line of text, placed by its middle. */
function makeLine(text: string, fontSize: number, color: string) {
  const box = { width: CARD.width, height: 60, pivotX: CARD.width / 2, pivotY: 30, align: 'center', valign: 'middle' };
  return Object.assign(new Text(), { text, font: FONT, fontSize, color }, box);
}
