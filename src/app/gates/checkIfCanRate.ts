import { getReviewInformation, type ReviewInformation, setReviewInformation } from "#/data/storage/appValues";
import { goToAppStorePage } from "#/app/gates/storePage";
import { Analytics } from "#/outside/Analytics";
import { SupportChat } from "#/outside/SupportChat";
import { showAlert } from "#/platform/controls/showAlert";

const ASKING_COUNT = 7;
const INTERVAL = 30 * 60 * 1000;

/** True while an opening is being counted, which may wait for the person's answer. Others don't count meanwhile. */
let isPrompting = false;

const readReview = async (): Promise<ReviewInformation> =>
  (await getReviewInformation()) ?? {
    appOpenCount: 0,
    firstOpen: Date.now(),
    lastAppOpen: 0,
    hasReviewedAtCount: 0,
    hasProvidedFeedbackAtCount: 0,
    lastAnswer: null,
  };

async function save(review: ReviewInformation): Promise<void> {
  Analytics.setUserProperty({ appReviewOpenCount: review.appOpenCount });
  await setReviewInformation(review);
  isPrompting = false;
}

function goToAppRatingPage(): void {
  Analytics.trackEvent("Metadata::appReview.goToAppRating");
  void goToAppStorePage({ goToReviewPage: true });
}

/** The first time, the question comes back after five more openings; the second time it never does. */
function maybeLater(review: ReviewInformation): void {
  Analytics.trackEvent("Metadata::appReview.maybeLayer");
  void save(
    review.lastAnswer === "MAYBE_LATER" ? review : { ...review, appOpenCount: 2, lastAnswer: "MAYBE_LATER" },
  );
}

function saysLoveIt(review: ReviewInformation): void {
  Analytics.trackEvent("Metadata::appReview.loveIt");
  showAlert(
    "We are happy you love Zelmorant so far!",
    "We are so grateful that you love Zelmorant! Reviews are very important to us and we would really appreciate it " +
      "if you could leave a quick review for us in the App Store!",
    [
      { text: "Maybe Later", onPress: () => maybeLater(review) },
      {
        text: "Sure!",
        style: "default",
        onPress() {
          void save({ ...review, lastAnswer: "LOVE_IT", hasReviewedAtCount: review.appOpenCount });
          goToAppRatingPage();
        },
      },
    ],
  );
}

function saysItsOkay(review: ReviewInformation): void {
  Analytics.trackEvent("Metadata::appReview.itsOkay");
  showAlert(
    "Thanks for your feedback!",
    "We are always working hard to improve the app and make it better for users like you! Do you have a moment to " +
      "let us know what we can do better?",
    [
      { text: "Maybe Later", onPress: () => maybeLater(review) },
      {
        text: "Sure!",
        style: "default",
        onPress() {
          Analytics.trackEvent("Metadata::appReview.openIntercom");
          void save({ ...review, lastAnswer: "ITS_OKAY", hasProvidedFeedbackAtCount: review.appOpenCount });
          SupportChat.startConversationWithMessage(
            "Hey Zelmorant Team! I've been using your app and have a few suggestions:\n",
          );
        },
      },
    ],
  );
}

function askForThoughts(review: ReviewInformation): void {
  Analytics.trackEvent("Metadata::appReview.askForThoughts");
  showAlert(
    "How do you like Zelmorant so far?",
    "We noticed you've been using the app for a bit now, so we would love to know your thoughts on it!",
    [
      { text: "It's Ok", onPress: () => saysItsOkay(review) },
      { text: "Love it!", style: "default", onPress: () => saysLoveIt(review) },
    ],
  );
}

/** Counts an opening of the app, and asks for a rating when it is time. Openings close to each other count once. */
export async function checkIfCanRate(): Promise<void> {
  if (isPrompting) return;
  isPrompting = true;

  const review = await readReview();
  const now = Date.now();
  if (now - review.lastAppOpen < INTERVAL) {
    isPrompting = false;
    return;
  }
  const counted = { ...review, appOpenCount: review.appOpenCount + 1, lastAppOpen: now };
  const hasAnswered = review.hasProvidedFeedbackAtCount !== 0 || review.hasReviewedAtCount !== 0;
  if (!hasAnswered && counted.appOpenCount === ASKING_COUNT) askForThoughts(counted);
  else await save(counted);
}
