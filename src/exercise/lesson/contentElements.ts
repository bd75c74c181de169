export const FunctionalTestTranslationContentElementType = {
  HEADING: 'heading',
  PARAGRAPH: 'paragraph',
} as const;
export type FunctionalTestTranslationContentElementType =
  (typeof FunctionalTestTranslationContentElementType)[keyof typeof FunctionalTestTranslationContentElementType];

export const TextLessonTranslationContentElementType = {
  HEADING: 'heading',
  IMAGE: 'image',
  PARAGRAPH: 'paragraph',
} as const;
export type TextLessonTranslationContentElementType =
  (typeof TextLessonTranslationContentElementType)[keyof typeof TextLessonTranslationContentElementType];
