import type * as Metrics from './metrics';
import type * as ScaledStyles from './scaledStyles';

function onPhone(width: number, height: number, pixelRatio: number) {
  const size = { width, height };
  jest.resetModules();
  jest.doMock('@/platform/display', () => ({
    display: { screen: size, window: size, pixelRatio },
  }));
  return {
    main: require('./metrics') as typeof Metrics,
    banded: require('./scaledStyles') as typeof ScaledStyles,
  };
}

test.each([
  // width, height, ratio, size → by width, banded
  [360, 640, 2, 13, 13, 13],
  [392.73, 803, 2.75, 16, 17, 20],
  [392.73, 803, 2.75, 10, 11, 34 / 2.75],
  [360, 640, 3, 0.5, 1, 0.5],
  [350, 900, 2.5, 40, 39, 38],
  [360, 667, 3, 10, 10, 12],
  [360, 735, 3.5, 8, 8, 10],
  [360, 736, 3.5, 10, 10, 14],
  [360, 800, 1.5, 1, 1, 2 / 1.5],
])('%d × %d at ratio %d scales %d to %d and %d', (width, height, ratio, size, byWidth, byBand) => {
  const { main, banded } = onPhone(width, height, ratio);
  expect([main.normalize(size), banded.normalize(size)]).toEqual([byWidth, byBand]);
});

test.each([
  [599.9, 1.75, 200, 24],
  [600, 2, 340, 18],
  [700, 2.5, 280, 20],
  [800, 3, 340, 22],
  [800, 3.5, 340, 24],
])('%d high at ratio %d: pictures of %d, headings of %d', (height, ratio, picture, heading) => {
  const { onboardingDimensions, fonts } = onPhone(360, height, ratio).main;
  expect([onboardingDimensions.imageHeight, fonts.head1]).toEqual([picture, heading]);
});

test('a scaled style sheet scales the named whole numbers only', () => {
  const { create } = onPhone(360, 800, 2).banded;
  expect(create({ card: { padding: 16, marginTop: 16, width: '100%' } })).toEqual({
    card: { padding: 20, marginTop: 16, width: '100%' },
  });
});
