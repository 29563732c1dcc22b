/*
 * Generates the assets of small books in memory and inspects the resulting JSON. The constructor
 * writes the shared sources, such as figures, things and a backdrop; each test then adds a book
 * and calls GenerateSources, which runs only the book step. Level books give texts and overlays
 * for each culture, and topic books give a template and animation clips. The theories treat a
 * missing overlay asset as the sign that a book was refused.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Newtonsoft.Json.Linq;
using Tests.ContentBuilder;
using WrenfoldTools.Books;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.Books;

/// <summary>Tests the assets that the content builder generates from the sources of small books.</summary>
public sealed class BookSourceTests : IDisposable
{
    /// <summary>
    /// Level books go into a folder for each culture below this one, and their versions for
    /// beginners into the next.
    /// </summary>
    private const string Level = "assets/Activities/Storybook2/Books/";
    private const string SimpleLevel = "assets/Activities/Storybook2/BooksSimplified/";
    private const string Topic = "assets/Activities/Storybook/";

    private readonly ContentFolder _content = new();

    public BookSourceTests()
    {
        // These sources are in place before each test writes its book, so a test may still replace
        // one, as the test of the flowers does with the backdrop.
        _content.Write("curriculum/children.txt", "Ben\n    wears  BoyTops/BoyTshirt/BoldStripes\nFather\n    build  Grown\n");
        _content.Write("books/clothes.txt", "Hat\n    model  Hats/Straw\n");
        _content.Write("books/things.txt", "Table  1 top 0.6\nCat  0.5\n");
        _content.Write("books/backdrops.txt", "Night  light #B9C2EC\n");
        _content.Write("assets/Activities/Common/Stage/Backdrops/Meadow.svg", "<svg/>");
    }

    public void Dispose() => _content.Dispose();

    [Fact]
    public void LevelBookHasTextsForBothCulturesAndForBeginners()
    {
        // The file name gives the place of the book: C is the third letter, so C4 becomes
        // Series3/Book4.
        _content.Write("books/levels/C4.book", """
            title      Cats
            cover      Meadow: Cat
            spread     Meadow
            page       Cat | It's a {grey/gray} cat. | Miaow!
              simple   A cat.
            page       Ben Stand | It's Ben.
            """);
        var sources = GenerateSources();

        // A bar divides the text of a page into parts, and the first spelling in braces is the
        // British one.
        Assert.Equal(["It's a grey cat.", "Miaow!"], TextOf(sources, Level + "en-UK/Series3/Book4/Spread1/LeftPage"));
        Assert.Equal(["It's a gray cat.", "Miaow!"], TextOf(sources, Level + "en-US/Series3/Book4/Spread1/LeftPage"));
        // The simple line replaces the whole text of its page, including "Miaow!".
        Assert.Equal(["A cat."], TextOf(sources, SimpleLevel + "en-UK/Series3/Book4/Spread1/LeftPage"));
        // A page without a simple line keeps its usual text in the version for beginners.
        Assert.Equal(["It's Ben."], TextOf(sources, SimpleLevel + "en-UK/Series3/Book4/Spread1/RightPage"));
    }

    [Fact]
    public void LevelBookPlacesBubblesAndRegions()
    {
        _content.Write("books/levels/C4.book", """
            title      Cats
            cover      Meadow: Cat
            spread     Meadow
            page       Cat | It's a cat.
              bubble   mole at Cat 10 40 35 60 LowerLeft: Hello!
            page       Ben Stand | It's Ben.
              bubble   boy: I'm Ben.
              region   cat 55 0 75.5 40
              region   ben: Hooray!
            """);

        var overlay = Read(GenerateSources(), Level + "en-UK/Series3/Book4/Spread1/SpreadData.asset.json");
        // A place is written as left, bottom, right and top in percent, so 10 40 35 60 starts at
        // 0.1 and 0.4.
        Assert.Equal([0.1f, 0.4f], overlay["speechBubbles"]![0]!["anchorMin"]!.Values<float>());
        Assert.Equal("LowerLeft", (string?)overlay["speechBubbles"]![0]!["direction"]);
        // A bubble without a position is placed above its speaker: Ben, who stands on the right page.
        Assert.InRange((float)overlay["speechBubbles"]![1]!["anchorMin"]![0]!, 0.5f, 0.78f);
        // Decimals are kept: 75.5 and 40 give the upper right corner 0.755 and 0.4.
        Assert.Equal([0.755f, 0.4f], overlay["interactables"]![0]!["anchorMax"]!.Values<float>());
        Assert.EndsWith("/Cat", (string?)overlay["interactables"]![0]!["audioClip"]);
        // A region without a position covers Ben, but not the text below the picture.
        var region = overlay["interactables"]![1]!;
        // Ranges are used, because these positions follow from Ben's figure and not from numbers
        // in the book.
        Assert.InRange((float)region["anchorMin"]![0]!, 0.55f, 0.75f);
        Assert.InRange((float)region["anchorMin"]![1]!, 0.28f, 0.4f);
        Assert.InRange((float)region["anchorMax"]![0]!, 0.8f, 0.95f);
        Assert.InRange((float)region["anchorMax"]![1]!, 0.75f, 0.95f);
        // A region with its own text has its own sound, named after its page and its number; the
        // cat's region has no text and uses the sound of the word.
        Assert.EndsWith("Page2Region2", (string?)region["audioClip"]);
    }

    [Fact]
    public void TopicBookDividesASpreadIfTheSameItemIsOnBothPages()
    {
        // The first spread stays whole, because counted items such as its three cats may repeat a single one.
        var template = Read(GenerateTopicBook(), Topic + "Pets/Pets.template.json");
        // The first spread has cats on both pages but one picture; the second has Ben on both and
        // gets two.
        Assert.Equal([1, 2], ChildrenOf(template, "Spread").Select(static spread => ChildrenOf(spread, "Picture").Count()));
    }

    [Fact]
    public void TopicBookShowsCountedThingsOneAfterAnother()
    {
        // Only tracks with exactly two "active" keys count here; those without such keys are
        // dropped by OfType.
        var appearances = TracksOf(GenerateTopicBook(), "Page2")
            .Select(static track => track.Value["active"])
            .OfType<JArray>()
            .Where(static keys => keys.Count == 2);
        // The first element of a key is its time. Three different times mean that the cats appear
        // one by one.
        Assert.Equal(3, appearances.Select(static keys => (float)keys[1][0]!).Distinct().Count());
    }

    [Fact]
    public void TopicBookShowsAllThingsOfAGroupAtAnotherThing()
    {
        _content.Write("books/topics/Pets.book", """
            title      Pets
            cover      Meadow: Cat
            spread     Meadow
            page       3 Cat on Table | Three cats!
            page       Ball | A ball.
            """);
        // Single also checks that the spread isn't divided, so that all three cats must be in one
        // picture.
        var spread = ChildrenOf(Read(GenerateSources(), Topic + "Pets/Pets.template.json"), "Spread").Single();
        var things = ChildrenOf(ChildrenOf(spread, "Picture").Single(), "Thing");
        Assert.Equal(3, things.Count(static thing => thing.ToString().Contains("/Cat", StringComparison.Ordinal)));
    }

    [Fact]
    public void TopicBookChangesAPoseWithinAPage()
    {
        // Pages are numbered through the book, two for each spread, so the page with "then" is
        // Page4.
        var sprites = TracksOf(GenerateTopicBook(), "Page4").Select(static track => track.Value["sprite"]).OfType<JArray>();
        // Two sprite keys are one change of pose. Exactly one object may have it, and its two
        // sprites must differ.
        var poses = Assert.Single(sprites, static keys => keys.Count == 2);
        Assert.NotEqual((string?)poses[0][1], (string?)poses[1][1]);
    }

    [Fact]
    public void FlowersOfABackdropStandFree()
    {
        // The first flower is too near to Ben.
        _content.Write("assets/Activities/Common/Stage/Backdrops/Meadow.svg", """
            <svg>
              <use href="#daisy" transform="translate(160 372) scale(1)"/>
              <use href="#pink" transform="translate(420 372) scale(0.9)"/>
            </svg>
            """);
        _content.Write("books/topics/Pets.book", """
            title      Pets
            cover      Meadow: Cat
            spread     Meadow
            page       Ben Stand at 50 | Ben is here.
            page       Cat at 50 | Here is a cat.
            """);
        // The book has one spread with a single picture, so the flowers of the backdrop are sought
        // among the things of that picture.
        var spread = ChildrenOf(Read(GenerateSources(), Topic + "Pets/Pets.template.json"), "Spread").Single();
        var things = ChildrenOf(ChildrenOf(spread, "Picture").Single(), "Thing").Select(static thing => thing.ToString()).ToList();
        // The slash matters: without it, "Daisy" would also match "PinkDaisy", which is expected
        // below.
        Assert.DoesNotContain(things, static thing => thing.Contains("/Daisy", StringComparison.Ordinal));
        Assert.Single(things, static thing => thing.Contains("/PinkDaisy", StringComparison.Ordinal));
    }

    /// <summary>
    /// Ben and the ball are on the bubble's page, so the boy may speak, and so may the mole at the
    /// ball. The girl is absent, and the mole needs a thing to speak from. Father is on the facing
    /// page, and even a position there doesn't help.
    /// </summary>
    [Theory]
    [InlineData("boy: Hello!", true)]
    [InlineData("mole at Ball: Hello!", true)]
    [InlineData("girl: Hello!", false)]
    [InlineData("mole: Hello!", false)]
    [InlineData("boy at Father 60 75 85 95: Hello!", false)]
    public void SpeechBubbleNeedsItsSpeakerOnItsPage(string bubble, bool isAccepted)
    {
        _content.Write("books/levels/C4.book", $"""
            title      Cats
            cover      Meadow: Cat
            spread     Meadow
            page       Ben Stand, Ball | It's Ben.
              bubble   {bubble}
            page       Father Stand, Cat | It's a cat.
            """);
        // A refused book doesn't throw; its overlay asset is just missing from the generated
        // sources.
        Assert.Equal(isAccepted, GenerateSources().ContainsKey(Level + "en-UK/Series3/Book4/Spread1/SpreadData.asset.json"));
    }

    /// <summary>
    /// The left and right edges are equal in all cases, so only height and direction decide. A
    /// bubble at 70 to 90 is above Ben's head and needs an upper direction; one at 30 to 50 needs a
    /// lower one.
    /// </summary>
    [Theory]
    [InlineData("20 70 45 90 UpperRight", true)]
    [InlineData("20 70 45 90 LowerRight", false)]
    [InlineData("20 30 45 50 UpperRight", false)]
    [InlineData("20 30 45 50 LowerRight", true)]
    public void SpeechBubbleEndsAtItsSpeakersHead(string place, bool isAccepted)
    {
        _content.Write("books/levels/C4.book", $"""
            title      Cats
            cover      Meadow: Cat
            spread     Meadow
            page       Ben Stand, Ball | It's Ben.
              bubble   boy {place}: Hello!
            page       Father Stand, Cat | It's a cat.
            """);
        Assert.Equal(isAccepted, GenerateSources().ContainsKey(Level + "en-UK/Series3/Book4/Spread1/SpreadData.asset.json"));
    }

    /// <summary>
    /// At 95, Ben stands close to the fold, which is refused if one backdrop spans the spread. With
    /// a backdrop for each page, the same place is accepted.
    /// </summary>
    [Theory]
    [InlineData("Meadow", 75, true)]
    [InlineData("Meadow", 95, false)]
    [InlineData("Meadow | Meadow", 95, true)]
    public void FoldOfASpreadRunsThroughNoFace(string backdrops, int place, bool isAccepted)
    {
        _content.Write("books/levels/C4.book", $"""
            title      Cats
            cover      Meadow: Cat
            spread     {backdrops}
            page       Ben Stand at {place} | It's Ben.
            page       Ball | It's a ball.
            """);
        Assert.Equal(isAccepted, GenerateSources().ContainsKey(Level + "en-UK/Series3/Book4/Spread1/SpreadData.asset.json"));
    }

    /// <summary>The animated objects of a page of the book "Pets".</summary>
    private static IEnumerable<JProperty> TracksOf(IReadOnlyDictionary<string, byte[]> sources, string page) =>
        ((JObject)Read(sources, "animation/clips/Activities/Storybook/Pets/Internals/Pages.json")[page]!["tracks"]!).Properties();

    /// <summary>
    /// Compares only the start of the name, so "Spread" finds the spreads whatever follows. A
    /// parent without children makes the test fail.
    /// </summary>
    private static IEnumerable<JToken> ChildrenOf(JToken parent, string name) =>
        parent["children"]!.Where(child => ((string)child["name"]!).StartsWith(name, StringComparison.Ordinal));

    /// <summary>
    /// The indexer throws if the asset wasn't generated, so a refused book fails here and isn't
    /// taken for an empty one.
    /// </summary>
    private static JObject Read(IReadOnlyDictionary<string, byte[]> sources, string file) => JObject.Parse(Encoding.UTF8.GetString(sources[file]));

    private static IEnumerable<string?> TextOf(IReadOnlyDictionary<string, byte[]> sources, string page) =>
        Read(sources, page + ".asset.json")["text"]!.Values<string>();

    /// <summary>
    /// One book serves several tests: its first spread has a counted group that appears, and its
    /// second has Ben on both pages with a change of pose. Changing a page affects all of them.
    /// </summary>
    private IReadOnlyDictionary<string, byte[]> GenerateTopicBook()
    {
        _content.Write("books/topics/Pets.book", """
            title      Pets
            cover      Meadow: Cat
            spread     Meadow
            page       Cat under Table | Where is the cat?
            page       3 Cat appears | One, two, three!
            spread     Meadow
            page       Ben Stand | Ben is here.
            page       Ben Stand then CheerUp | Ben is happy.
            """);
        return GenerateSources();
    }

    /// <summary>
    /// Looks at the build at the stage of the recipes and returns the generated files by their path
    /// in the content folder, with their bytes as values.
    /// </summary>
    private IReadOnlyDictionary<string, byte[]> GenerateSources() =>
        ContentBuild.View(new ContentOptions { Sources = _content.Sources, Output = _content.Output, Steps = [new BookSourceStep()] }, ContentStage.Recipes)
            .Sources.Generated;
}
