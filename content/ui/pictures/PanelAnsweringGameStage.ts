/** The picture fills the screen. The question is above it, the hint and the back button are at its edges. */
import {
  asWideAsText,
  atEdge,
  backButton,
  box,
  button,
  group,
  hidden,
  icon,
  image,
  label,
  middle,
  middleRow,
  panel,
  root,
  sprite,
} from '../../kit';
import { energy, HEART } from './hearts';

/** Labels that are as wide as their texts, so that they are in the middle together. */
const word = (name: string) => asWideAsText(label('', 'name', 180, { name, height: 38, fontSize: 25 }));

export default root([
  group({ name: 'nodeCenter', centerX: 0, centerY: 0 }),
  group({ centerX: 0, top: 0 }, [
    panel('pill', { x: -190, y: 26, width: 260, height: 48 }),
    middleRow({ name: 'layoutStageName', gap: 10, x: -60, y: 31 }, [
      word('labelStageShortName'),
      word('labelStageName'),
    ]),
    middleRow({ name: 'layoutProgress', gap: 0, y: 88 }, []),
    panel('card', { x: -264, y: 132, width: 528, height: 84 }, [
      image(icon('star'), { name: 'imageQuestion', width: 80, height: 80, x: 46, y: 42, ...middle }),
      label('', 'name', 424, {
        name: 'labelQuestion',
        x: 304,
        y: 41,
        height: 62,
        fontSize: 27,
        wordWrap: true,
        ...middle,
      }),
    ]),
  ]),
  energy,
  group({ right: 0, top: 0 }, [
    hidden(
      box({ name: 'nodeEnergyChange', width: 90, height: 40, x: -140, y: 70 }, [
        image(HEART, { width: 36, height: 36 }),
        label('', 'onNight', 60, { name: 'labelEnergyChange', x: 34, height: 38 }),
      ]),
    ),
  ]),
  backButton({ y: 52 }),
  atEdge('nodeTips', { centerX: 0, bottom: 0 }, [
    button('提示', { name: 'buttonTips', sign: 'video', width: 190, y: -56 }),
  ]),
  group({ right: 0, bottom: 0 }, [hidden(sprite(76, 76, { name: 'gameIcon', x: -88, y: -92 }))]),
]);
