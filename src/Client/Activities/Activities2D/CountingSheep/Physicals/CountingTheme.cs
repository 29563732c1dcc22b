using System;
using System.Collections.Generic;
using Tech.General;
using Themes = Client.Assets.Activities.CountingSheep.Physicals_.Themes;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The keys of a landscape, of its cloud and of its picture for the winners.</summary>
public readonly record struct CountingTheme(object Background, object Button, object Wow)
{
    private static readonly List<CountingTheme> All =
        [Of<Themes.N1>(), Of<Themes.N2>(), Of<Themes.N3>(), Of<Themes.N4>(), Of<Themes.N5>(), Of<Themes.N6>(), Of<Themes.N7>()];

    public static CountingTheme GetRandomTheme() => Rand.RandomItem(All);

    private static CountingTheme Of<TKeys>() where TKeys : struct, Enum =>
        new(Enum.Parse<TKeys>(nameof(Background)), Enum.Parse<TKeys>(nameof(Button)), Enum.Parse<TKeys>(nameof(Wow)));
}
