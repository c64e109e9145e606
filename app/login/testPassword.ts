/** Of the developers' own account: from the environment in which a development build is made. No release holds it. */
export const testPassword = () => (__DEV__ ? (process.env.TEST_DEV_PASSWORD ?? '') : '');
