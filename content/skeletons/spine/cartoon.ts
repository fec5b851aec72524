/** 契约婉筠, who searches for the owner of the slipper. */
import { person } from '../../people/person';

export default person({
  kind: 'girl',
  hair: ['braids', 'lilac'],
  fringe: 'parted',
  eyes: ['almond', 'violet'],
  outfit: ['gown', 'lilac', 'pearl'],
  wears: ['tiara', 'wings'],
});
