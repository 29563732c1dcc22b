using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>What decides how somebody or something is painted, wherever it stands.</summary>
/// <param name="Pose">Null for a thing.</param>
/// <param name="Yaw">How far a person turns from the reader: below 0 to the right, above to the left.</param>
/// <param name="IsMirrored">Whether a thing's picture looks the other way.</param>
/// <param name="HasShadow">Whether it stands on the ground.</param>
/// <param name="Part">All of a container, or only the front that hides what is inside.</param>
internal sealed record BookLook(string Name, string? Pose, float Yaw, bool IsMirrored, string? Held, string Worn, bool HasShadow, BookLookPart Part)
{
    /// <summary>A file name that is equal for looks that are equal.</summary>
    public string Key => string.Concat(
        Name,
        Pose?.Replace("~", "Mirrored").Replace("+", "With").Replace("&", "And"),
        Pose == null || Yaw == 0 ? "" : Yaw < 0 ? "Right" : "Left",
        Yaw is > -30 and < 30 ? "" : "Side",
        IsMirrored ? "Mirrored" : "",
        Held == null ? "" : "Holding" + Held,
        Worn.Length == 0 ? "" : "Wearing" + Worn.Replace("+", ""),
        HasShadow ? "" : "Aloft",
        Part == BookLookPart.Whole ? "" : Part.ToString());

    public static BookLook Of(BookItem item, string? pose, float yaw, bool isMirrored, bool hasShadow) =>
        new(item.Name, pose, yaw, isMirrored, item.Held, string.Join('+', (IEnumerable<string>)item.Worn), hasShadow, BookLookPart.Whole);
}
