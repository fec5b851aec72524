/** Runs `make` when its result is first asked for, and only then. */
export function lazily<Made>(make: () => Made): () => Made {
  let made: { readonly result: Made } | undefined;
  return () => {
    made ??= { result: make() };
    return made.result;
  };
}
