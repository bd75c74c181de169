/** Metro turns this into a request for the module's bundle. The module itself does not run yet. */
declare function __prefetchImport(module: string): void;
