/** On phones what goes away is gone at once. */
export const useFadeOut = () => undefined;
