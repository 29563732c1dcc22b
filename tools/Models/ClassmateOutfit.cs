using System;
using System.Collections.Generic;
using System.Linq;
using Client.Character;
using Client.GameData.Common;
using Client.Stories;
using SkiaSharp;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Models;

/// <summary>Dresses the child of a portrait as one of the named classmates, with the same data as the game.</summary>
internal static class ClassmateOutfit
{
    private const string Gradients = "Screens/AvatarCustomisation/Gradients/";

    /// <param name="child">The name of the classmate.</param>
    /// <param name="mouth">The name of the mouth's material, or null for a smile.</param>
    /// <returns>The materials of all visible objects by name.</returns>
    public static Dictionary<string, PortraitMaterial> Of(ContentContext context, string child, string? mouth)
    {
        if (!Enum.TryParse<ActorNames>(child, out var actor) || !ActorOutfitData.Data.TryGetValue(actor, out var data))
            throw new ContentException($"there is no classmate \"{child}\"");
        var gender = data.Gender == Gender.Boy ? "Boy" : "Girl";
        var skin = PortraitMaterial.Read(context, KidMaterials.Skin, ColourIn(context, "GradientSkin", data.SkinValue));
        var hair = PortraitMaterial.Read(context, KeyTable.PathOf(data.Hair!), StudentCustomizer.TintOf(data.HairColor).ToHexString());
        var outfit = new Dictionary<string, PortraitMaterial>
        {
            ["CommonHead"] = skin,
            ["CommonHands"] = skin,
            ["CommonEyes"] = PortraitMaterial.Read(context, KidMaterials.Eye, ColourIn(context, "GradientRainbow", data.EyeValue)),
            ["CommonMouthOverlay"] = PortraitMaterial.Read(context, KidMaterials.Mouths + (mouth ?? ChildOutfit.DefaultMouth)),
            [gender + "Eyebrows"] = hair,
            [ObjectOf(data.Hair!)] = hair,
        };
        foreach (var clothes in new[] { data.Top, data.Bottom, data.Shoes, data.Extras }.OfType<object>())
        {
            outfit[ObjectOf(clothes)] = PortraitMaterial.Read(context, KeyTable.PathOf(clothes));
            if (ChildOutfit.BareLimbsWith(ObjectOf(clothes)) is { } limbs)
                outfit[gender + limbs] = skin;
        }

        return outfit;
    }

    /// <summary>The name of the object that shows a piece of clothing, which is also the name of its asset key's enumeration.</summary>
    private static string ObjectOf(object key) => key.GetType().Name;

    /// <summary>The colour at a position of a gradient, from 0 at its left edge to 1 at the right.</summary>
    private static string ColourIn(ContentContext context, string gradient, float position)
    {
        using var picture = SKBitmap.Decode(context.Read($"assets/{Gradients}{gradient}.png"));
        var colour = picture.GetPixel((int)Math.Clamp(picture.Width * position, 0, picture.Width - 1), picture.Height / 2);
        return $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
    }
}
