import { Buttons } from './Buttons';
import { Colours } from './Colours';
import { Forms } from './Forms';
import { Icons } from './Icons';
import { Texts } from './Texts';

/** The page's tabs, by title. */
export const sections = {
  Texts,
  Buttons,
  Forms,
  Icons,
  Colours,
};
