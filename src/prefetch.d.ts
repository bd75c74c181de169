declare function __prefetchImport(module: string): void;
