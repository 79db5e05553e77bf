import { StyleSheet } from 'react-native';

/** Where a grid stands, and where its placeholder does. */
export const gridArea = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 40,
    paddingVertical: 24,
  },
  board: { maxWidth: 300 },
});
