/**
 * What a new player sees after the title, for channels that want it loaded in advance: the choice of her doll. In debug
 * mode Ctrl+P records such a list.
 */
import { LOG_TYPES, type ResLog } from '../../../src/start/preload/resLog';

const view = LOG_TYPES.indexOf('prefab');
const picture = LOG_TYPES.indexOf('image');

const seven = [0, 1, 2, 3, 4, 5, 6];
const pictures = [
  ...['bg.jpg', 'title.png', 'petal_light.png'].map((name) => `ui/pnl_contract_init/${name}`),
  ...seven.map((doll) => `ui/pnl_contract_init/petal_${doll}.png`),
  ...seven.map((doll) => `icon/character/${doll}.png`),
];

export default {
  ver: 1,
  res_log: [
    { url: 'res/ui/PanelContractInit.json', type: view },
    ...pictures.map((name) => ({ url: `res/${name}`, type: picture })),
  ],
} satisfies ResLog;
