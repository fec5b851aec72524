/**
 * The files that a first game loads, for channels that want them loaded in advance. In debug mode Ctrl+P records such a
 * list.
 */
import { LOG_TYPES, type ResLog } from '../../../src/start/preload/resLog';

const view = LOG_TYPES.indexOf('prefab');
const text = LOG_TYPES.indexOf('text');
const picture = LOG_TYPES.indexOf('image');

const views = ['PanelSplash', 'PanelGameLoading1', 'PanelDialog', 'PanelReconnectDialog'];
const fonts = ['score', 'rank', 'laji', 'over', 'class', 'math', 'tips1', 'tips2', 'card'];

export default {
  ver: 1,
  res_log: [
    ...views.map((name) => ({ url: `res/ui/${name}.json`, type: view })),
    ...fonts.flatMap((name) => [
      { url: `res/font/num_${name}.fnt`, type: text },
      { url: `res/font/num_${name}.png`, type: picture },
    ]),
  ],
} satisfies ResLog;
