/*
 * Checks that edited bubbles and regions are written back into the text of a book while all other
 * lines stay as they are. Connect first ties the overlays of a spread to their source lines;
 * Update then rewrites the lines whose overlays differ. The test calls Update once without a
 * change and once after moving, removing and adding overlays.
 */
using System.Numerics;
using Client.Activities.Storybook2;
using WrenfoldTools.Books;
using Xunit;

namespace Tests.Books;

public sealed class BookOverlayTextTests
{
    /// <summary>
    /// Both spreads have the same name, and only the first has overlays, so they must be found by
    /// the spread's number.
    /// </summary>
    private const string Source = """
        title      Bees

        spread     Garden
        page       Bee | A bee.
          bubble   narrator: Buzz!
          bubble   girl: I'm {grey/gray}!
          region   bee: Buzz!
        page       Cat | A cat.
          bubble   mole 60 70 85 90 UpperLeft: Hello.

        spread     Garden
        page       Dog | A dog.
        page       Dog | Two dogs.
        """;

    [Fact]
    public void BookOverlayTextChangesOnlyTheLinesOfChangedOverlays()
    {
        var text = new BookOverlayText(Source);
        Storybook2SpeechBubbleData buzz = new() { Text = "Buzz!", AnchorMin = new Vector2(0.1f, 0.8f), AnchorMax = new Vector2(0.35f, 0.97f) };
        // The text has only one of the two spellings in the source, yet it must be matched with
        // the line that has both.
        Storybook2SpeechBubbleData grey = new() { Text = "I'm grey!", Direction = SpeechBubbleDirection.UpperRight };
        Storybook2SpeechBubbleData hello = new() { Text = "Hello." };
        Storybook2InteractableData found = new() { Name = "bee", AnchorMin = new Vector2(0.2f), AnchorMax = new Vector2(0.3f) };
        var data = new SpreadData { SpeechBubbles = [buzz, grey, hello], Interactables = [found] };
        text.Connect(1, data);
        text.Update(1, data);
        // The bubble and the region have positions here but none in the source. An overlay that
        // hasn't moved must not gain them.
        Assert.Equal(Source, text.ToString());

        // Less than the rounding error of a written position.
        buzz.AnchorMin.X += 0.0001f;
        grey.AnchorMin = new Vector2(0.25f, 0.6f);
        // Positions are written as percentages with at most one decimal: 0.4567 becomes 45.7.
        grey.AnchorMax = new Vector2(0.4567f, 0.8f);
        found.AnchorMax = new Vector2(0.4f);
        data.SpeechBubbles.Remove(hello);
        // The new bubble takes the line of the removed one and has the narrator as its speaker.
        data.SpeechBubbles.Add(new Storybook2SpeechBubbleData { Text = "New!", AnchorMin = new Vector2(0.6f), AnchorMax = new Vector2(0.8f) });
        // The equal name must not lead to the first region's line: a second line follows it,
        // without a text.
        data.Interactables.Add(new Storybook2InteractableData { Name = "bee", AnchorMin = new Vector2(0.1f), AnchorMax = new Vector2(0.2f) });
        text.Update(1, data);
        Assert.Equal(
            Source.Replace("girl: I'm", "girl 25 60 45.7 80 UpperRight: I'm")
                .Replace("region   bee: Buzz!\n", "region   bee 20 20 40 40: Buzz!\n  region   bee 10 10 20 20\n")
                .Replace("mole 60 70 85 90 UpperLeft: Hello.", "narrator 60 60 80 80 UpperLeft: New!"),
            text.ToString());
    }
}
