/** Packages that bring no types of their own. */
declare module 'react-native-razorpay' {
  const checkout: {
    open<Result>(options: object): Promise<Result>;
  };
  export default checkout;
}
