import { tell } from '../shared/app.js';

document.getElementById('back').onclick = () => history.back();
// The app also covers this page when it loads it anew.
tell('onLoadComplete');
