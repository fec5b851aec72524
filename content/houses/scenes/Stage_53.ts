/** Somebody has torn tonight's poster to pieces. */
import { assemble, puzzle } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '撕碎的海报',
    task: '把海报拼起来，看看今晚演什么？',
    theme: 'moon',
    backdrop: room('moon', 'stars'),
    ground: 540,
  },
  {
    frame: thing('posterFrame', [278, 440]),
    lowerRight: thing('posterD', [150, 690]),
    upperLeft: thing('posterA', [410, 680]),
    lowerLeft: thing('posterC', [400, 885]),
    upperRight: thing('posterB', [140, 890]),
  },
  assemble('frame', { upperLeft: 'a', upperRight: 'b', lowerLeft: 'c', lowerRight: 'd' }),
);
