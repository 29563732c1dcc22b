using System;
using System.Collections.Generic;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>What an author wants otherwise in an area: <c>content/areas/AREA.json</c>. All places are metres, x and z or x, y and z.</summary>
internal sealed record AreaWishes
{
    private static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    /// <summary>Another area whose wishes hold here too.</summary>
    public string? Like { get; init; }

    /// <summary>The z at which the land ends and deep water begins, into which the camera looks from the side.</summary>
    public float? Shore { get; init; }

    /// <summary>Width and depth of the ground; without it the ground is round and as large as needed.</summary>
    public float[]? Size { get; init; }

    /// <summary>The middle of the ground, if not of what has a given place.</summary>
    public float[]? Middle { get; init; }

    /// <summary>The corners of the ground on which one can walk, in place of <see cref="Size"/>.</summary>
    public float[][]? Outline { get; init; }

    /// <summary>The model of the land, below <c>content/models</c>. With it no land is made up, nor any scenery.</summary>
    public string? Land { get; init; }

    /// <summary>What differs in light and air, as it stands in a scene.</summary>
    public JObject Environment { get; init; } = [];

    /// <summary>What never moves, by model: for each copy x and z, then yaw, size and height if they aren't 0, 1 and 0. Neighbours are drawn together.</summary>
    public Dictionary<string, float[][]> Scenery { get; init; } = [];

    /// <summary>The same for flowers and the like, which are left out in the distance.</summary>
    public Dictionary<string, float[][]> Trifles { get; init; } = [];

    /// <summary>Parts of a large area, with the sets of records that belong there.</summary>
    public Dictionary<string, ZoneWish> Zones { get; init; } = [];

    /// <summary>Where the object of a set stands, by any record of the set.</summary>
    public Dictionary<string, SetWish> Places { get; init; } = [];

    /// <summary>Where single records stand.</summary>
    public Dictionary<string, SpotWish> Spots { get; init; } = [];

    /// <summary>Paths, each by its bends.</summary>
    public float[][][] Ways { get; init; } = [];

    public ThingWish[] Things { get; init; } = [];

    /// <summary>Objects that code looks for, as they stand in a scene.</summary>
    public JArray Roots { get; init; } = [];

    public static AreaWishes Read(ContentContext context, string area)
    {
        var file = FileOf(area);
        if (!context.Exists(file))
            return new AreaWishes();
        try
        {
            var wishes = JsonConvert.DeserializeObject<AreaWishes>(context.ReadText(file), Strict)!;
            return wishes.Like is { } like ? Read(context, like) : wishes;
        }
        catch (JsonException exception)
        {
            var (line, place) = exception switch
            {
                JsonSerializationException fault => (fault.LineNumber, fault.Path),
                JsonReaderException fault => (fault.LineNumber, fault.Path),
                _ => (0, null),
            };
            throw new ContentException(exception.Message, file, line, place ?? "");
        }
    }

    public static string FileOf(string area) => $"areas/{area}.json";

    internal sealed record ZoneWish
    {
        public required float[] At { get; init; }

        public float Radius { get; init; } = 6;

        /// <summary>How far from the middle the first ring of sets lies.</summary>
        public float From { get; init; } = 3;

        /// <summary>Names of records with their group; a star at the end stands for anything.</summary>
        public string[] Sets { get; init; } = [];

        public bool Has(string set) => Array.Exists(Sets, wanted =>
            wanted.EndsWith('*') ? set.StartsWith(wanted[..^1], StringComparison.Ordinal) : set == wanted);
    }

    internal sealed record SetWish
    {
        public string? Zone { get; init; }

        /// <summary>From the middle of its zone, if it has one.</summary>
        public float[]? At { get; init; }

        /// <summary>In place of <see cref="At"/>: the direction in which it lies on the zone's rim.</summary>
        public float Angle { get; init; }

        /// <summary>Where it looks, if not at the middle of its zone.</summary>
        public float? Yaw { get; init; }

        /// <summary>What stands there, below <c>content/models</c>.</summary>
        public string? Model { get; init; }

        /// <summary>The yaw of the model itself, if it shall not look at who comes to it.</summary>
        public float? Facing { get; init; }

        /// <summary>Where on the model the child sits or lies while she plays with it.</summary>
        public float[]? Seat { get; init; }

        /// <summary>How the model answers when the child plays with it; empty for not at all.</summary>
        public string? Controller { get; init; }

        public float Size { get; init; } = 1;
    }

    internal sealed record SpotWish
    {
        public required float[] At { get; init; }

        public float Yaw { get; init; }

        /// <summary>The point at which it looks, in place of <see cref="Yaw"/>.</summary>
        public float[]? Look { get; init; }

        public float[]? Scale { get; init; }

        public float[]? InteractionPoint { get; init; }

        public float[]? ExitPoint { get; init; }
    }

    internal sealed record ThingWish
    {
        public required string Template { get; init; }

        public required float[] At { get; init; }

        public float Yaw { get; init; }

        public float Size { get; init; } = 1;
    }
}
