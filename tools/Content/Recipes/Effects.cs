using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes placeholder particle effects, which are chosen by the words of their names.</summary>
internal sealed class Effects(Colours colours)
{
    /// <summary>Words in the names of effects that last until they are stopped.</summary>
    private static readonly HashSet<string> Endless =
        ["idle", "trail", "interactable", "quest", "attention", "glow", "zzz", "speaking", "typing", "magnet", "walk", "silhouette", "shine", "rocket"];

    /// <summary>The effects by the words of their names. The first match is used, and the last row matches all names.</summary>
    private static readonly Recipe[] Recipes =
    [
        new(["love", "heart", "hearts", "clap"], "Love", 10, 1.2f, 1.6f, 0.22f, -0.3f, ["pink", "red"]),
        new(["splash", "splashes", "water", "bubbles", "bubble", "sweat", "ripple", "eel"], "Puff", 22, 0.8f, 2.6f, 0.12f, 0.9f, ["blue", "white"]),
        new(["paint", "painting", "splat"], "Puff", 26, 0.9f, 2.8f, 0.18f, 0.8f, ["red", "yellow", "blue", "green"]),
        new(["smoke", "puff", "dust", "disappear", "dissapear", "destroyed", "cloud", "vomit", "shockwave", "teleport", "explosion", "dud", "fail", "spawn"],
            "Puff", 16, 0.9f, 1.2f, 0.4f, -0.05f, ["white", "silver"]),
        new(["wow", "burst", "starburst", "perfect", "sweet", "confetti", "firework", "up", "finish", "frenzy", "end", "boost", "kill"],
            "Spark", 36, 1.4f, 3.4f, 0.22f, 0.5f, ["yellow", "pink", "blue", "lime", "orange"]),
        new([], "Spark", 14, 1, 1, 0.2f, -0.05f, ["yellow", "white"]),
    ];

    // The smallest lifetime, speed and size of a particle, as shares of the greatest.
    private const float MinLife = 0.6f;
    private const float MinSpeed = 0.4f;
    private const float MinSize = 0.5f;

    /// <summary>The number of particles per second of an endless effect.</summary>
    private const int EndlessRate = 8;

    private const int MaxParticles = 40;
    private const double DurationSeconds = 0.6;

    /// <summary>The diameter in metres of the ball from which the particles come.</summary>
    private const float SourceSize = 0.3f;

    public JObject Write(string name)
    {
        var words = Names.Words(name);
        var recipe = Recipes.First(recipe => recipe.Words.Length == 0 || recipe.Words.Any(words.Contains));
        var isEndless = words.Any(Endless.Contains);
        return new JObject
        {
            ["type"] = nameof(ParticleSystem),
            ["sharedMaterial"] = "Looks/" + recipe.Sprite,
            ["duration"] = DurationSeconds,
            ["loop"] = isEndless,
            ["startLifetime"] = new JArray(recipe.Life * MinLife, recipe.Life),
            ["startSpeed"] = new JArray(recipe.Speed * MinSpeed, recipe.Speed),
            ["startSize"] = new JArray(recipe.Size * MinSize, recipe.Size),
            ["startRotation"] = new JArray(0, 90),
            ["startColors"] = new JArray(recipe.Colours.Select(colour => colours[colour].ToHex())),
            ["colorOverLife"] = new JArray("#FFFFFFFF", "#FFFFFFFF", "#FFFFFF00"),
            ["sizeOverLife"] = new JArray(0.3f, 1, 0.8f, 0.4f),
            ["gravity"] = recipe.Gravity,
            ["shape"] = nameof(ParticleShape.Ball),
            ["shapeSize"] = new JArray(SourceSize, SourceSize, SourceSize),
            ["rate"] = isEndless ? EndlessRate : 0,
            ["bursts"] = isEndless ? new JArray() : new JArray(new JObject { ["time"] = 0, ["count"] = recipe.Count }),
            ["maxParticles"] = MaxParticles,
        };
    }

    /// <summary>A kind of particle effect.</summary>
    /// <param name="Words">The words by which it is chosen.</param>
    /// <param name="Sprite">The name of the particles' material.</param>
    /// <param name="Count">The number of particles in a burst.</param>
    /// <param name="Life">The longest lifetime in seconds.</param>
    /// <param name="Speed">The greatest initial speed in metres per second.</param>
    /// <param name="Size">The greatest initial size in metres.</param>
    /// <param name="Gravity">The acceleration downwards, as a multiple of natural gravity.</param>
    /// <param name="Colours">The colours from which each particle gets one.</param>
    private sealed record Recipe(string[] Words, string Sprite, int Count, float Life, float Speed, float Size, float Gravity, string[] Colours);
}
