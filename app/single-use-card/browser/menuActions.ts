import type { RefObject } from 'react';
import { t } from '../../i18n/translator';
import { type ShareOutcome, share } from '../../platform/share';
import type { WebViewHandle } from '../../platform/WebView';
import type { MenuAction } from './InAppBrowserBottomSheet';

export const menuText = (name: string) => t(`sharedComponents.inAppBrowserBottomSheet.${name}`);

export const refreshAction = (
  view: RefObject<Pick<WebViewHandle, 'reload'> | null>,
): MenuAction => ({
  actionLabel: menuText('refreshPage'),
  actionHandler: () => view.current?.reload(),
});

export const shareAction = (url: string, onEnd?: (outcome: ShareOutcome) => void): MenuAction => ({
  actionLabel: menuText('share'),
  actionHandler: () =>
    share({ title: menuText('shareTitle'), message: menuText('shareMessage'), url }).then(onEnd),
});
