/** Of the developers' own account: from the environment in which a development build is made. */
export const testPassword = () => process.env.TEST_DEV_PASSWORD ?? '';
