interface Text {
  title: string;
  parts: readonly (readonly [heading: string, body: string])[];
}

/** A page's text in the languages that it is written in. */
export type Bilingual = Readonly<Record<'en' | 'ko', Text>>;
