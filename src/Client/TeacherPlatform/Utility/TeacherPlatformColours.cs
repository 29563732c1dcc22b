/*
 * Holds the palette as constants in code and makes part of it available by enum value. Code can
 * read a field of Text directly, or pass a FontColour to GetColor, which looks it up in a table
 * built once by reflection. The link between the two is the name alone, so an enum member and its
 * field must be renamed together.
 */
using System;
using System.Collections.Frozen;
using GameEngine;

namespace Client.TeacherPlatform.Utility;

/// <summary>The colours of the Teacher Platform, and of texts and widgets on many screens of the World edition.</summary>
public static class TeacherPlatformColours
{
    /// <summary>
    /// Each FontColour member needs a public static field of exactly the same name in the nested
    /// Text class. If one is missing, GetField returns null and the initialiser throws, which makes
    /// GetColor fail for every colour, not just that one.
    /// </summary>
    private static readonly FrozenDictionary<FontColour, Color> ByName = Enum.GetValues<FontColour>()
        .ToFrozenDictionary(static colour => colour, static colour => (Color)typeof(Text).GetField(colour.ToString())!.GetValue(null)!);

    /// <summary>
    /// Throws for a number cast to FontColour that is not one of its members.
    /// </summary>
    public static Color GetColor(FontColour colour) => ByName[colour];

    /// <summary>The colours of texts and widgets. Those that templates can name are also members of <see cref="FontColour"/>.</summary>
    public static class Text
    {
        public static readonly Color GrapePurple = Color.FromHex("#29215C");
        public static readonly Color Blue = Color.FromHex("#37ABC4");
        public static readonly Color NearBlack = Color.FromHex("#1E1E1E");
        public static readonly Color Black = Color.FromHex("#000000");
        public static readonly Color DarkGrey = Color.FromHex("#4A4A4A");
        public static readonly Color Grey = Color.FromHex("#767676");
        public static readonly Color LightGrey = Color.FromHex("#C0C0C0");
        public static readonly Color White = Color.FromHex("#FFFFFF");
        public static readonly Color BackgroundGrey = Color.FromHex("#F9F9F9");
        /// <summary>
        /// The last two of eight digits are the opacity: 0C is 12 of 255, about 5 percent.
        /// </summary>
        public static readonly Color DarkGreyTransparent = Color.FromHex("#0000000C");
        /// <summary>
        /// Opacity 80 is 128 of 255, about half.
        /// </summary>
        public static readonly Color GreyTransparent = Color.FromHex("#87878780");
        public static readonly Color ButtonPurple = Color.FromHex("#52459E");
        public static readonly Color ButtonBlue = Color.FromHex("#1B8CD4");
        public static readonly Color TextGrey = Color.FromHex("#5E666C");
        public static readonly Color MenuGrey = Color.FromHex("#A6AAAD");
        public static readonly Color BGGrey = Color.FromHex("#F2F2F2");
        public static readonly Color DarkBrown = Color.FromHex("#5B2504");
        public static readonly Color RDLightPurple = Color.FromHex("#7265D0");
        /// <summary>
        /// Differs from GrapePurple only by one step of green, 22 instead of 21, so the two are
        /// easily confused.
        /// </summary>
        public static readonly Color RDDarkPurple = Color.FromHex("#29225C");
        public static readonly Color RDOffBlack = Color.FromHex("#26262A");
        public static readonly Color RDDarkGrey = Color.FromHex("#5D646B");
        public static readonly Color RDLightGrey = Color.FromHex("#CED0D2");
        public static readonly Color RDOffWhite = Color.FromHex("#F5F5F5");
        public static readonly Color RDWhite = Color.FromHex("#FFFFFF");
        public static readonly Color HeronPurple = Color.FromHex("#FF00B8");
        public static readonly Color FontPurple = Color.FromHex("#53469D");
        /// <summary>
        /// Has the same value as DarkGrey but is a separate field, so changing one leaves the other
        /// as it was.
        /// </summary>
        public static readonly Color FontBlack = Color.FromHex("#4A4A4A");
        public static readonly Color FontPlaceholderGrey = Color.FromHex("#838383");
        public static readonly Color BreadCrumbCurrent = Color.FromHex("#9084CD");
        public static readonly Color BreadCrumbPrevious = Color.FromHex("#B2B2B2");
        public static readonly Color DarkYellow = Color.FromHex("#F7D805");
        public static readonly Color Brown = Color.FromHex("#37160A");
        public static readonly Color PaleBlue = Color.FromHex("#3274B7");
        public static readonly Color DarkBlue = Color.FromHex("#29255C");
    }
}
