/** The look of the developers' editors: quiet plates on a dark desk, so that the game behind them stays brighter. */
import { tones } from '../../kit/theme/color';
import type { Picture } from '../picture';
import { box, line } from '../svg';

const plate = (name: string, fill: string, edge: string): Picture => ({
  path: `res/debug/${name}.png`,
  width: 24,
  height: 24,
  grid: [6, 6, 6, 6],
  draw: () => box(0.75, 0.75, 22.5, 22.5, 5, { fill, stroke: edge, 'stroke-width': 1.5 }),
});
const tick = (name: string, isOn: boolean): Picture => ({
  path: `res/debug/${name}.png`,
  width: 26,
  height: 26,
  draw: () =>
    box(2, 2, 22, 22, 6, {
      fill: isOn ? tones.mint.deep : '#241c40',
      stroke: isOn ? tones.mint.light : '#8d7fc4',
      'stroke-width': 2,
    }) + (isOn ? line('M7.5,13.5 L11.5,17.5 L18.5,9', '#fff', 3) : ''),
});

/** The empty box of a check box, whose tick is dark. */
const emptyBox: Picture = {
  path: 'res/debug/checkbox.png',
  width: 26,
  height: 26,
  draw: () => box(2, 2, 22, 22, 6, { fill: '#ffffff', stroke: '#8d7fc4', 'stroke-width': 2 }),
};

export default [
  plate('c2_png', '#3b3163', '#5a4d8c'),
  plate('c1_png', '#7257c9', '#d9ccff'),
  plate('btn01', '#56468f', '#9d8bdd'),
  plate('btn02', '#a83f78', '#ffa9d2'),
  plate('field', '#17112c', '#8d7fc4'),
  plate('hslider', '#8d7fc4', '#d9ccff'),
  emptyBox,
  plate('desk', '#241c40f2', '#3b3163'),
  tick('check_on', true),
  tick('check_off', false),
] satisfies Picture[];
