import { createRoot } from 'react-dom/client';
import { loadFrench } from '../../i18n/tables/tables';
import { appSettings } from '../../platform/host';
import { startServices } from '../../shell/launch/startServices';
import { loadFonts } from '../theme/fonts';
import { themeSetup } from '../theme/theme';

startServices(appSettings());
themeSetup();
await Promise.all([loadFonts(), loadFrench()]);
const { Gallery } = await import('./Gallery'); // components may read the settings as they load
createRoot(document.getElementById('root') as HTMLElement, {
  identifierPrefix: 'gallery', // the panel is drawn by a root of its own
}).render(<Gallery />);
