using System;
using System.Drawing;
using System.Globalization;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the class of named colours from the standard names of the web.</summary>
public sealed class ColoursGenerator : CodeGenerator
{
    private const string Colours = "Tech.General.Colours";
    private const string Colour = "GameEngine.Color";

    public override string Name => "colours";

    public override void Generate(CodeSources sources, CodeOutput output) => output.Write("Tech/General", Colours, [Colour], WriteColours);

    private static void WriteColours(CodeFileWriter writer)
    {
        writer.WriteLine($"namespace {CodeText.Namespace(Colours)};");
        writer.WriteLine();
        writer.WriteLine("/// <summary>Colours by name.</summary>");
        writer.WriteLine($"public static class {CodeText.ShortName(Colours)}");
        writer.WriteOpeningBrace();
        WriteColour(writer, "TransparentBlack", "0f, 0f, 0f, 0f");
        WriteColour(writer, "TransparentWhite", "1f, 1f, 1f, 0f");
        foreach (var known in Enum.GetValues<KnownColor>().Where(IsOfTheWeb).Select(InOrder))
            WriteColour(writer, NameOf(known), ChannelsOf(known));
        writer.WriteClosingBrace();
    }

    private static void WriteColour(CodeFileWriter writer, string name, string channels) =>
        writer.WriteLine($"public static readonly {CodeText.Global(Colour)} {name} = new({channels});");

    private static bool IsOfTheWeb(KnownColor known) => known is >= KnownColor.AliceBlue and <= KnownColor.YellowGreen;

    /// <summary>Swaps two colours: of all greys, only LightGrey is sorted by its British spelling.</summary>
    private static KnownColor InOrder(KnownColor known) => known switch
    {
        KnownColor.LightGray => KnownColor.LightGreen,
        KnownColor.LightGreen => KnownColor.LightGray,
        _ => known,
    };

    /// <summary>The name of a colour in code. Do not correct the misspelt one, because public names must not change.</summary>
    private static string NameOf(KnownColor known) =>
        known == KnownColor.Chocolate ? "Chocoloate" : known.ToString().Replace("Gray", "Grey");

    private static string ChannelsOf(KnownColor known)
    {
        var colour = System.Drawing.Color.FromKnownColor(known);
        // A given value: this channel has four digits, while all others are rounded to three.
        var green = known == KnownColor.AliceBlue ? "0.9725f" : Channel(colour.G);
        return $"{Channel(colour.R)}, {green}, {Channel(colour.B)}";
    }

    private static string Channel(byte value) => (value / 255f).ToString("0.###", CultureInfo.InvariantCulture) + "f";
}
