/*
 * Works out the app's text sizes, margins and onboarding sizes from the screen. They are computed
 * once, when the module loads, so a later change of the display does not alter them.
 */
import { display } from '@/platform/display';

import { scaleTo } from './scaling';

export const { width, height } = display.screen;
export const isSmallScreen = height < 600;
export const TAB_BAR_HEIGHT = 56;

/** The default scaling: by the screen's width. */
export const normalize = scaleTo(width);

/**
 * The checks rise, so each needs only its upper bound: a ratio of 2.75 passes `ratio < 3` and
 * gives a `content1` of 15. Ratios below 2 and from 3.5 up share the first row.
 */
function textSizes(ratio: number) {
  if (ratio < 2 || ratio >= 3.5) {
    return { head1: 24, head2: 20, head3: 18, content1: 16, content2: 14, content3: 12 };
  }
  if (ratio < 2.5) {
    return { head1: 18, head2: 18, head3: 14, content1: 14, content2: 13, content3: 11 };
  }
  if (ratio < 3) {
    return { head1: 20, head2: 19, head3: 16, content1: 15, content2: 13, content3: 12 };
  }
  return { head1: 22, head2: 19, head3: 17, content1: 15, content2: 14, content3: 12 };
}

/** The text sizes of `AppText`. */
export const fonts = textSizes(display.pixelRatio);
export type FontType = keyof typeof fonts;

/**
 * The numbered margins are fractions of the width: at 360, `margin1` is 18 and `margin2` is 14.4.
 * `screenWidth` is the shorter side in either orientation.
 */
export const metrics = {
  margin1: width / 20,
  margin2: width / 25,
  margin3: width / 30,
  margin4: width / 40,
  margin5: width / 50,
  margin6: width / 60,
  margin7: width / 70,
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  baseMargin: 16,
  baseGutter: 15,
  doubleBaseMargin: 20,
  smallMargin: 5,
  doubleSection: 50,
  horizontalLineHeight: 1,
  mainContainerPadding: 15,
  allHeaderPadding: 16,
  cardPadding: 16,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
} as const;

function onboardingBand() {
  if (isSmallScreen) return { image: 200, login: 0.27, bottom: 0.15 };
  if (height > 600 && height < 800) return { image: 280, login: 0.25, bottom: 0.13 };
  return { image: 340, login: 0.21, bottom: 0.12 };
}

const band = onboardingBand();

/**
 * At a height of 700 the image is 280 square, and the containers are 175 and 91 high.
 */
export const onboardingDimensions = {
  imageHeight: band.image,
  imageWidth: band.image,
  bottomContainerLoginHeight: band.login * height,
  bottomContainerHeight: band.bottom * height,
};
