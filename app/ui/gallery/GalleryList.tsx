import { ScrollView, TouchableOpacity, View } from 'react-native';
import { toRouteNamed } from '../../base/navigation/navigationActions';
import type { ScreenProps } from '../../base/navigation/table';
import { SafeAreaView } from '../../platform/SafeAreaView';
import { TLText } from '../text/TLText';
import { TLTitleText } from '../text/TLTitleText';
import { atoms } from '../theme/theme';
import { exhibits, folders } from './exhibits';

/** The first page: all components by folder. */
export const GalleryList = ({ navigation }: ScreenProps) => (
  <SafeAreaView edges={['top']} style={[atoms.flx_i, atoms.bg_white]}>
    <ScrollView contentContainerStyle={atoms.pa3}>
      <TLTitleText>Gallery</TLTitleText>
      {folders.map((folder) => (
        <View key={folder} style={atoms.mt4}>
          <TLText style={[atoms.f6, atoms.darkGray, atoms.mb1]}>{folder}</TLText>
          {exhibits
            .filter((exhibit) => exhibit.folder === folder)
            .map(({ name }) => (
              <TouchableOpacity
                key={name}
                accessibilityRole="link"
                style={[atoms.pv2, atoms.bb, atoms.b__strokeGray]}
                onPress={() => navigation.dispatch(toRouteNamed('exhibit', { name, title: name }))}
              >
                <TLText style={atoms.f5}>{name}</TLText>
              </TouchableOpacity>
            ))}
        </View>
      ))}
    </ScrollView>
  </SafeAreaView>
);
