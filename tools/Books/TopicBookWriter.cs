using System;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Generates the template, the animations and the scripts of a topic book.</summary>
internal sealed class TopicBookWriter(BookFile book, BookPropCatalog props)
{
    /// <summary>The folder with the templates from which all topic books are made.</summary>
    private const string Parts = "Activities/Storybook/Parts/";
    private const string TitleClip = "TitlePage";

    /// <summary>The version of the format of spoken texts.</summary>
    private const int SpeechVersion = 3;

    /// <summary>The time before the narrator begins to read a page.</summary>
    private const float SpeechStartSeconds = 0.3f;

    public IEnumerable<(string File, object Source)> Sources()
    {
        var controller = $"{BookFile.TopicAssets}{book.Name}/Internals/Pages";
        var layouts = book.Spreads.ConvertAll(spread => BookLayout.Of(props, spread));
        var motions = new TopicMotions(book, layouts);
        var clips = new Dictionary<string, object> { [TitleClip] = motions.Title() };
        foreach (var number in Enumerable.Range(0, 2 * book.Spreads.Count))
            clips[$"Page{number + 1}"] = motions.Page(number);
        yield return ($"animation/clips/{controller}.json", clips);
        var states = clips.Keys.ToDictionary(static name => name, static _ => new object());
        yield return ($"animation/controllers/{controller}.json", new { layers = new[] { new { @default = TitleClip, states } } });

        var components = new[] { new { type = "Animator", controller } };
        object[] children =
        [
            Element("Cover", Parts + "Cover", [], new { type = "UiImage", sprite = BookPaths.PartsOf(book) + "Cover" }),
            .. book.Spreads.Select((spread, number) => Spread(spread, number, layouts[number])),
            Element("LeftText", Parts + "LeftText", []),
            Element("RightText", Parts + "RightText", []),
        ];
        yield return (
            $"assets/{BookFile.TopicAssets}{book.Name}/{book.Name}.template.json", new { template = Parts + "Book", name = book.Name, components, children });

        foreach (var (number, page) in book.Pages.Index())
        {
            var differs = page.Lines.Any(Wording.Differs);
            foreach (var (path, culture) in BookPaths.OfTopic($"{BookFile.TopicAssets}JSON/{book.Name}", BookFile.ScriptKey(number), differs))
                yield return ($"assets/{path}.txt", Script(page, number, culture));
        }
    }

    private static Dictionary<string, object> Element(string name, string template, IEnumerable<object> children, params object[] components) => new()
    {
        ["name"] = name,
        ["template"] = template,
        ["components"] = components,
        ["children"] = children,
    };

    /// <summary>The scene object of a spread, with one or two pictures.</summary>
    private object Spread(BookSpread spread, int number, List<BookThing> things)
    {
        List<object> pictures = [];
        var pictureCount = spread.IsDivided ? 2 : 1;
        for (var picture = 0; picture < pictureCount; picture++)
            pictures.Add(Picture(spread, picture, things));
        pictures.Add(Element("Fold", Parts + "Fold", []));
        return Element(TopicMotions.SpreadName(number), Parts + "Spread", pictures);
    }

    /// <summary>The picture across a spread, or that of one page.</summary>
    private object Picture(BookSpread spread, int number, List<BookThing> things)
    {
        const float Half = BookLayout.Width / 2f;
        const float HalfGap = BookLayout.Gap / 2f;
        var backdrop = spread.BackdropOf(number);
        var left = spread.IsDivided && number == 1 ? Half + HalfGap : 0;
        var width = spread.IsDivided ? Half - HalfGap : BookLayout.Width;
        var height = BookLayout.HeightOf(spread);
        // The halves are not scaled to fit beside the gap, which hides a strip of them.
        var backdropWidth = spread.IsDivided ? Half : BookLayout.Width;
        var backdropLeft = number == 1 ? -HalfGap : 0;
        var backdropArea = BookLayout.BackdropArea(backdropWidth, backdropWidth / 2, BookSizes.Of(props, spread, number).Zoom);
        var sprite = spread.IsDivided ? BookPaths.HalfBackdrop(book, backdrop, number) : BookBackdropStep.Painted + backdrop;
        var shown = things.Index().Where(thing => !spread.IsDivided || thing.Item.Page == number);
        var backdropRect = Rect(backdropLeft + backdropArea.MidX, backdropArea.Bottom, backdropArea.Width, backdropArea.Height);
        return Element(
            TopicMotions.PictureName(number),
            Parts + "Picture",
            [
                Element("Backdrop", Parts + "Thing", [], backdropRect, Image(sprite)),
                .. shown.Select(thing => Thing(thing.Index, thing.Item, left, props.StageOf(backdrop).Light)),
            ],
            new { type = "UiRect", anchoredPosition = new[] { left, 0 }, sizeDelta = new[] { width, height } });
    }

    private static object Rect(float x, float bottom, float width, float height) =>
        new { type = "UiRect", anchoredPosition = new[] { x, -bottom }, sizeDelta = new[] { width, height } };

    private static object Image(string sprite, string colour = "#FFFFFF") => new { type = "UiImage", sprite, colour };

    private object Thing(int index, BookThing thing, float left, string light) => Element(
        TopicMotions.ThingName(index),
        Parts + "Thing",
        [],
        Rect(thing.Feet.X - left, thing.UpperLeft.Y + thing.Size, thing.Size, thing.Size),
        Image(BookPaths.PartsOf(book) + thing.Look.Key, props.TakesLight(thing.Look) ? light : "#FFFFFF"));

    /// <summary>The text, speech and answers of a page.</summary>
    private object Script(BookPage page, int number, string culture)
    {
        var speech = new
        {
            audioOffset = SpeechStartSeconds,
            isPhonospell = false,
            clipType = typeof(Narrator).FullName,
            clipValue = book.NarrationKey(number),
        };
        return new
        {
            allowAnyAnswer = page.AnyAnswer,
            text = string.Join('\n', page.Lines.Select(line => BookText.Printed(culture, line))),
            speechData = new { version = SpeechVersion, speechParts = new[] { speech } },
            pictureButtons = page.Answers.Select(PictureButton),
        };
    }

    private static object PictureButton(string word)
    {
        if (!Enum.TryParse<Pictures>(word, out _) || !Enum.TryParse<Narrator>(word, out _))
            throw new FormatException($"the answer \"{word}\" is no word with a picture and a sound");
        return new { itemType = typeof(Pictures).FullName, itemValue = word };
    }
}
