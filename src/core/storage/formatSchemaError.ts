import type { z } from 'zod';

type Issue = z.core.$ZodIssue;
type Path = readonly PropertyKey[];

const plainKinds = ['invalid_type', 'invalid_format', 'invalid_value', 'too_big', 'too_small', 'unrecognized_keys'];
const unique = (texts: string[]) => [...new Set(texts)];

/** A schema failure as lines that people can read: where, then what is wrong there. */
export const formatSchemaError = (error: { issues: readonly Issue[] }, basePath: Path = [], indent = ''): string =>
  unique(error.issues.map(issue => formatIssue(issue, basePath, indent))).join('');

function formatIssue(issue: Issue, basePath: Path, indent: string) {
  const relative = issue.path.slice(basePath.length);
  const place = relative
    .map(step => (typeof step === 'number' ? `[${step}]` : `.${String(step)}`))
    .join('')
    .replace(/^\./, '');
  const innerIndent = typeof relative.at(-1) === 'number' ? `${indent}    ` : indent;
  return `${indent}${place}${place && ': '}${issueBody(issue, innerIndent)}`;
}

function issueBody(issue: Issue, indent: string) {
  if (issue.code === 'invalid_union') return formatAlternatives(issue.errors, issue.path, indent);
  return plainKinds.includes(issue.code) ? `${issue.message}\n` : `${JSON.stringify(issue)}\n`;
}

function formatAlternatives(alternatives: readonly (readonly Issue[])[], path: Path, indent: string) {
  const texts = alternatives.map(issues => {
    const located = issues.map(issue => ({ ...issue, path: [...path, ...issue.path] })); // the schema library starts anew in a union
    return formatSchemaError({ issues: located }, path, `${indent}    `);
  });
  return unique(texts)
    .map(text => `\n${text}`)
    .join(`${indent}  &`);
}
