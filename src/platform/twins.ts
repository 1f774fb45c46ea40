/**
 * Imports are checked against the phone's file only. This list makes the type check fail when its twin
 * for the browser lacks something. Nothing imports it.
 */
type Twin<Phone, Browser extends Phone> = Browser;

/**
 * Each entry hands the types of two modules to `Twin`, whose constraint `Browser extends Phone`
 * does the checking. If `./sound.web` did not export `sound`, its entry would no longer satisfy
 * the constraint and the type check would stop at that line. The comparison runs one way: a
 * browser file may export more than the phone's, and its functions may take fewer parameters, but
 * a missing export or an incompatible type fails. A pair is compared only while it stands in this
 * list, so a new pair needs an entry of its own. These are types alone, so no module is loaded by
 * them.
 */
export type Twins = [
  Twin<typeof import('./BannerAdvert'), typeof import('./BannerAdvert.web')>,
  Twin<typeof import('./GlidingView'), typeof import('./GlidingView.web')>,
  Twin<typeof import('./LottieView'), typeof import('./LottieView.web')>,
  Twin<typeof import('./RiveView'), typeof import('./RiveView.web')>,
  Twin<typeof import('./SystemBars'), typeof import('./SystemBars.web')>,
  Twin<typeof import('./VideoView'), typeof import('./VideoView.web')>,
  Twin<typeof import('./WebPage'), typeof import('./WebPage.web')>,
  Twin<typeof import('./advertiserEvents'), typeof import('./advertiserEvents.web')>,
  Twin<typeof import('./alert'), typeof import('./alert.web')>,
  Twin<typeof import('./appIcon'), typeof import('./appIcon.web')>,
  Twin<typeof import('./backKey'), typeof import('./backKey.web')>,
  Twin<typeof import('./captureView'), typeof import('./captureView.web')>,
  Twin<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Twin<typeof import('./connection'), typeof import('./connection.web')>,
  Twin<typeof import('./crashReports'), typeof import('./crashReports.web')>,
  Twin<typeof import('./createAdvert'), typeof import('./createAdvert.web')>,
  Twin<typeof import('./credentialStore'), typeof import('./credentialStore.web')>,
  Twin<typeof import('./deviceInfo'), typeof import('./deviceInfo.web')>,
  Twin<typeof import('./downloadedFile'), typeof import('./downloadedFile.web')>,
  Twin<typeof import('./exitApp'), typeof import('./exitApp.web')>,
  Twin<typeof import('./filePicker'), typeof import('./filePicker.web')>,
  Twin<typeof import('./fileUpload'), typeof import('./fileUpload.web')>,
  Twin<typeof import('./googleSignIn'), typeof import('./googleSignIn.web')>,
  Twin<typeof import('./keyValueStore'), typeof import('./keyValueStore.web')>,
  Twin<typeof import('./links'), typeof import('./links.web')>,
  Twin<typeof import('./localNotifications'), typeof import('./localNotifications.web')>,
  Twin<typeof import('./paymentCheckout'), typeof import('./paymentCheckout.web')>,
  Twin<typeof import('./pictureGallery'), typeof import('./pictureGallery.web')>,
  Twin<typeof import('./pushMessages'), typeof import('./pushMessages.web')>,
  Twin<typeof import('./remoteConfigSource'), typeof import('./remoteConfigSource.web')>,
  Twin<typeof import('./screenCapture'), typeof import('./screenCapture.web')>,
  Twin<typeof import('./shareSheet'), typeof import('./shareSheet.web')>,
  Twin<typeof import('./sound'), typeof import('./sound.web')>,
  Twin<typeof import('./soundRecorder'), typeof import('./soundRecorder.web')>,
];
