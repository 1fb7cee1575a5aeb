/** The only ones on the first screen. */
export const firstActions = {
  back: "Back",
  logIn: "Log In",
};
