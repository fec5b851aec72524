/** The rankings: three champions on the podium, the board below them, and the player's own place. */
import {
  box,
  button,
  called,
  group,
  image,
  label,
  list,
  middle,
  panel,
  ribbon,
  root,
  roundButton,
  row,
  sprite,
  tab,
  tabs,
} from '../../kit';

const STEP_WIDTH = 172;
/** Where the podium stands, and how far its steps overlap the frame of the board. */
const GROUND = 424;
const HEAD = 112;
const CROWN = 160;

/** A champion on her step. The name stands on a plate at her feet. */
function champion(place: 1 | 2 | 3, x: number, stepHeight: number) {
  const top = GROUND - stepHeight - HEAD - 22;
  const centre = STEP_WIDTH / 2;
  return box({ name: `rank${place}`, x: x - centre, y: top, width: STEP_WIDTH, height: GROUND - top }, [
    image(`res/ui/rank/podium_${place}.png`, { y: HEAD + 22 }),
    called('head', sprite(HEAD, HEAD, { x: centre - HEAD / 2, y: 24 })),
    image(`res/ui/rank/crown_${place}.png`, { x: centre - CROWN / 2, y: -6 }),
    panel('pill', { x: 16, y: HEAD + 48, width: STEP_WIDTH - 32, height: 36 }),
    called('name', label('', 'count', STEP_WIDTH - 48, { x: 24, y: HEAD + 50, height: 30 })),
  ]);
}

export default root([
  // It hangs from the upper edge, as the podium does. The highest screens show 50 pixels above the panel.
  image('res/ui/bg/rank_bg.jpg', { centerX: 0, top: -50 }),
  group({ centerX: 0, top: 0 }, [champion(2, -180, 172), champion(3, 180, 152), champion(1, 0, 206)]),
  panel('dialog', { width: 548, centerX: 0, top: GROUND + 34, bottom: 112, height: 454 }, [
    list('scroll', 496, 400, { x: 26, cell: [496, 88], top: 34, bottom: 24 }),
  ]),
  group({ centerX: 0, top: GROUND + 4 }, [
    tabs(
      row({ gap: 12, x: -246 }, [
        tab('对战', 156, { name: 'toggle0' }),
        tab('等级', 156, { name: 'toggle1' }),
        tab('周赛', 156, { name: 'toggle2', isChecked: true }),
      ]),
    ),
  ]),
  box({ width: 250, height: 78, centerX: 0, top: 8 }, [ribbon('排行榜', { width: 250 })]),
  group({ left: 48, top: 48 }, [roundButton('back', { name: 'btnClose' })]),
  group({ centerX: 0, bottom: 56 }, [
    panel('pill', { name: 'myRankItem', x: -268, y: -28, width: 300, height: 56 }, [
      called('name', label('', 'name', 280, { x: 10, y: 8, height: 40, fontSize: 23 })),
    ]),
    button('拜访冠军', { name: 'buttonHuDong', ...middle, x: 156, width: 224 }),
  ]),
]);
