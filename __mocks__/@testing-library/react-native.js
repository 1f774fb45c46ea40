/* global jest */
const library = jest.requireActual('@testing-library/react-native');

// What a test waits for may have to be read and translated first: that takes seconds on a busy machine.
library.configure({ asyncUtilTimeout: 30_000 });

module.exports = library;
