/** The cues of the films in which pets arrive, leave and wake up, by the names of the films. */
import { named } from '../../../../scripts/timeline/cues';

/** The player's own character, in the clothes that she is wearing. */
const her = { path: 'ty_shenti00' } as const;

export const FILM_CUES = named({
  // Arrivals.
  zhwymx: { figures: [her, { path: 'wymx', animal: 'wymx' }], stops: [] },
  /** The fox plays until a timer lets the film go on. */
  huli: { figures: [her, { path: 'hl', animal: 'dndh' }], stops: [{ window: [448, 449], jump: 450 }] },
  zhpyq: {
    figures: [
      { ...her, role: 16 },
      { path: 'poyuque', animal: 'pyq' },
    ],
    stops: [],
  },
  tiaowendieqy: {
    figures: [
      { path: 'zhujue/ty_shenti00', role: 2 },
      { path: 'twd', animal: 'twd' },
    ],
    stops: [],
  },
  youmiantudengchang: { figures: [{ path: 'tuzi', animal: 'tuzi' }], stops: [] },
  // Farewells.
  huli_lichang: { figures: [{ path: 'hl', animal: 'dndh' }], stops: [] },
  poyuque_jcqy: { figures: [{ path: 'poyuque', animal: 'pyq' }], stops: [], nodes: ['kaiping'] },
  tiaowendiejcqy: { figures: [{ path: 'twd', animal: 'twd' }], stops: [] },
  youmiantujcqy: { figures: [{ path: 'tuzi', animal: 'tuzi' }], stops: [] },
  /** The bear sleeps in the ice and is woken. From frame 430 on, the same film shows how it leaves. */
  jqdh: {
    figures: [
      { ...her, role: 2 },
      { path: 'ty_shenti00_tgz', role: 1, face: 'ty_lian00_tgz' },
      { path: 'wymx', animal: 'wymx' },
    ],
    stops: [{ window: [459, 460], jump: 578 }],
    nodes: ['snowball'],
  },
});
