import { tell } from '../shared/app.js';

document.getElementById('back').onclick = () => {
  if (window.navigation.canGoBack) history.back();
  else tell('onBackPressed');
};
// The app also covers this page when it loads it anew.
tell('onLoadComplete');
