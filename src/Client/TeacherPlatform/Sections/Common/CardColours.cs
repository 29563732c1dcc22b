using System.Linq;
using GameEngine;
using Tech.General;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>The colours of the classroom's cards and page headers, by index.</summary>
public static class CardColours
{
    private static readonly Color[] Overlays =
    [
        new(0.02f, 0.02f, 0.02f, 0.65f), new(0.004f, 0.811f, 0.981f, 0.623f), new(0.564f, 0.712f, 0.26f, 0.81f),
        new(0.038f, 0.176f, 0.424f, 0.6f), new(1, 0.865f, 0, 0.588f), new(0.176f, 0, 1, 0.62f), new(1, 0.3f, 0, 0.73f),
        new(0.603f, 0.521f, 0.487f, 0.488f), new(0.783f, 0.237f, 0.003f, 0.733f), new(0, 1, 0.239f, 0.572f),
    ];

    private static readonly Color[] Pastels =
        [.. new[] { "#FFE3B8", "#CDEFFB", "#DDF3C4", "#D5E0FB", "#FFF2B3", "#E3DBFF", "#FFDCCB", "#FBDDEB", "#FFD9D9", "#CFF5E2" }
        .Select(Color.FromHex)];

    /// <summary>Returns the colour of the short bar below the name on a lesson's card.</summary>
    /// <param name="index">The index of the colour, such as that of a level; a negative number selects a random colour.</param>
    public static Color Overlay(int index) => index < 0 ? Rand.RandomItem(Overlays) : Overlays[index % Overlays.Length];

    /// <summary>Returns a light background colour for the picture of a card or for a page header.</summary>
    public static Color Ground(int index) => Pastels[index % Pastels.Length];
}
