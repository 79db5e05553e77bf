declare module '*.png' {
  import type { ImageRequireSource } from 'react-native';

  const file: ImageRequireSource;
  export default file;
}

declare module '*.gif' {
  import type { ImageRequireSource } from 'react-native';

  const file: ImageRequireSource;
  export default file;
}
