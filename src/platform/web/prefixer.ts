type Style = Record<string, unknown>;

/** Gives a style the names that some browsers still ask for. The package also mends what only browsers of another age misread. */
export default function createPrefixer({ prefixMap }: { prefixMap: Record<string, readonly string[]> }) {
  return (style: Style): Style => {
    for (const name of Object.keys(style)) {
      for (const prefix of prefixMap[name] ?? []) style[prefix + name.charAt(0).toUpperCase() + name.slice(1)] = style[name];
    }
    return style;
  };
}
