/*
 * Chooses the look of one counting game at random and loads its four pictures, and holds the
 * recordings of the numbers one to twenty. GetAssets draws a colour and a shape, turns them into
 * asset keys by name, and returns a future that completes with the loaded pictures.
 */
using System;
using System.Collections.Generic;
using Client.Assets.Activities.VoiceOver;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Backgrounds = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Backgrounds;
using Icons = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Icons;
using Insets = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Insets;
using Shapes = Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Shapes;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>Provides the sounds of the numbers, and loads the pictures of the counting game.</summary>
public static class LetsCountAssetLoader
{
    /// <summary>The narrator's recordings of the numbers, starting with one.</summary>
    public static readonly IReadOnlyList<Narrator> AudioClipKeys =
    [
        Narrator.One, Narrator.Two, Narrator.Three, Narrator.Four, Narrator.Five,
        Narrator.Six, Narrator.Seven, Narrator.Eight, Narrator.Nine, Narrator.Ten,
        Narrator.Eleven, Narrator.Twelve, Narrator.Thirteen, Narrator.Fourteen, Narrator.Fifteen,
        Narrator.Sixteen, Narrator.Seventeen, Narrator.Eighteen, Narrator.Nineteen, Narrator.Twenty,
    ];

    /// <summary>Loads the pictures of a random colour and a random shape.</summary>
    public static Future<LetsCountAssets> GetAssets(Scope scope)
    {
        // Two separate draws, so any colour can meet any shape. The background and the bar share
        // the colour, and the tally icon and the button share the shape.
        var colour = Rand.RandomEnumVal<LetsCountColour>();
        var shape = Rand.RandomEnumVal<LetsCountShape>();
        var background = Asset.LoadAsync<Sprite>(GetBackgroundKey(colour), scope);
        var inset = Asset.LoadAsync<Sprite>(GetInsetKey(colour), scope);
        var icon = Asset.LoadAsync<Sprite>(GetIconKey(shape), scope);
        var button = Asset.LoadAsync<Sprite>(GetShapeKey(shape), scope);
        // All four loads have been started by now, so they can overlap. The function reads their
        // values only after the last one has finished.
        return scope.WhenAll([background, inset, icon, button], () => new LetsCountAssets(background.Value, inset.Value, icon.Value, button.Value));
    }

    /// <summary>
    /// The key is found by name, so Blue gives BgBlue. Parse throws if there is no such member; a
    /// new colour therefore needs both a Bg and an InsetBar picture, and a new shape both an Icon
    /// and a Shape picture.
    /// </summary>
    public static Backgrounds GetBackgroundKey(LetsCountColour colour) => Enum.Parse<Backgrounds>($"Bg{colour}");

    public static Insets GetInsetKey(LetsCountColour colour) => Enum.Parse<Insets>($"InsetBar{colour}");

    public static Icons GetIconKey(LetsCountShape shape) => Enum.Parse<Icons>($"Icon{shape}");

    public static Shapes GetShapeKey(LetsCountShape shape) => Enum.Parse<Shapes>($"Shape{shape}");
}
