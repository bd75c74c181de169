import registerRootComponent from 'expo/src/launch/registerRootComponent'; // the package's main file brings much more

import App from './src/app/main';

registerRootComponent(App);
