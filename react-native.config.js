const { readSettings } = require('./config/settings');
const { packagesLeftOut } = require('./config/vendors');

const nowhere = { platforms: { android: null, ios: null } };

module.exports = { dependencies: Object.fromEntries(packagesLeftOut(readSettings()).map(name => [name, nowhere])) };
