/** The answer of a request: data on success, a text for the user on failure. */
export interface IpcResult<Data = undefined> {
  success: boolean;
  data?: Data;
  error?: string;
}
