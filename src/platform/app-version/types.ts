export interface AppVersion {
  /** Of the installed package, as "1.4.0". */
  readonly name: string;
  /** The package's running number. */
  readonly build: string;
}
