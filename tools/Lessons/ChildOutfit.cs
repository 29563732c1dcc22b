using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>Chooses the visible objects of a child in a picture, and their materials.</summary>
internal static class ChildOutfit
{
    public const string DefaultMouth = "Mouth002Smile";

    /// <summary>The mouths of the poses that a gentle smile does not suit.</summary>
    private static readonly Dictionary<string, string> MouthOfPose = new()
    {
        ["Sad"] = "Mouth016Sad",
        ["FaceHide"] = "Mouth016Sad",
        ["Sob"] = "Mouth018Sad",
        ["SobInfant"] = "Mouth018Sad",
        ["Droop"] = "Mouth016Sad",
        ["Tired"] = "Mouth028Tired",
        ["Yawn"] = "Mouth028Tired",
        ["Surprise"] = "Mouth041Wat",
        ["HandsOnHead"] = "Mouth041Wat",
        ["Think"] = "Mouth036Confused",
        ["Shrug"] = "Mouth036Confused",
        ["Frown"] = "Mouth016Sad",
        ["Angry"] = "Mouth010Angry",
        ["SleepStand"] = "Mouth000Smile",
        ["Lie"] = "Mouth000Smile",
        ["Asleep"] = "Mouth000Smile",
        ["EyesAsleep"] = "Mouth000Smile",
        ["CheerUp"] = "Mouth031Happy",
        ["ArmsUp"] = "Mouth031Happy",
        ["StarJump"] = "Mouth031Happy",
        ["ShowCard"] = "Mouth031Happy",
        ["TalkOpen"] = "Mouth101VisemeA",
        ["FluteR"] = "Mouth041Wat",
        ["TrumpetR"] = "Mouth041Wat",
        ["BrushTeeth"] = "Mouth037Grin",
        ["MicR"] = "Mouth101VisemeA",
    };

    /// <summary>The mouths that open wider to speak.</summary>
    private static readonly Dictionary<string, string> OpenMouths = new()
    {
        [DefaultMouth] = "Mouth003Smile",
        ["Mouth000Smile"] = "Mouth003Smile",
        ["Mouth010Angry"] = "Mouth012Angry",
        ["Mouth016Sad"] = "Mouth018Sad",
        ["Mouth036Confused"] = "Mouth101VisemeA",
    };

    /// <summary>The open mouth with the expression of another one.</summary>
    public static string Opened(string mouth) => OpenMouths.GetValueOrDefault(mouth, mouth);

    /// <summary>The mouth that suits a pose.</summary>
    public static string MouthOf(string pose) => MouthOfPose.GetValueOrDefault(pose, DefaultMouth);

    /// <param name="child">An entry of <see cref="PosedFigure.People"/>.</param>
    /// <param name="pose">The name of the child's pose, which determines the mouth.</param>
    /// <param name="clothes">Clothes that replace the child's own ones of the same kind, such as "GirlTops/GirlJacket/BlueBlazer".</param>
    /// <returns>The materials of all visible objects by name.</returns>
    public static Dictionary<string, PortraitMaterial> Read(ContentContext context, SheetEntry child, string pose = "", IReadOnlyList<string>? clothes = null)
    {
        var skin = PortraitMaterial.Read(context, KidMaterials.Skin, child["skin"]);
        var hair = PortraitMaterial.Read(context, KidMaterials.Hair, child["hair"]);
        var outfit = new Dictionary<string, PortraitMaterial>
        {
            ["CommonHead"] = skin,
            ["CommonHands"] = skin,
            ["CommonEyes"] = PortraitMaterial.Read(context, KidMaterials.Eye),
            ["CommonMouthOverlay"] = PortraitMaterial.Read(context, KidMaterials.Mouths + MouthOf(pose)),
        };
        clothes ??= [];
        var ownClothes = child.List("wears").Where(own => !clothes.Any(other => KindOf(other) == KindOf(own)));
        foreach (var piece in ownClothes.Concat(clothes))
        {
            if (piece.Split('/') is not [var kind, var name, _])
                throw new ContentException($"\"{piece}\" is no piece of clothing", child.File, child.Line, child.Name);
            outfit[name] = kind == "Hair" ? hair : PortraitMaterial.Read(context, KidMaterials.Wardrobe + piece);
            if (kind is "Hair" or "Glasses" or "Costumes")
                continue;
            var gender = kind.StartsWith("Girl", StringComparison.Ordinal) ? "Girl" : "Boy";
            outfit[gender + "Eyebrows"] = hair;
            if (BareLimbsWith(name) is { } limbs)
                outfit[gender + limbs] = skin;
        }

        return outfit;
    }

    /// <summary>The limbs that a piece of clothing such as "BoyTshirt" leaves bare: "Arms" or "Legs", or null.</summary>
    public static string? BareLimbsWith(string clothes)
    {
        if (clothes.EndsWith("Tshirt", StringComparison.Ordinal))
            return "Arms";
        var leavesLegsBare = clothes.EndsWith("Shorts", StringComparison.Ordinal) || clothes.EndsWith("Skirt", StringComparison.Ordinal);
        return leavesLegsBare ? "Legs" : null;
    }

    private static string KindOf(string piece) => piece.Split('/')[0];
}
