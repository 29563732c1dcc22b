using System;
using System.Collections.Generic;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>The appearance of a person or thing in a book, apart from its position and size.</summary>
/// <param name="Pose">The pose of a person or animal; null for a thing.</param>
/// <param name="Yaw">The angle by which a person turns to the left or, if negative, to the right, in degrees.</param>
/// <param name="IsMirrored">Whether the picture of a thing is mirrored.</param>
/// <param name="Held">The thing in a person's hands, or null.</param>
/// <param name="Worn">The names of a person's clothes, joined by "+".</param>
/// <param name="HasShadow">Whether there is a shadow on the ground below it.</param>
/// <param name="IsClose">Whether it is near to the viewer, which needs a picture with more pixels.</param>
/// <param name="Drawn">The thing that is drawn instead of the named one, or null.</param>
/// <param name="IsSpeaking">Whether a person or animal opens its mouth to speak.</param>
/// <param name="IsAfloat">Whether water hides the lower part.</param>
internal sealed record BookLook(
    string Name, string? Pose, float Yaw, bool IsMirrored, string? Held, string Worn, bool HasShadow, BookLookPart Part, bool IsClose = false,
    string? Drawn = null, bool IsSpeaking = false, bool IsAfloat = false)
{
    // The angles above which a person counts as turned to the side completely, far and a little, in degrees.
    private const float SidewaysYaw = 50;
    private const float FarYaw = 40;
    private const float TurnedYaw = 20;

    /// <summary>The file name of the picture, which describes the whole appearance.</summary>
    public string Key => string.Concat(
        Drawn ?? Name,
        Pose?.Replace("~", "Mirrored").Replace("+", "With").Replace("&", "And"),
        Direction,
        MathF.Abs(Yaw) switch
        {
            > SidewaysYaw => "Side",
            > FarYaw => "Far",
            > TurnedYaw => "Turned",
            _ => "",
        },
        IsMirrored ? "Mirrored" : "",
        Held == null ? "" : "Holding" + Held,
        Worn.Length == 0 ? "" : "Wearing" + Worn.Replace("+", ""),
        HasShadow ? "" : "Aloft",
        IsClose ? "Close" : "",
        IsSpeaking ? "Speaking" : "",
        IsAfloat ? "Afloat" : "",
        Part == BookLookPart.Whole ? "" : Part.ToString());

    private string Direction => Yaw switch
    {
        _ when Pose == null => "",
        < 0 => "Right",
        > 0 => "Left",
        _ => "",
    };

    public static BookLook Of(BookItem item, string? pose, float yaw, bool isMirrored, bool hasShadow)
    {
        var worn = string.Join('+', (IEnumerable<string>)item.Worn);
        return new(item.Name, pose, yaw, isMirrored, item.Held, worn, hasShadow, BookLookPart.Whole, item.Level == BookLevel.Close);
    }
}
