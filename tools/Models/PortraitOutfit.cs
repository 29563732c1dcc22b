/*
 * Turns a classmate's name into the materials that a PortraitFigure takes as its outfit, where the
 * keys also decide which objects are seen. The classmate's data supplies asset keys and gradient
 * positions. The runtime type of a key gives the object's name and, with the key's text, the
 * material's path. Gradient positions and the hair colour become hex tints that replace the
 * materials' own.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Character;
using Client.GameData.Common;
using Client.Stories;
using GameEngine;
using SkiaSharp;
using Velmont.Wrenfold.Shared.Account;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Dresses the kid of a portrait as one of the named classmates, from the same data as the game does.</summary>
internal static class PortraitOutfit
{
    private const string Gradients = "Screens/AvatarCustomisation/Gradients/";
    private const string Mouths = "World/Physicals/Actors/Player/Customization/MouthShapes/";
    private const string UsualMouth = "Mouth002Smile";
    private const string KeyRoot = "Client.Assets.";

    /// <returns>The material of each mesh that is seen, by the name of its object.</returns>
    public static Dictionary<string, PortraitMaterial> Of(ContentContext context, string child, string? mouth)
    {
        if (!Enum.TryParse<ActorNames>(child, out var actor) || !ActorOutfitData.Data.TryGetValue(actor, out var data))
            throw new ContentException($"there is no classmate \"{child}\"");
        var gender = data.Gender == Gender.Boy ? "Boy" : "Girl";
        var skin = PortraitMaterial.Read(context, "Models/Kid/Skin", Pick(context, "GradientSkin", data.SkinValue));
        var hair = PortraitMaterial.Read(context, MaterialOf(data.Hair!), HexOf(StudentCustomizer.TintOf(data.HairColor)));
        var outfit = new Dictionary<string, PortraitMaterial>
        {
            ["CommonHead"] = skin,
            ["CommonHands"] = skin,
            ["CommonEyes"] = PortraitMaterial.Read(context, "Models/Kid/Eye", Pick(context, "GradientRainbow", data.EyeValue)),
            ["CommonMouthOverlay"] = PortraitMaterial.Read(context, Mouths + (mouth ?? UsualMouth)),
            [gender + "Eyebrows"] = hair,
            [MeshOf(data.Hair!)] = hair,
        };
        // OfType drops null entries, so an empty slot adds no object.
        foreach (var clothes in new[] { data.Top, data.Bottom, data.Shoes, data.Extras }.OfType<object>())
            outfit[MeshOf(clothes)] = PortraitMaterial.Read(context, MaterialOf(clothes));
        // Listing the arms is what makes them visible; longer sleeves leave them out.
        if (MeshOf(data.Top!).EndsWith("Tshirt", StringComparison.Ordinal))
            outfit[gender + "Arms"] = skin;
        // The whole name after the gender must match: "GirlSkirt" without its first 4 letters is
        // "Skirt", which bares the legs.
        if (MeshOf(data.Bottom!)[gender.Length..] is "Shorts" or "Skirt")
            outfit[gender + "Legs"] = skin;
        return outfit;
    }

    private static string MeshOf(object key) => key.GetType().Name;

    /// <summary>
    /// The root is cut off by length, so the key's type must lie below it: key Red of type
    /// Client.Assets.Tops_.BoyTshirt gives "Tops/BoyTshirt/Red".
    /// </summary>
    private static string MaterialOf(object key) => $"{key.GetType().FullName![KeyRoot.Length..].Replace("_.", ".").Replace('.', '/')}/{key}";

    /// <summary>
    /// Fractions are cut off: 0.5 becomes 127, written 7F.
    /// </summary>
    private static string HexOf(Color colour) => $"#{(int)(colour.R * 255):X2}{(int)(colour.G * 255):X2}{(int)(colour.B * 255):X2}";

    /// <param name="value">From 0 at the left edge of the gradient to 1 at the right.</param>
    private static string Pick(ContentContext context, string gradient, float value)
    {
        using var picture = SKBitmap.Decode(context.Read($"assets/{Gradients}{gradient}.png"));
        // In a gradient 256 pixels wide, 1 would give column 256, so it is limited to 255.
        var colour = picture.GetPixel((int)Math.Clamp(picture.Width * value, 0, picture.Width - 1), picture.Height / 2);
        return $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
    }
}
