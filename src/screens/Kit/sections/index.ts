import { Buttons } from './Buttons';
import { Colours } from './Colours';
import { Feedback } from './Feedback';
import { Forms } from './Forms';
import { Icons } from './Icons';
import { Loading } from './Loading';
import { Sharing } from './Sharing';
import { Texts } from './Texts';

/** The page's tabs, by title. */
export const sections = {
  Texts,
  Buttons,
  Forms,
  Feedback,
  Loading,
  Sharing,
  Icons,
  Colours,
};
