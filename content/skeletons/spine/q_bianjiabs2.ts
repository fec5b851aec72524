/** 卞葭, as the queen's magic has changed her. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['ringlets', 'silver'],
  fringe: 'parted',
  eyes: ['almond', 'rose'],
  outfit: ['starlight', 'plum', 'rose'],
  wears: ['tiara', 'wings'],
});
