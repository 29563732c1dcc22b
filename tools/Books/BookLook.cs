namespace WrenfoldTools.Books;

/// <summary>The appearance of a person or thing in a book, apart from its position and size.</summary>
/// <param name="Pose">The pose of a person or animal; null for a thing.</param>
internal sealed record BookLook(string Name, string? Pose = null)
{
    /// <summary>The side to which a person or animal turns: 1 for the right, -1 for the left.</summary>
    public int Facing { get; init; } = 1;

    public BookTurn Turn { get; init; }

    /// <summary>The angle by which a person or animal turns to the left or, if negative, to the right, in degrees.</summary>
    public float Yaw => -Facing * (int)Turn;

    /// <summary>Whether the picture of a thing is mirrored.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>The thing that a person or animal holds, or null.</summary>
    public string? Held { get; init; }

    /// <summary>The names of the clothes that a person or animal wears, joined by "+".</summary>
    public string Worn { get; init; } = "";

    /// <summary>Whether there is a shadow on the ground below it.</summary>
    public bool HasShadow { get; init; }

    public BookLookStyle Style { get; init; }

    /// <summary>Whether it is near to the viewer, which needs a picture with more pixels.</summary>
    public bool IsClose { get; init; }

    /// <summary>The thing that is drawn instead of the named one, or null.</summary>
    public string? Drawn { get; init; }

    /// <summary>Whether a person or animal opens its mouth to speak.</summary>
    public bool IsSpeaking { get; init; }

    /// <summary>Whether water hides the lower part.</summary>
    public bool IsAfloat { get; init; }

    /// <summary>The file name of the picture, which describes the whole appearance.</summary>
    public string Key => string.Concat(
        Drawn ?? Name,
        Pose?.Replace("~", "Mirrored").Replace("+", "With").Replace("&", "And"),
        Direction,
        IsMirrored ? "Mirrored" : "",
        Held == null ? "" : "Holding" + Held,
        Worn.Length == 0 ? "" : "Wearing" + Worn.Replace("+", ""),
        HasShadow ? "" : "Aloft",
        IsClose ? "Close" : "",
        IsSpeaking ? "Speaking" : "",
        IsAfloat ? "Afloat" : "",
        Style == BookLookStyle.Whole ? "" : Style.ToString());

    private string Direction
    {
        get
        {
            if (Pose == null || Turn == BookTurn.None)
                return "";
            return (Facing > 0 ? "Right" : "Left") + Turn;
        }
    }
}
