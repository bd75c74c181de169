type Style = Record<string, unknown>;

/**
 * Adds the prefixed names that some browsers still need. The package's own plugins are for browsers older than those that the app supports.
 */
export default function createPrefixer({ prefixMap }: { prefixMap: Record<string, readonly string[]> }) {
  return (style: Style): Style => {
    for (const name of Object.keys(style)) {
      for (const prefix of prefixMap[name] ?? []) style[prefix + name.charAt(0).toUpperCase() + name.slice(1)] = style[name];
    }
    return style;
  };
}
