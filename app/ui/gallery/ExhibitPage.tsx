/*
 * Shows one component of the gallery, either in the page itself or behind a button that opens it
 * as a sheet. The name leads to an exhibit that is loaded on demand, and the page suspends until
 * it is there. The panel's fields and the drawn component then share one set of entries, which the
 * sheet reads as well.
 */
import { Suspense, use, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useCell } from '../../../phone/useCell';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import { useNavigation } from '../../base/navigation/useNavigation';
import { TLButton } from '../buttons/TLButton';
import { LoadingBody } from '../screens/LoadingBody';
import { atoms, palette } from '../theme/theme';
import { Drawn } from './Drawn';
import { initialEntries } from './exhibit';
import { exhibits } from './exhibits';
import { InPanel } from './InPanel';
import { PropertyFields } from './PropertyFields';
import { begin, ground } from './shown';

/** A component on a page of its own, with its properties in the panel beside the phone. */
export const ExhibitPage = ({ name }: { name: string }) => (
  <Suspense fallback={<LoadingBody />}>
    <Hall key={name} name={name} />
  </Suspense>
);

function Hall({ name }: { name: string }) {
  // `use` needs the same promise on each render, and the entry keeps the one from its first load;
  // a new promise every time would suspend the page again.
  const exhibit = use(load(name));
  // The initialiser runs on the first render only, so typed entries survive later ones. An effect
  // would run after the children had drawn with the entries of the component before.
  useState(() => begin(initialEntries(exhibit))); // before it is drawn
  const navigation = useNavigation();
  const component = <Drawn exhibit={exhibit} />;

  return (
    <View style={[atoms.flx_i, { backgroundColor: palette[useCell(ground)] }]}>
      <InPanel title={name}>
        <PropertyFields fields={exhibit.fields} />
      </InPanel>
      {exhibit.place === 'page' ? (
        component
      ) : (
        <ScrollView contentContainerStyle={[atoms.flx_grow, atoms.pa3]}>
          {exhibit.place === 'sheet' ? (
            <TLButton onPress={() => navigation.dispatch(toRouteNamed('exhibitSheet', { name }))}>
              Open
            </TLButton>
          ) : (
            component
          )}
        </ScrollView>
      )}
    </View>
  );
}

/** Over the page that opened it. */
export const ExhibitSheet = ({ name }: { name: string }) => <Drawn exhibit={use(load(name))} />;

function load(name: string) {
  const entry = exhibits.find((exhibit) => exhibit.name === name);
  // Thrown while rendering, so a wrong name does not leave the page waiting.
  if (!entry) throw new Error(`No component of the gallery is called "${name}".`);
  return entry.load();
}
