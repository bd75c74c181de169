import type { ComponentType, ReactNode } from 'react';

/** A control beside the story that feeds one of its values. */
export type Knob =
  | { type: 'switch'; label: string; start: boolean }
  | { type: 'text'; label: string; start: string }
  | { type: 'choice'; label: string; start: unknown; options: Readonly<Record<string, unknown>> };
type KnobOf<Value> = Knob & { start: Value };

export const onOff = (label: string, start = false) => ({ type: 'switch', label, start }) as KnobOf<boolean>;
export const text = (label: string, start: string) => ({ type: 'text', label, start }) as KnobOf<string>;
/** Options by the words that stand for them; it starts with the first unless told otherwise. */
export const choice = <Value>(label: string, options: Readonly<Record<string, Value>>, start = Object.values(options)[0]) =>
  ({ type: 'choice', label, options, start }) as KnobOf<Value>;
/** For options that are their own words. */
export const oneOf = <Value extends string>(label: string, ...values: Value[]) =>
  choice(label, Object.fromEntries(values.map(value => [value, value])) as Record<string, Value>);

type Knobs = Readonly<Record<string, Knob>>;
type Values<K extends Knobs> = { [Name in keyof K]: K[Name]['start'] };

export interface StoryWithKnobs {
  knobs: Knobs;
  // Each story has other knobs, and so other props.
  // oxlint-disable-next-line typescript/no-explicit-any
  Story: ComponentType<any>;
}

export const withKnobs = <K extends Knobs>(knobs: K, Story: ComponentType<Values<K>>): StoryWithKnobs => ({ knobs, Story });

/** Components as they look by themselves, each under its name. It lies beside what it shows, as `*.stories.tsx`. */
export interface StoryModule {
  /** The group in the list. */
  kind: string;
  stories: Readonly<Record<string, ComponentType | StoryWithKnobs>>;
  /** Around each of the stories, the outermost first. */
  wrappers?: readonly ComponentType<{ children: ReactNode }>[];
}
