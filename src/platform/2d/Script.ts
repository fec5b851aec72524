import { Component } from '../Component';
import type { Sprite } from './Sprite';

/** A component of a 2D node. View files name scripts by the name under which `classes` knows them. */
export abstract class Script<Owner extends Sprite = Sprite> extends Component<Owner> {}
