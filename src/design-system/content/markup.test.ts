import { readMarkup } from './markup';

const b = (...children: unknown[]) => ({ name: 'b', attributes: {}, children });

test.each([
  ['plain & <b>bold</b> text', ['plain & ', b('bold'), ' text']],
  ['5 < 6 &amp; 7 &gt; 6&#39;s &#x2013; &copy;', ["5 < 6 & 7 > 6's – ©"]],
  ['F&ouml;r &Ouml;rjan&apos;s kn&auml;:&nbsp;&frac12; &constructor; R&D; ', ["För Örjan's knä:\u00a0½ &constructor; R&D; "]],
  ['<a href=TERMS>x</a>', [{ name: 'a', attributes: { href: 'TERMS' }, children: ['x'] }]],
  ['<a href="https://x.se/?a=1&amp;b=>">x</a>', [{ name: 'a', attributes: { href: 'https://x.se/?a=1&b=>' }, children: ['x'] }]],
  ['<B>never closed', [b('never closed')]],
  ['one<br>two</i>', ['one', { name: 'br', attributes: {}, children: [] }, 'two']],
  ['<script>if (a<b) {"</b>"}</script>after<!-- <b>no</b> -->', ['after']],
])('reads %s', (html, tree) => {
  expect(readMarkup(html)).toEqual(tree);
});
