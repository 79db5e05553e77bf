import { useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface TranslatedTextOptions {
  text: string;
  translate: () => Promise<{ translatedContent: string }>;
  /** What it is, for events. */
  kind: string;
}

/** A text that the fan can read in the language of the app, and go back from. */
export function useTranslatedText({ text, translate, kind }: TranslatedTextOptions) {
  const [translation, setTranslation] = useState<string>();
  const isTranslated = translation !== undefined;

  const [, toggleTranslation] = useOneAtATime(async () => {
    if (isTranslated) return setTranslation(undefined);
    try {
      setTranslation((await translate()).translatedContent);
      logEvent(ANALYTICS_EVENT_KEY.CLICK_TRANSLATE, { kind });
    } catch (failure) {
      // The button still offers it.
      AppLogger.warn('A text was not translated', failure);
    }
  });

  return {
    shownText: translation ?? text,
    isTranslated,
    toggleTranslation: () => void toggleTranslation(),
  };
}
