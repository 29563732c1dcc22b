using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>A child, an animal or the picture of a word, in its place on a spread of <see cref="Width"/> by <see cref="Height"/>.</summary>
/// <param name="Pose">Null for a picture.</param>
/// <param name="Centre">From the upper left.</param>
internal sealed record BookThing(string Name, string? Pose, float Yaw, Vector2 Centre, float Size)
{
    public const int Width = 1152;
    public const int Height = 576;

    private const float Ground = 470;
    private const float Sky = 130;
    private const float Middle = 300;
    private const float Margin = 36;
    private const float FigureSize = 430;
    private const float PictureSize = 200;
    private const int MostInARow = 3;

    /// <summary>A key that is equal for items that look identical.</summary>
    public string Key => Pose == null ? Name : $"{Name}{Pose.Replace("~", "Mirrored")}{(Yaw < 0 ? "Left" : "Right")}";

    /// <summary>Sets the things of a page side by side.</summary>
    /// <param name="left">Where the page begins.</param>
    public static IEnumerable<BookThing> On(BookFile.Page page, float left, float width = Width / 2)
    {
        var room = (width - 2 * Margin) / Math.Max(1, page.Things.Length);
        return page.Things.SelectMany((text, place) => Read(text, left + Margin + room * (place + 0.5f), room, looksRight: place < page.Things.Length / 2f));
    }

    private static IEnumerable<BookThing> Read(string text, float x, float room, bool looksRight)
    {
        var words = text.Split(' ');
        var marks = words.TakeWhile(static word => !char.IsUpper(word[0])).ToArray();
        var scale = marks.Contains("big") ? 1.45f : marks.Contains("small") ? 0.6f : 1;
        if (words[marks.Length..] is [var figure, var pose])
            return [new BookThing(figure, pose, looksRight ? -18 : 18, new Vector2(x, Ground + 24 - FigureSize * scale / 2), FigureSize * scale)];
        if (words[marks.Length..] is not [var picture])
            throw new FormatException($"\"{text}\" is neither a picture nor somebody in a pose");

        var count = marks.Select(static mark => int.TryParse(mark, out var number) ? number : 1).Append(1).Max();
        var columns = count == 4 ? 2 : Math.Min(count, MostInARow);
        var size = MathF.Min(PictureSize * (count > 1 ? 0.8f : 1), room / columns * 0.96f) * scale;
        var y = marks.Contains("high") ? Sky : marks.Contains("middle") ? Middle : Ground - size / 2;
        if (marks.Contains("round"))
            return [new BookThing("Badge", null, 0, new Vector2(x, Middle), size), new BookThing(picture, null, 0, new Vector2(x, Middle), size * 0.7f)];
        return Enumerable.Range(0, count).Select(index =>
        {
            var (row, column) = Math.DivRem(index, columns);
            var inRow = Math.Min(columns, count - row * columns);
            return new BookThing(picture, null, 0, new Vector2(x + (column - (inRow - 1) / 2f) * size, y - row * size), size);
        });
    }
}
