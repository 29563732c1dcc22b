using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>A picture book as its author wrote it; content/books/README.md says how.</summary>
public sealed class BookFile
{
    public const string Ending = ".book";
    public const string TopicFolder = "books/topics";
    public const string LevelFolder = "books/levels";
    public const string TopicAssets = "Activities/Storybook/";
    public const string NarratorFolder = "Activities/VoiceOver/Narrator";

    /// <exception cref="FormatException">With the number of the line.</exception>
    public BookFile(string file, IEnumerable<string> lines)
    {
        Name = System.IO.Path.GetFileNameWithoutExtension(file);
        IsOfTopic = file.StartsWith(TopicFolder, StringComparison.Ordinal);
        foreach (var (place, line) in lines.Select(static line => line.Trim()).Index().Where(static line => line.Item is not ([] or ['#', ..])))
        {
            if (line.Split(' ', 2, StringSplitOptions.TrimEntries) is not [var key, var text] || !Take(key, text))
                throw new FormatException($"line {place + 1} can't be understood here: {line}");
        }

        if (Title == "" || Cover == null || Spreads.Count == 0 || Spreads.Exists(static spread => spread.Pages.Count != 2))
            throw new FormatException("a book has a title, a cover, and spreads of two pages each");
    }

    public string Name { get; }

    public bool IsOfTopic { get; }

    public string Title { get; private set; } = "";

    /// <summary>A spread of one page.</summary>
    public Spread Cover { get; private set; } = null!;

    /// <summary>The topics whose cover it is.</summary>
    public string[] Thumbnails { get; private set; } = [];

    public List<Spread> Spreads { get; } = [];

    public IEnumerable<Page> Pages => Spreads.SelectMany(static spread => spread.Pages);

    /// <summary>What a topic's book adds to the asset keys of a folder.</summary>
    public IEnumerable<string> KeysIn(string folder) =>
        folder == $"{TopicAssets}JSON/{Name}" ? Pages.Select(static (_, page) => ScriptKey(page))
        : folder == NarratorFolder ? Pages.Select((_, page) => NarrationKey(page))
        : folder == TopicAssets + "Images" ? Thumbnails.Select(static topic => $"TitlePage{topic}Thumbnail")
        : [];

    public static string ScriptKey(int page) => $"Page{page + 1}Data";

    public string NarrationKey(int page) => $"Book{Name}Page{page + 1}";

    private static string[] List(string text) => text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    private bool Take(string key, string text)
    {
        var page = Spreads.LastOrDefault()?.Pages.LastOrDefault();
        switch (key, text.Split(':', 2, StringSplitOptions.TrimEntries))
        {
            case ("title", _):
                Title = text;
                return true;
            case ("thumbnail", _):
                Thumbnails = List(text);
                return true;
            case ("cover", [var backdrop, var things]):
                Cover = new Spread(backdrop, [new Page(List(things), [])]);
                return true;
            case ("spread", _):
                Spreads.Add(new Spread(text, []));
                return true;
            case ("page", _) when Spreads.Count > 0 && text.Split('|', StringSplitOptions.TrimEntries) is [var things, _, ..] parts:
                Spreads[^1].Pages.Add(new Page(List(things), parts[1..]));
                return true;
            case ("ask" or "choose", _) when page != null && IsOfTopic:
                page.Answers = List(text);
                page.AnyAnswer = key == "choose";
                return true;
            case ("bubble", [var speaker, var words]) when page != null && !IsOfTopic:
                page.Bubble = (speaker, words);
                return true;
            default:
                return false;
        }
    }

    public sealed record Spread(string Backdrop, List<Page> Pages);

    public sealed record Page(string[] Things, string[] Lines)
    {
        /// <summary>Pictures to choose from, the right one first.</summary>
        public string[] Answers { get; set; } = [];

        public bool AnyAnswer { get; set; }

        /// <summary>What the first of its things says.</summary>
        public (string Speaker, string Words)? Bubble { get; set; }
    }
}
