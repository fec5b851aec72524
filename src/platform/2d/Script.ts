import { Component } from '../Component';
import type { Sprite } from './Sprite';

/** A component of a 2D node. View files refer to scripts by the name registered in `classes`. */
export abstract class Script<Owner extends Sprite = Sprite> extends Component<Owner> {}
