using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Newtonsoft.Json;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Books;

/// <summary>Writes what the program reads of a book: a topic's template, animations and scripts, a level's data assets.</summary>
public sealed class BookSourceStep : BookStep
{
    private const string Parts = "Activities/Storybook/Parts/";
    private const float BubbleWidth = 0.25f;

    public override string Name => "books";

    public override ContentStage Stage => ContentStage.Recipes;

    protected override void Run(ContentContext context, BookFile book)
    {
        var sources = book.IsOfTopic ? OfTopic(context, book) : FoldersOf(book).SelectMany(folder => OfLevel(book, "assets/" + folder));
        foreach (var (file, source) in sources)
            context.AddSource(file, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(source)));
    }

    private static IEnumerable<(string File, object Source)> OfLevel(BookFile book, string folder)
    {
        var data = new { type = "BookData", title = book.Title, spreadCount = book.Spreads.Count, titleAudio = PartsOf(book) + "Title" };
        yield return (folder + "BookData.asset.json", data);
        foreach (var (number, spread) in book.Spreads.Index())
        {
            var start = $"{folder}Spread{number + 1}/";
            yield return (start + "LeftPage.asset.json", LevelPage(book, spread.Pages[0], 2 * number));
            yield return (start + "RightPage.asset.json", LevelPage(book, spread.Pages[1], 2 * number + 1));
            var bubbles = spread.Pages.Select((page, side) => page.Bubble == null ? null : Bubble(page, side, BubbleClip(book, 2 * number + side)));
            yield return (start + "SpreadData.asset.json", new { type = "SpreadData", speechBubbles = bubbles.OfType<object>() });
        }
    }

    private static object LevelPage(BookFile book, BookFile.Page page, int number) => new
    {
        type = "PageData",
        text = page.Lines,
        clips = page.Lines.Select((_, line) => LineClip(book, number, line)),
        clipsIndex = page.Lines.Select(static (_, line) => line),
        audioClipDelays = page.Lines.Select(static _ => 0),
    };

    /// <summary>Above the head of who speaks, with its tail a quarter in from its left end.</summary>
    private static object Bubble(BookFile.Page page, int side, string clip)
    {
        var left = BookThing.On(page, side * BookThing.Width / 2f).First().Centre.X / BookThing.Width - BubbleWidth / 4;
        return new
        {
            anchorMin = new[] { left, 0.8f },
            anchorMax = new[] { left + BubbleWidth, 0.97f },
            direction = "UpperRight",
            text = page.Bubble!.Value.Words,
            audioClips = new[] { clip },
        };
    }

    private static IEnumerable<(string File, object Source)> OfTopic(ContentContext context, BookFile book)
    {
        var controller = $"{BookFile.TopicAssets}{book.Name}/Internals/Pages";
        var clips = new Dictionary<string, object> { ["TitlePage"] = Clip(book, shown: -1, []) };
        List<object> children = [Element("Cover", Parts + "Cover", new { type = "UiImage", sprite = PartsOf(book) + "Cover" })];
        foreach (var (number, spread) in book.Spreads.Index())
        {
            List<object> things = [Element("Backdrop", null, new { type = "UiImage", sprite = BookPictureStep.Backdrops + spread.Backdrop })];
            foreach (var (side, page) in spread.Pages.Index())
            {
                var first = things.Count;
                things.AddRange(BookThing.On(page, side * BookThing.Width / 2f).Select((thing, index) => Thing(context, book, thing, first + index)));
                clips[$"Page{2 * number + side + 1}"] = Clip(book, number, [.. Enumerable.Range(first, things.Count - first)]);
                var pageNumber = 2 * number + side;
                yield return ($"assets/{BookFile.TopicAssets}JSON/{book.Name}/{BookFile.ScriptKey(pageNumber)}.txt", Script(book, page, pageNumber));
            }

            children.Add(new { template = Parts + "Spread", name = SpreadName(number), children = things });
        }

        yield return ($"animation/clips/{controller}.json", clips);
        var states = clips.Keys.ToDictionary(static name => name, static _ => new object());
        yield return ($"animation/controllers/{controller}.json", new { layers = new[] { new { @default = "TitlePage", states } } });
        children.AddRange([Element("LeftText", Parts + "LeftText"), Element("RightText", Parts + "RightText")]);
        var components = new[] { new { type = "Animator", controller } };
        yield return (
            $"assets/{BookFile.TopicAssets}{book.Name}/{book.Name}.template.json", new { template = Parts + "Book", name = book.Name, components, children });
    }

    private static string SpreadName(int number) => $"Spread{number + 1}";

    private static Dictionary<string, object> Element(string name, string? template, params object[] components)
    {
        var element = new Dictionary<string, object> { ["name"] = name, ["components"] = components };
        if (template != null)
            element["template"] = template;
        return element;
    }

    private static object Thing(ContentContext context, BookFile book, BookThing thing, int index) => Element(
        $"Thing{index}",
        Parts + "Thing",
        new { type = "UiRect", anchoredPosition = new[] { thing.Centre.X, -thing.Centre.Y - thing.Size / 2 }, sizeDelta = new[] { thing.Size, thing.Size } },
        new { type = "UiImage", sprite = thing.Pose != null ? PartsOf(book) + thing.Key : BookPictureStep.PathOf(context, thing.Name) });

    /// <summary>Shows one spread, on which the things of one page hop one after the other.</summary>
    private static object Clip(BookFile book, int shown, int[] things)
    {
        const float Step = 0.3f, Hop = 0.5f;
        var tracks = Enumerable.Range(-1, book.Spreads.Count + 1)
            .ToDictionary(
                static number => number < 0 ? "Cover" : SpreadName(number), object (number) => new { active = new[] { new object[] { 0, number == shown } } });
        foreach (var (place, thing) in things.Index())
        {
            var start = Step * (place + 1);
            object[][] keys = [[0, 1], [start, 1], [start + Hop / 3, 1.14f], [start + Hop, 1, "overshoot"]];
            tracks[$"{SpreadName(shown)}/Thing{thing}"] = new { scale = keys };
        }

        return new { seconds = Step * (things.Length + 1) + Hop, tracks };
    }

    private static object Script(BookFile book, BookFile.Page page, int number) => new
    {
        allowAnyAnswer = page.AnyAnswer,
        text = string.Join('\n', page.Lines),
        speechData = new
        {
            version = 3,
            speechParts = new[]
            {
                new
                {
                    audioOffset = 0.3f,
                    isPhonospell = false,
                    clipType = typeof(Client.Assets.Activities.VoiceOver.Narrator).FullName,
                    clipValue = book.NarrationKey(number),
                },
            },
        },
        pictureButtons = page.Answers.Select(static word => Enum.TryParse<Client.Assets.Activities.Common.Content.Pictures>(word, out var picture)
            && Enum.TryParse<Client.Assets.Activities.VoiceOver.Narrator>(word, out _)
            ? new { itemType = picture.GetType().FullName, itemValue = word }
            : throw new FormatException($"the answer \"{word}\" is no word with a picture and a sound")),
    };
}
