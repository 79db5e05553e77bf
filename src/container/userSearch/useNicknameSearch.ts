import { useEffect, useState } from 'react';

export const MIN_SEARCH_LENGTH = 4;
const PAUSE_MS = 500;

/** The text of a search field, and what is searched for once the fan pauses. */
export function useNicknameSearch() {
  const [text, setText] = useState('');
  const [search, setSearch] = useState({ nickname: '' });

  useEffect(() => {
    const nickname = text.length < MIN_SEARCH_LENGTH ? '' : text;
    const timer = setTimeout(() => setSearch({ nickname }), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  return {
    text,
    setText,
    /** Another object for each search, also when it repeats the last one. */
    search,
  };
}
