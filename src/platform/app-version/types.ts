export interface AppVersion {
  /** Of the installed package, as "1.4.0". */
  readonly name: string;
}
