module.exports = { __esModule: true, ...jest.requireActual('@gorhom/bottom-sheet/mock') };
