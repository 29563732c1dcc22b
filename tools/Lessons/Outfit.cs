using System;
using System.Collections.Generic;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>What is seen of a child in a picture, and what it is painted with.</summary>
internal static class Outfit
{
    private const string Wardrobe = "World/Physicals/Actors/Player/OutfitTextures/";
    private const string Smile = "World/Physicals/Actors/Player/Customization/MouthShapes/Mouth002Smile";

    /// <param name="child">A child of <c>children.txt</c>.</param>
    /// <returns>The materials by the names of the model's objects.</returns>
    public static Dictionary<string, PortraitMaterial> Read(ContentContext context, SheetEntry child)
    {
        var skin = PortraitMaterial.Read(context, "Models/Kid/Skin", child["skin"]);
        var hair = PortraitMaterial.Read(context, "Models/Kid/Hair", child["hair"]);
        var outfit = new Dictionary<string, PortraitMaterial>
        {
            ["CommonHead"] = skin,
            ["CommonHands"] = skin,
            ["CommonEyes"] = PortraitMaterial.Read(context, "Models/Kid/Eye"),
            ["CommonMouthOverlay"] = PortraitMaterial.Read(context, Smile),
        };
        foreach (var piece in child.List("wears"))
        {
            // "GirlBottoms/GirlSkirt/DenimSkirt"
            if (piece.Split('/') is not [var kind, var name, _])
                throw new ContentException($"\"{piece}\" is no piece of clothing", child.File, child.Line, child.Name);
            outfit[name] = kind == "Hair" ? hair : PortraitMaterial.Read(context, Wardrobe + piece);
            if (kind == "Hair")
                continue;
            var who = kind.StartsWith("Girl", StringComparison.Ordinal) ? "Girl" : "Boy";
            outfit[who + "Eyebrows"] = hair;
            // Longer clothes hide the limbs below them.
            if (name.EndsWith("Tshirt", StringComparison.Ordinal))
                outfit[who + "Arms"] = skin;
            else if (name.EndsWith("Shorts", StringComparison.Ordinal) || name.EndsWith("Skirt", StringComparison.Ordinal))
                outfit[who + "Legs"] = skin;
        }

        return outfit;
    }
}
