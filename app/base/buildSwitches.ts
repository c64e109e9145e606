// Fixed when the app is built. As shipped, all are off.

/** Development build: development keys, warnings, the debug menu. */
export const isDev: boolean = false;
/** With `isDev`: requests go to mock servers on the development machine. */
export const forceLocal: boolean = false;
/** Automated-test build: no animations, prompts already seen, a slow session clock. */
export const isTest: boolean = false;
/** Development forms begin filled in. */
export const autoFill: boolean = false;
export const testDev: string = 'developer@example.com';
/** The in-store card counts as added to the wallet. */
export const fakeTolvenarCardAdded: boolean = false;
/** Where errors are reported. It leads nowhere: enter the address of the deployment. */
export const errorReporterDsn: string = 'https://public@errors.example/1';
export const featureFlagOverrides: Readonly<Record<string, unknown>> = {};
