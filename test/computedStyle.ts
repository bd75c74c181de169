/** The only properties that tests read, and whether elements inherit them. */
const asked = {
  display: { initial: '', passesOn: false }, // by element: see below
  opacity: { initial: '1', passesOn: false },
  'pointer-events': { initial: 'auto', passesOn: true },
  visibility: { initial: 'visible', passesOn: true },
  content: { initial: '', passesOn: false },
};
type Asked = keyof typeof asked;
const names = Object.keys(asked) as Asked[];

const inFull = window.getComputedStyle.bind(window);
const displays = new Map<string, string>();
function usualDisplay({ tagName }: Element): string {
  const known = displays.get(tagName) ?? inFull(document.createElement(tagName)).display;
  displays.set(tagName, known);
  return known;
}

let rulesRead = -1;
const rules = new Map<Asked, CSSStyleRule[]>();

/** The few rules that say something about a property, the last ones first. */
function rulesFor(name: Asked): CSSStyleRule[] {
  const sheets = [...document.styleSheets];
  const count = sheets.reduce((sum, { cssRules }) => sum + cssRules.length, 0);
  if (count !== rulesRead) {
    const all = sheets.flatMap(({ cssRules }) => [...cssRules]).filter((rule): rule is CSSStyleRule => 'selectorText' in rule);
    for (const one of names) rules.set(one, all.filter(({ style }) => style.getPropertyValue(one)).toReversed());
    rulesRead = count;
  }
  return rules.get(name) ?? [];
}

const oneClass = /^\.[\w-]+$/;
const holds = ({ selectorText }: CSSStyleRule, element: Element) =>
  oneClass.test(selectorText) ? element.classList.contains(selectorText.slice(1)) : element.matches(selectorText);

function valueOf(element: Element, name: Asked): string {
  const own = (element as HTMLElement).style?.getPropertyValue(name);
  const said =
    own ||
    rulesFor(name)
      .find(rule => holds(rule, element))
      ?.style.getPropertyValue(name);
  if (said && said !== 'inherit') return said;
  if (asked[name].passesOn && element.parentElement) return valueOf(element.parentElement, name);
  return name === 'display' ? usualDisplay(element) : asked[name].initial;
}

/**
 * Whenever one property is read, jsdom computes all of them, by matching every rule. Searches by role read them of each element on the
 * page, again and again: that took most of the tests' time.
 */
window.getComputedStyle = element => {
  const style = {
    getPropertyValue: (name: string) => (name in asked ? valueOf(element, name as Asked) : inFull(element).getPropertyValue(name)),
  };
  return new Proxy(style as CSSStyleDeclaration, {
    get: (_, name) => {
      if (name === 'getPropertyValue') return style.getPropertyValue;
      const written = String(name).replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`);
      return written in asked ? valueOf(element, written as Asked) : Reflect.get(inFull(element), name);
    },
  });
};
