/**
 * The colours of the older screens and components: a generation of its own, not derived from
 * `tavioColors`. Names that both tables share may hold different values.
 */
export const colors = {
  tavioWhite: '#fbfbfb',
  tavioDim: 'rgba(8,9,10,0.7)',
  filterGradTop: '#ff63f9',
  filterGradBottom: '#9798ff',
  qrscanGradLeft: '#ffea89',
  qrscanGradRight: '#ff8ac2',
  qrBgGradStart: '#A9BCFC',
  qrBgGradMiddle: '#DC9AE2',
  qrBgGradEnd: '#F78398',
  darkPurple: '#4F21B3',
  pointBlue: '#1a61ff',
  skyblue: '#2cd8f2',
  profileBg: '#FFF7D9',
  mint: '#00FFFF',
  errorRed: '#FF5A6E',
  darkGray: '#1F252B',
  pointLime: '#DEFD6A',

  mono50: '#f6f7f9',
  mono100: '#f3f5f7',
  mono200: '#e9ecef',
  mono300: '#d0d7dd',
  mono400: '#acb7bf',
  mono500: '#7c8992',
  mono600: '#49565e',
  mono700: '#2A333A',
  mono750: '#232A30',
  mono800: '#171c20',
  mono900: '#08090A',

  violet100: '#f3efff',
  violet200: '#e4deff',
  violet300: '#b59dff',
  violet400: '#8756ff',
  violet500: '#6f2cff',
  violet600: '#6529EF',
  violet700: '#4B20BF',
  violet800: '#361892',
  violet900: '#200f5e',

  red200: '#FDEDF5',
  red300: '#FE94C6',
  red400: '#F1629B',
  red500: '#ec1260',
  red600: '#D8115A',
  red800: '#730A37',

  green300: '#C3FE94',
  green500: '#1cc88a',
  green800: '#1D510B',

  yellow600: '#ffb802',

  turquoise300: '#74B6BF',
  turquoise800: '#07525C',
  turquoise850: '#07525C',
} as const;
