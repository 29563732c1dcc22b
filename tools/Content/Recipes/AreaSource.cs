using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The visible content of an area, as written in <c>content/areas/AREA.json</c>. All lengths are in metres.</summary>
internal sealed record AreaSource
{
    private static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    /// <summary>The model of the land, below <c>content/models</c>. Only a seasonal variant has none.</summary>
    public string? Land { get; init; }

    /// <summary>The x and z at which the land's model stands.</summary>
    public float[]? Middle { get; init; }

    /// <summary>The x and z of each corner of the walkable ground.</summary>
    public float[][]? Outline { get; init; }

    /// <summary>Sky, fog and light, in the form that a scene file has.</summary>
    public JObject Environment { get; init; } = [];

    /// <summary>The painted band that closes the view all around the area; null for a room.</summary>
    public HorizonSource? Horizon { get; init; }

    /// <summary>The models that stand at records, by "Group.Record".</summary>
    public Dictionary<string, RecordModel> Models { get; init; } = [];

    /// <summary>Static scenery by model. Each copy is x and z, optionally followed by yaw, size and height. Neighbours are batched.</summary>
    public Dictionary<string, float[][]> Scenery { get; init; } = [];

    /// <summary>Small scenery such as flowers, in the same form. It is culled in the distance and never blocks walking.</summary>
    public Dictionary<string, float[][]> Trifles { get; init; } = [];

    /// <summary>Templates that are placed one by one, because they move or have several materials.</summary>
    public PlacedTemplate[] Things { get; init; } = [];

    /// <summary>Further root objects, in the form that a scene file has.</summary>
    public JArray Roots { get; init; } = [];

    public static string FileOf(string scene) => $"areas/{scene}.json";

    public static AreaSource Read(ContentContext context, string scene) => context.ReadJson<AreaSource>(FileOf(scene), Strict);

    /// <summary>Every copy in <see cref="Scenery"/> or <see cref="Trifles"/>.</summary>
    public static IEnumerable<PlacedModel> CopiesOf(Dictionary<string, float[][]> scenery) =>
        scenery.SelectMany(static model => CopiesOf(model.Key, model.Value));

    private static IEnumerable<PlacedModel> CopiesOf(string model, float[][] copies) =>
        from copy in copies
        let position = new Vector3(copy[0], copy.ElementAtOrDefault(4), copy[1])
        select new PlacedModel(model, position, Yaw: copy.ElementAtOrDefault(2), Size: copy.Length > 3 ? copy[3] : 1);

    /// <summary>A model that is placed relative to a record, so that it follows when the record is moved.</summary>
    internal sealed record RecordModel
    {
        /// <summary>The path of the model below <c>content/models</c>.</summary>
        public required string Model { get; init; }

        /// <summary>The distance from the record to the model: to the record's right, up, and in the direction in which the record faces.</summary>
        public float[] Offset { get; init; } = [0, 0, 0];

        /// <summary>The angle that is added to the record's yaw, in degrees.</summary>
        public float Yaw { get; init; }

        public float Size { get; init; } = 1;

        /// <summary>The point on the model where the player is during the interaction.</summary>
        public float[]? Seat { get; init; }

        /// <summary>The animator controller with which a prop reacts; empty for none, and null for the default one.</summary>
        public string? Controller { get; init; }

        /// <summary>Further parts, which the controller can move, in the form of a scene file.</summary>
        public JObject[] Parts { get; init; } = [];

        public PlacedModel At(AreaRecord record) => new(Model, record.Position + GroundAngles.Turn(new Vector3(Offset), record.Yaw), record.Yaw + Yaw, Size);
    }

    /// <summary>A painted panorama around an area.</summary>
    internal sealed record HorizonSource
    {
        /// <summary>A repeating picture, twice as wide as high, whose lowest eighth lies below the ground.</summary>
        public required string Picture { get; init; }

        /// <summary>The distance from the bounding rectangle of the walkable ground to the picture.</summary>
        public float Distance { get; init; } = 20;

        public float Height { get; init; } = 14;
    }

    /// <summary>A template at a fixed position in an area.</summary>
    internal sealed record PlacedTemplate
    {
        public required string Template { get; init; }

        public required float[] At { get; init; }

        public float Yaw { get; init; }

        public float Size { get; init; } = 1;
    }
}
