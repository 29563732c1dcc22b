using System;

namespace WrenfoldTools.Code;

/// <summary>A part of a spread's picture that can be tapped.</summary>
/// <param name="Name">A word of the curriculum, which the narrator says.</param>
public sealed record BookRegion(string Name, BookPlace Place)
{
    /// <summary>Reads "frog 60 10 75 35".</summary>
    public static BookRegion Read(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [.. var name, _, _, _, _] parts && name.Length > 0
        ? new BookRegion(string.Join(' ', name), BookPlace.Read(parts[^4..]))
        : throw new FormatException($"\"{text}\" is no name with a place");
}
