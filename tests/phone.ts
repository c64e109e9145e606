import { phone } from '../phone/phone';

// The app under test runs beside a phone of its own.
Object.assign(globalThis, { phone });
