import { loadFrench } from '../app/i18n/tables/tables';

// Tests change the language without waiting for it.
await loadFrench();
