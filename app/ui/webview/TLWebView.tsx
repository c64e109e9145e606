import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useNavigation } from '../../base/navigation/useNavigation';
import { isAndroid } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import { BackIcon } from '../../icons/IconIndex';
import { SafeAreaView } from '../../platform/SafeAreaView';
import type { WebViewHandle } from '../../platform/WebView';
import { TLCloseButton } from '../iconButtons/TLCloseButton';
import { TLHelpButton } from '../iconButtons/TLHelpButton';
import { TLTabHeader } from '../tabs/TLTabHeader';
import { TLText } from '../text/TLText';
import { TouchArea } from '../theme/TouchArea';
import { atoms, palette } from '../theme/theme';
import { resting, WebPage } from './WebPage';

interface Option {
  name: string;
  url: string;
  /** Pattern for the sites that the page may lead to, such as "https://shop.example". */
  domainLimit?: string;
}

interface Props {
  options: readonly Option[];
  selectedIndex?: number;
  /** Another tab shows only once `selectedIndex` says so. */
  onTabChange?: (index: number) => void;
  /** For options without one of their own. */
  domainLimit?: string;
  hideBack?: boolean;
  showClose?: boolean;
  hideHeader?: boolean;
  showHelpIcon?: boolean;
  /** In place of the page at the option's address. */
  htmlToRender?: string;
  /** The page is the one for phones, and keeps its own size. */
  isUnscaled?: boolean;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  style?: StyleProp<ViewStyle>;
}

/** Web pages inside a screen. What lies outside the limit opens in the app's browser or outside. */
export function TLWebView({
  options,
  selectedIndex = 0,
  onTabChange,
  domainLimit,
  hideBack = false,
  showClose = false,
  hideHeader = false,
  showHelpIcon = false,
  htmlToRender,
  isUnscaled,
  onShouldStartLoadWithRequest,
  style,
}: Props) {
  const navigation = useNavigation();
  const page = useRef<WebViewHandle>(null);
  const [{ canGoBack, canGoForward, loading }, setState] = useState(resting);
  const index = Math.min(Math.max(selectedIndex, 0), options.length - 1);
  const option = options[index];

  const arrows = [
    {
      name: '←',
      label: t('sharedComponents.spoken.previousPage'),
      isPossible: canGoBack,
      onPress: () => page.current?.goBack(),
    },
    {
      name: '→',
      label: t('sharedComponents.spoken.nextPage'),
      isPossible: canGoForward,
      onPress: () => page.current?.goForward(),
    },
  ];

  return (
    <SafeAreaView edges={hideHeader ? [] : ['top']} style={atoms.flx_i}>
      <View style={[atoms.flx_row, atoms.aic, { height: hideHeader ? 0 : 30, zIndex: 1 }]}>
        {!hideBack && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('sharedComponents.spoken.back')}
            style={atoms.ml2}
            onPress={() => navigation.goBack()}
          >
            <TouchArea hitSlop={10} />
            <BackIcon />
          </TouchableOpacity>
        )}
        {showClose && <TLCloseButton small style={corner} onPress={() => navigation.goBack()} />}
      </View>
      {!hideHeader && (
        <TLTabHeader
          options={options.flatMap(({ name }, place) =>
            name ? { name, selected: place === index, onPress: () => onTabChange?.(place) } : [],
          )}
          style={{ height: 45 }}
          tabStyle={tab}
        >
          <View style={[atoms.flx_grow, atoms.flx_row, atoms.aic, atoms.jcfe, atoms.pr2]}>
            {loading && <ActivityIndicator color={palette.offBlack} />}
            {canGoBack || canGoForward
              ? arrows.map(({ name, label, isPossible, onPress }) => (
                  <TouchableOpacity
                    key={name}
                    accessibilityRole="button"
                    accessibilityLabel={label}
                    style={[atoms.ml3, isAndroid && { bottom: 10 }]}
                    onPress={onPress}
                  >
                    <TLText style={[atoms.f2, atoms.offBlack, !isPossible && { opacity: 0.6 }]}>
                      {name}
                    </TLText>
                  </TouchableOpacity>
                ))
              : showHelpIcon && <TLHelpButton style={atoms.ml2} />}
          </View>
        </TLTabHeader>
      )}
      {option && (
        <WebPage
          key={`${index} ${option.url}`}
          ref={page}
          url={option.url}
          html={htmlToRender}
          isUnscaled={isUnscaled}
          domainLimit={option.domainLimit || domainLimit}
          onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
          onChange={setState}
          style={style}
        />
      )}
    </SafeAreaView>
  );
}

const corner = isAndroid ? [atoms.top_0, atoms.right_0, atoms.ma1] : [atoms.top_0, atoms.right_1];
/** As wide as its name. Phones take a basis of "auto" for 0 unless `flex` is 0. */
const tab: ViewStyle[] = [atoms.pl2, { flex: 0, flexShrink: 1, flexBasis: 'auto' }];
