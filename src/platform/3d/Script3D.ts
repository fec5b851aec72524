import { Component } from '../Component';
import type { Sprite3D } from './Sprite3D';

/** A component of a 3D node. */
export abstract class Script3D<Owner extends Sprite3D = Sprite3D> extends Component<Owner> {}
