export interface AppVersion {
  /** The version of the installed package, for example "1.4.0". */
  readonly name: string;
  /** The package's build number. Android calls it the version code. */
  readonly build: string;
}
