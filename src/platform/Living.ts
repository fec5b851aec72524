/** A node of either kind, as components and nodes of the other kind see it. */
export interface Living {
  readonly activeInHierarchy: boolean;
  readonly is3D: boolean;
  refreshLife(): void;
  detachComponent(component: object): void;
  offCaller(caller: object): void;
}
