using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>A person or thing in a book's picture, with its position and movement.</summary>
public sealed class BookItem
{
    private static readonly Dictionary<string, float> Scales = new() { ["tiny"] = 0.4f, ["small"] = 0.65f, ["big"] = 1.4f, ["huge"] = 1.9f };

    private static readonly Dictionary<string, BookMotion> Motions = new()
    {
        ["enters"] = BookMotion.Enter,
        ["leaves"] = BookMotion.Leave,
        ["falls"] = BookMotion.Fall,
        ["flies"] = BookMotion.Fly,
        ["appears"] = BookMotion.Appear,
        ["still"] = BookMotion.Still,
    };

    private BookItem()
    {
    }

    public string Name { get; private set; } = "";

    /// <summary>A key pose from content/animation; null for a picture.</summary>
    public string? Pose { get; private set; }

    /// <summary>The pose that a person changes to while the page is read aloud.</summary>
    public string? NextPose { get; private set; }

    public int Count { get; private set; } = 1;

    /// <summary>The size as a multiple of the item's natural size.</summary>
    public float Scale { get; private set; } = 1;

    public BookLevel Level { get; private set; }

    /// <summary>The direction in which the item faces: -1 is left, 1 is right, and 0 lets the layout choose.</summary>
    public int Facing { get; private set; }

    /// <summary>The position of the item's middle from the left, in percent of its page's width; null lets the layout choose.</summary>
    /// <remarks>If the item has a <see cref="Base"/>, <see cref="X"/> and <see cref="Y"/> are percentages of that thing's size.</remarks>
    public float? X { get; private set; }

    /// <summary>The height of the item's lower edge, in percent of the picture's height; null lets the layout choose.</summary>
    public float? Y { get; private set; }

    public string? Held { get; private set; }

    public IReadOnlyList<string> Worn { get; private set; } = [];

    /// <summary>The thing that a person thinks of, which a bubble above the head shows.</summary>
    public string? Thought { get; private set; }

    /// <summary>The person or thing that somebody looks at, on either page; null lets the layout choose.</summary>
    public string? Watched { get; private set; }

    public BookRelation Relation { get; private set; }

    /// <summary>The thing that <see cref="Relation"/> refers to.</summary>
    public string? Base { get; private set; }

    public BookMotion Motion { get; private set; }

    /// <summary>Reads an item such as "3 small Apple on Table".</summary>
    /// <exception cref="FormatException">The text does not describe an item.</exception>
    public static BookItem Read(string text)
    {
        var item = new BookItem();
        var words = new Queue<string>(text.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        while (words.TryDequeue(out var word))
        {
            if (char.IsUpper(word[0]))
                item.ReadName(word, text);
            else if (item.TryReadWord(word))
                continue;
            else if (!words.TryDequeue(out var value) || !item.TryReadPair(word, value))
                throw new FormatException($"\"{word}\" can't be understood in \"{text}\"");
        }

        return item.Name.Length > 0 ? item : throw new FormatException($"\"{text}\" names nothing");
    }

    private void ReadName(string word, string text)
    {
        if (Name.Length == 0)
            Name = word;
        else if (Pose == null)
            Pose = word;
        else
            throw new FormatException($"\"{text}\" has more than a name and a pose");
    }

    private bool TryReadWord(string word)
    {
        if (Scales.TryGetValue(word, out var scale))
            Scale = scale;
        else if (Motions.TryGetValue(word, out var motion))
            Motion = motion;
        else if (int.TryParse(word, out var count))
            Count = count;
        else if (word is "left" or "right")
            Facing = word == "left" ? -1 : 1;
        else if (word is "high" or "middle" or "far" or "close")
            Level = Enum.Parse<BookLevel>(word, ignoreCase: true);
        else
            return false;
        return true;
    }

    private bool TryReadPair(string word, string value)
    {
        switch (word)
        {
            case "at":
                var place = value.Split('/').Select(static part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
                X = place[0];
                Y = place.Length > 1 ? place[1] : null;
                return true;
            case "holds":
                Held = value;
                return true;
            case "wears":
                Worn = value.Split('+');
                return true;
            case "thinks":
                Thought = value;
                return true;
            case "watches":
                Watched = value;
                return true;
            case "then":
                NextPose = value;
                return true;
            case "on" or "in" or "under" or "behind":
                Relation = Enum.Parse<BookRelation>(word, ignoreCase: true);
                Base = value;
                return true;
            default:
                return false;
        }
    }
}
