import { phonePart } from '../../platform/phonePart';
import { show } from '../gallery/exhibit';
import { always, atomNames, calls, number, oneOf, text, yesNo } from '../gallery/fields';
import { TLWebView } from './TLWebView';

const pages = `${phonePart('host').build.get().service}demo/pages/`;
const one = { name: 'Page one', url: `${pages}one` };
const two = { name: 'Page two', url: `${pages}two` };

export const exhibit = show(
  TLWebView,
  {
    options: oneOf({
      two: [one, two],
      one: [one],
      'a dead one': [{ name: 'Dead', url: 'http://127.0.0.1:1/' }],
      none: [],
    }),
    selectedIndex: number(0),
    onTabChange: calls((index) => ({ selectedIndex: String(index) })),
    domainLimit: text(new URL(pages).hostname),
    hideBack: yesNo(),
    showClose: yesNo(true),
    hideHeader: yesNo(),
    showHelpIcon: yesNo(true),
    htmlToRender: oneOf({
      none: undefined,
      'a text': '<h1>Agreement</h1><p>In four payments.</p>',
    }),
    onShouldStartLoadWithRequest: always(undefined),
    style: atomNames(),
  },
  { place: 'page' },
);
