using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>What is seen of a child in a picture, and what it is painted with.</summary>
internal static class Outfit
{
    private const string Wardrobe = "World/Physicals/Actors/Player/OutfitTextures/";
    private const string Mouths = "World/Physicals/Actors/Player/Customization/MouthShapes/";
    private const string Smile = "Mouth002Smile";

    /// <summary>Mouths for the poses that a smile would contradict or that ask for a bigger one.</summary>
    private static readonly Dictionary<string, string> MouthOfPose = new()
    {
        ["Sad"] = "Mouth016Sad",
        ["FaceHide"] = "Mouth016Sad",
        ["Sob"] = "Mouth018Sad",
        ["Droop"] = "Mouth016Sad",
        ["Tired"] = "Mouth028Tired",
        ["Yawn"] = "Mouth028Tired",
        ["Surprise"] = "Mouth041Wat",
        ["HandsOnHead"] = "Mouth041Wat",
        ["Think"] = "Mouth036Confused",
        ["Shrug"] = "Mouth036Confused",
        ["Angry"] = "Mouth010Angry",
        ["SleepStand"] = "Mouth000Smile",
        ["Lie"] = "Mouth000Smile",
        ["CheerUp"] = "Mouth031Happy",
        ["ArmsUp"] = "Mouth031Happy",
        ["StarJump"] = "Mouth031Happy",
        ["TalkOpen"] = "Mouth101VisemeA",
    };

    /// <param name="child">A child of <c>children.txt</c>.</param>
    /// <param name="pose">Decides about the mouth.</param>
    /// <param name="clothes">Clothes that replace those of their kind.</param>
    /// <returns>The materials by the names of the model's objects.</returns>
    public static Dictionary<string, PortraitMaterial> Read(ContentContext context, SheetEntry child, string pose = "", IReadOnlyList<string>? clothes = null)
    {
        var skin = PortraitMaterial.Read(context, "Models/Kid/Skin", child["skin"]);
        var hair = PortraitMaterial.Read(context, "Models/Kid/Hair", child["hair"]);
        var outfit = new Dictionary<string, PortraitMaterial>
        {
            ["CommonHead"] = skin,
            ["CommonHands"] = skin,
            ["CommonEyes"] = PortraitMaterial.Read(context, "Models/Kid/Eye"),
            ["CommonMouthOverlay"] = PortraitMaterial.Read(context, Mouths + MouthOfPose.GetValueOrDefault(pose, Smile)),
        };
        clothes ??= [];
        foreach (var piece in child.List("wears").Where(own => !clothes.Any(other => KindOf(other) == KindOf(own))).Concat(clothes))
        {
            // "GirlBottoms/GirlSkirt/DenimSkirt"
            if (piece.Split('/') is not [var kind, var name, _])
                throw new ContentException($"\"{piece}\" is no piece of clothing", child.File, child.Line, child.Name);
            outfit[name] = kind == "Hair" ? hair : PortraitMaterial.Read(context, Wardrobe + piece);
            if (kind is "Hair" or "Glasses" or "Costumes")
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

    private static string KindOf(string piece) => piece[..piece.IndexOf('/')];
}
