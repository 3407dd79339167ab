type Operations = Record<string, (...details: never[]) => Promise<unknown>>;

/** A module whose code is fetched with its first call. The calls keep their order. */
export const laterModule = <Module extends object>(load: () => Promise<Module>): Module =>
  new Proxy({} as Module, {
    get:
      (_, name: string) =>
      async (...details: never[]) =>
        ((await load()) as Operations)[name](...details),
  });
