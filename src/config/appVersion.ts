import { device } from "#/platform/device/device";

export const { version, buildNumber } = device;

/** 0 where the build number isn't numeric. */
export const numericalBuildNumber = Number(buildNumber) || 0;

/** "2.40.1-1234": the client build in request headers, error reports and the account settings. */
export const versionString = `${version}-${buildNumber}`;
