import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

// "paddingTop" beats "padding" wherever it stands in a style list, so a screen's short form would lose to the kit.
const shortForm =
  /(?<![\w-])((margin|padding)(Horizontal|Vertical|Inline|Block|Start|End)?|border(Start|End)?(Width|Radius))['"]?:(?!.*;)/;

/** These style the browser's own elements, each by one record, and never meet the kit's atoms. */
const drawsPlainElements = /^platform\/(map\/|CachedImage\.web)/;

const shortFormsIn = (text: string) =>
  text.split('\n').flatMap((line, index) => (shortForm.test(line) ? [index + 1] : []));

test('a short form is found, the web page’s own style sheets and types are let through', () => {
  const found = ['{ padding: 4 }', "'marginHorizontal': 4,", 'borderRadius: size / 2,'];
  const fine = ['paddingTop: 4,', 'padding: 4px;', 'borderRadius?: number;', 'borderColor: red,'];
  expect(shortFormsIn([...found, ...fine].join('\n'))).toEqual([1, 2, 3]);
});

test('every style record sets long forms', () => {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' });
  const found = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file) && !drawsPlainElements.test(file))
    .flatMap((file) =>
      shortFormsIn(readFileSync(`app/${file}`, 'utf8')).map((line) => `app/${file}:${line}`),
    );
  expect(found).toEqual([]);
});
