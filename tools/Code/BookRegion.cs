using System;

namespace WrenfoldTools.Code;

/// <summary>A part of a spread's picture that can be tapped.</summary>
/// <param name="Name">The name of the thing that can be tapped. If <paramref name="Words"/> is null, it must be a word of the curriculum.</param>
/// <param name="Place">The position of the region; null puts it over the item of that name.</param>
/// <param name="Words">The text that the narrator says; null for the word itself.</param>
public sealed record BookRegion(string Name, BookPlace? Place, string? Words)
{
    private const int PlaceLength = 4;

    /// <summary>Reads "frog", "frog: Croak!" or "frog 60 10 75 35".</summary>
    public static BookRegion Read(string text)
    {
        var parts = text.Split(':', 2, StringSplitOptions.TrimEntries);
        var head = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var hasPlace = head.Length > 0 && char.IsAsciiDigit(head[^1][0]);
        var nameLength = hasPlace ? head.Length - PlaceLength : head.Length;
        if (nameLength <= 0)
            throw new FormatException($"\"{text}\" must be a name, alone or followed by the four numbers of a place");
        var place = hasPlace ? BookPlace.Read(head[nameLength..]) : null;
        return new BookRegion(string.Join(' ', head[..nameLength]), place, parts.Length > 1 ? parts[1] : null);
    }
}
