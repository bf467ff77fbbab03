/** False while developing: the store logs its actions and the settings screen offers its tools. */
export const isReleaseBuild = !__DEV__;
