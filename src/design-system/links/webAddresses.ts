/** Endings that count without "www." before them: any other may be a slip or a short form such as "t.ex.". */
const endings = 'com|org|net|info|edu|gov|eu|io|app|se|nu|no|dk|fi|fr|be|ch|uk|us|es|de';
const known = new RegExp(`^[\\p{L}\\d-]+(\\.[\\p{L}\\d-]+)*\\.(${endings})(:\\d+)?([/?#].*)?$`, 'u');
const begun = /^(https?:\/\/|www\.)[^.]/i;
/** Brackets, quotation marks and stops around an address belong to the sentence. */
const inSentence = /^([("'“”«<]*)(.*?)([.,;:!?)"'“”»>]*)$/u;

export interface TextPart {
  text: string;
  /** What opens when the part is pressed. */
  address?: string;
}

/** Cuts a text into web addresses and what lies between them. */
export function findWebAddresses(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let plain = '';
  for (const word of text.split(/(\s+)/)) {
    const [, before = '', middle = '', after = ''] = inSentence.exec(word) ?? [];
    if (!begun.test(middle) && !known.test(middle)) {
      plain += word;
      continue;
    }
    const address = /^https?:/i.test(middle) ? middle : `http://${middle}`;
    parts.push({ text: plain + before }, { text: middle, address });
    plain = after;
  }
  return [...parts, { text: plain }].filter(part => part.text);
}
