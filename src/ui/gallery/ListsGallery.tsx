/*
 * Lays out list rows, thumbnails, avatars and the empty state of a list with fixed sample data.
 * Nothing here holds state: presses go to `nothing`, and the footer gets a promise from `later`
 * without any rows being added. The samples of `teams` and `users` are shared by several examples,
 * so a change to them shows in the row with avatars as well as in the stacks further down.
 */
import { StyleSheet, View } from "react-native";
import { timeoutPromise } from "#/platform/runtime/timeoutPromise";
import { Colors } from "#/theme/Colors";
import { makePlusIconText, PlusCountBubble } from "#/ui/avatars/PlusCountBubble";
import { StackedAvatars } from "#/ui/avatars/StackedAvatars";
import { TeamThumbnail } from "#/ui/avatars/TeamThumbnail";
import { Thumbnail, ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { Example } from "#/ui/gallery/Example";
import { picture } from "#/ui/gallery/picture";
import { AssetPlaceholder, WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { WorkOrderInboxImage } from "#/ui/illustrations/workOrderImages";
import { EmptyListIntro } from "#/ui/lists/EmptyListIntro";
import { FloatingCreateButton } from "#/ui/lists/FloatingCreateButton";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { LoadMoreFooter } from "#/ui/lists/LoadMoreFooter";
import { Rows } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";

/**
 * Rows that get this handler are given an `onPress` without any effect. The row titled "Not
 * tappable" leaves the prop out instead, which is the difference it is there to show.
 */
const nothing = () => {};
/**
 * Returns the promise itself, so that the footer has something to wait for. As `hasMore` is
 * constantly true in this gallery, the footer is never told that the end is reached and can be
 * tried again and again.
 */
const later = () => timeoutPromise(1000);

/**
 * Only the second team has a picture. The other two leave `img` out, so a stack made from this
 * list mixes teams with and without one.
 */
const teams = [
  { name: "Night shift", color: Colors.purple },
  { name: "Electricians", color: Colors.newOrange, img: picture() },
  { name: "Hall B", color: Colors.parrotGreen },
];
/**
 * One user with a picture and one whose `img` is null, to cover both cases in a single stack. The
 * colors are written without a number sign because `picture` puts the encoded sign in front of
 * them itself.
 */
const users = [{ img: picture("FFD1B0", "FF7439") }, { img: null }];

/**
 * The first four thumbnails take a growing slice of the same four pictures: a count of 1 passes
 * one picture in an array, a count of 3 passes the first three. The later ones pass a single
 * string or only a placeholder. `userCount` is independent of the array beside it: 7 and 40 are
 * given with just two users, so the total is larger than the number of users handed over.
 */
export const ListsGallery = () => (
  <>
    <Example title="ListItemThumbnail">
      <Rows>
        <ListItemThumbnail
          title="Replace the belt of pump 9"
          thumbnail={picture()}
          dot={ThumbnailDot.UNREAD}
          onPress={nothing}
          renderTitleSuffix={(emphasis) => (
            <ThemedText style={[ListItemThumbnail.bodyTextStyle, emphasis]}>09:40</ThemedText>
          )}
          renderBody={(emphasis) => (
            <ThemedText style={[ListItemThumbnail.bodyTextStyle, emphasis]}>
              Boiler room · due today
            </ThemedText>
          )}
        />
        <ListItemThumbnail
          title="Grease the conveyor in hall B, all bearings of the northern line"
          thumbnailPlaceholder={WorkOrderPlaceholder}
          onPress={nothing}
        >
          <View style={styles.line}>
            <ThemedText style={[ListItemThumbnail.bodyTextStyle, styles.grow]}>Hall B</ThemedText>
            <StackedAvatars teams={teams} users={users} size={20} />
          </View>
        </ListItemThumbnail>
        <ListItemThumbnail title="Not tappable" thumbnailPlaceholder={AssetPlaceholder} centeredContent />
      </Rows>
      <LoadMoreFooter hasMore onFetchMore={later} />
    </Example>
    <Example title="Thumbnail" padded>
      <View style={styles.line}>
        {[1, 2, 3, 4].map((count) => (
          <Thumbnail
            key={count}
            size={56}
            thumbnail={[picture(), picture("FFD1B0"), picture("D9F5F1"), picture("FFF5CC")].slice(0, count)}
          />
        ))}
        <Thumbnail
          size={56}
          thumbnail={picture()}
          shadow
          dot={{ style: ThumbnailDot.MENTION, position: "bottomRight", size: 16 }}
        />
        <Thumbnail size={56} placeholder={AssetPlaceholder} dot={ThumbnailDot.PENDING} />
      </View>
    </Example>
    <Example title="TeamThumbnail, StackedAvatars, PlusCountBubble" padded>
      <View style={styles.line}>
        {[20, 36, 56, 120].map((size) => (
          <TeamThumbnail key={size} name="Night shift" color={Colors.purple} size={size} />
        ))}
      </View>
      <View style={styles.line}>
        {[20, 36, 56, 120].map((size) => (
          <TeamThumbnail key={size} name="Night shift" color={Colors.purple} img={picture()} size={size} />
        ))}
      </View>
      <View style={styles.line}>
        <StackedAvatars users={users} userCount={7} size={20} />
        <StackedAvatars teams={teams} users={users} size={32} />
        <StackedAvatars users={users} userCount={40} size={32} />
        <PlusCountBubble count={3} size={56} />
        <PlusCountBubble count={30} size={56} />
        <ThemedText>{makePlusIconText("Add part")}</ThemedText>
      </View>
    </Example>
    <Example title="EmptyListIntro, FloatingCreateButton">
      <View style={styles.screen}>
        <FloatingCreateButton onPress={nothing}>
          <EmptyListIntro
            icon={WorkOrderInboxImage}
            title="No work orders yet"
            subtext="Work orders tell your team what to do, when and where."
            onLearnMore={nothing}
            onAction={nothing}
            callToAction="Create a work order"
          />
        </FloatingCreateButton>
      </View>
      <View style={styles.button}>
        <FloatingCreateButton.Button text="Invite people" onPress={nothing} />
      </View>
    </Example>
  </>
);

/**
 * `line` wraps because its content can be wider than a phone: six items 56 wide with five gaps of
 * 12 need 396 points. `grow` lets the text take the space that the avatars leave. `screen` and
 * `button` have fixed heights because the page around them gives their content no height to fill.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  grow: { flex: 1 },
  screen: { height: 560 },
  button: { height: 90 },
});
