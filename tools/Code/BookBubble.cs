using System;

namespace WrenfoldTools.Code;

/// <summary>A speech bubble in a book's picture.</summary>
/// <param name="Speaker">The name of the speaker's voice in content/sounds/cast.json.</param>
/// <param name="Owner">The thing in the picture that speaks with this voice; null if it has the voice's name, or is the first girl or boy of the page.</param>
/// <param name="Place">The position of the bubble; null lets the layout choose one above or beside the speaker's head.</param>
/// <param name="Direction">
/// The corner to which the bubble extends from its tail, as a member of <c>SpeechBubbleDirection</c>. Null means UpperRight, or the layout's choice if
/// there is no place.
/// </param>
public sealed record BookBubble(string Speaker, string? Owner, BookPlace? Place, string? Direction, string Words)
{
    /// <summary>Reads "squirrel: Hello!", "mole at Mouse: Hello!" or "squirrel 10 60 35 95 LowerLeft: Hello!".</summary>
    public static BookBubble Read(string text)
    {
        if (text.Split(':', 2, StringSplitOptions.TrimEntries) is not [var head, var words])
            throw new FormatException($"\"{text}\" needs a speaker and a colon");
        var parts = head.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        string? owner = null;
        if (parts is [_, "at", var name, ..])
        {
            owner = name;
            parts = [parts[0], .. parts[3..]];
        }

        return parts switch
        {
            [var speaker] => new BookBubble(speaker, owner, null, null, words),
            [var speaker, .. { Length: 4 } place] => new BookBubble(speaker, owner, BookPlace.Read(place), null, words),
            [var speaker, .. { Length: 4 } place, var direction] => new BookBubble(speaker, owner, BookPlace.Read(place), direction, words),
            _ => throw new FormatException(
                $"\"{head}\" must be a speaker, alone or followed by the four numbers of a place and, if needed, a direction"),
        };
    }
}
