/** What a request comes to without a network. */
export const loseConnection = () => Promise.reject(new TypeError('Failed to fetch'));
