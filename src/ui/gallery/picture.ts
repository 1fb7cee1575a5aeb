/** A picture that needs no service. */
export const picture = (ground = "54DFF2", spot = "855EF4"): string =>
  `data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 8 8'%3E%3Crect width='8' height='8' fill='%23${ground}'/%3E%3Ccircle cx='4' cy='4' r='2' fill='%23${spot}'/%3E%3C/svg%3E`;
