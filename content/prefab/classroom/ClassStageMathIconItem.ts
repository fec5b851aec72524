/*
 * Centres a picture of 56 in a cell of 44, so it reaches 6 over each edge.
 */
import { box, sprite } from '../../kit';

export default box({ width: 44, height: 44 }, [sprite(56, 56, { name: 'icon', x: -6, y: -6 })]);
