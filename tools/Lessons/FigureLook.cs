using System.Collections.Generic;

namespace WrenfoldTools.Lessons;

/// <summary>The changes to a person's usual appearance for one picture. Animals ignore them.</summary>
internal sealed record FigureLook
{
    public static FigureLook Usual { get; } = new();

    /// <summary>Clothes that replace those of their kind, such as "GirlTops/GirlJacket/BlueBlazer".</summary>
    public IReadOnlyList<string>? Clothes { get; init; }

    /// <summary>The colour of the hands; null for bare ones.</summary>
    public string? Gloves { get; init; }

    /// <summary>The child whose skin and hair a relative gets. Grandparents keep their grey hair. Null changes nothing.</summary>
    public string? Family { get; init; }

    /// <summary>The name of the mouth, such as "Mouth037Grin"; null for the one that suits the pose.</summary>
    public string? Mouth { get; init; }

    /// <summary>The names of the objects that keep their colours while all others get pale; empty to keep all colours.</summary>
    public IReadOnlyCollection<string> Bright { get; init; } = [];
}
