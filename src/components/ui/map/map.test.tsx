/*
 * Tests the map's touches and the arithmetic beneath them. The first two tests render `PinMap`,
 * play fingers on its sheet through `touch`, and read the region that `onSettle` gets or the
 * radius of the drawn circle. The last two call the projection functions directly, at the limits
 * of zoom and latitude.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithStore } from '../../../../testing/render';
import { PinMap } from './PinMap';
import { dragged, tilesOf, viewportOf, zoomed } from './projection';
import { type Region, regionAround } from './types';

const size = { width: 360, height: 640 };
const start = regionAround({ latitude: 28.4733, longitude: 77.0452 });

async function showMap() {
  const onSettle = jest.fn<void, [Region]>();
  const circle = { center: start, radius: 500 };
  await renderWithStore(<PinMap testID="map" region={start} circle={circle} onSettle={onSettle} />);
  // The layout is fired by hand, because `OwnMap` draws neither ground nor controls before it has
  // a size.
  fireEvent(screen.getByTestId('map'), 'layout', { nativeEvent: { layout: size } });
  return onSettle;
}

/** Each step lists the fingers' places. */
function touch(...steps: [x: number, y: number][][]) {
  const sheet = () => screen.getByTestId('map-sheet');
  steps.forEach((fingers, index) => {
    const touches = fingers.map(([pageX, pageY]) => ({ pageX, pageY }));
    fireEvent(sheet(), index ? 'responderMove' : 'responderGrant', { nativeEvent: { touches } });
  });
  fireEvent(sheet(), 'responderRelease');
}

test('pulling the ground left and down moves the pin east and north', async () => {
  const onSettle = await showMap();
  // The finger goes 180 units left, half of the width of 360, so the longitude grows by half of
  // 0.0121. It goes 100 down, about 0.00336 degrees of longitude; times the cosine of the
  // latitude, 0.879, that is 0.00295 degrees north.
  touch([[300, 100]], [[200, 150]], [[120, 200]]);

  expect(onSettle).toHaveBeenCalledTimes(1);
  expect(onSettle.mock.lastCall?.[0]).toMatchObject({
    longitude: expect.closeTo(77.0452 + 0.0121 / 2, 6),
    latitude: expect.closeTo(28.47625, 4),
  });
});

test('a pinch enlarges the circle and keeps the point; a shaky tap does nothing', async () => {
  const onSettle = await showMap();
  const radius = () => screen.getByTestId('served-area', { includeHiddenElements: true }).props.r;
  // This slip is about 2.2 units long, below `SLIP`, so the region stays.
  touch([[100, 100]], [[102, 101]]);
  expect(onSettle).not.toHaveBeenCalled();
  expect(radius()).toBeCloseTo(152, 0);

  // prettier-ignore
  touch([[100, 100]], [[100, 100], [200, 100]], [[50, 100], [250, 100]], [[250, 100]]);
  // The second finger only renews the grip. The spread then grows from 100 to 200, which doubles
  // the zoom and the radius; lifting a finger renews the grip again, so its jump to 250 drags
  // nothing.
  expect(onSettle.mock.lastCall?.[0]).toMatchObject({ latitude: 28.4733, longitude: 77.0452 });
  expect(radius()).toBeCloseTo(304, 0);
});

test.each([
  [1, { z: 15, x: 23396, y: 13678 }],
  [1e9, { z: 20 }],
  [1e-9, { z: 2, x: 2, y: 1 }],
])('zoomed by %d, the centre lies on the tile %j', (factor, tile) => {
  const tiles = tilesOf(viewportOf(zoomed(start, size, factor), size));
  // Tiles come row by row from the left, so the last one that starts at or before the middle, 180
  // by 320, is the one that holds it.
  expect(tiles.findLast(({ left, top }) => left <= 180 && top <= 320)).toMatchObject(tile);
});

test('no drag leaves the Earth', () => {
  // At zoom 2 the world is 1024 units wide, so this pull goes almost five worlds far: the latitude
  // stops at the edge and the longitude wraps.
  const { latitude, longitude } = dragged(zoomed(start, size, 1e-9), size, -5000, 5000);
  expect(latitude).toBeCloseTo(85.05, 2);
  expect(Math.abs(longitude)).toBeLessThanOrEqual(180);
});
