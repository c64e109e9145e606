import { setSettings } from '../app/shell/settings';
import { phone } from '../phone/phone';

// The app under test runs beside a phone of its own, as a build for Australia.
Object.assign(globalThis, { phone });
setSettings(phone.host.appSettings());
