using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds a place for every record of an area. Records that belong together form a set: a door with its way in, a prop with the child's place and the camera.</summary>
/// <remarks>
/// Sets stand on rings around the middle, 4 m apart, doorways on the rim and turned inwards. <c>content/areas/AREA.json</c> may move any of them:
/// <c>{ "zones": { "farm": { "at": [28, 12] } }, "places": { "Global.DoorwayToBedroom": { "zone": "farm", "angle": 200 }, "Interactives.Fountain": { "at": [0, 0, 2] } } }</c>.
/// </remarks>
internal sealed partial class AreaPlan
{
    private const float Step = 4;
    private const float FirstRing = 6;
    private const float EyeHeight = 2.4f;

    private readonly AreaTable _table;
    private readonly JObject _wishes;
    private readonly Dictionary<string, Vector3> _centres = new(StringComparer.Ordinal);

    public AreaPlan(ContentContext context, AreaTable table)
    {
        _table = table;
        var file = $"areas/{table.Area}.json";
        _wishes = context.Exists(file) ? JObject.Parse(context.ReadText(file)) : [];
        PlaceSets();
        foreach (var record in table.Records)
            Places[record.Key] = PlaceOf(record);
        // Given places may lie far out; cameras need no ground.
        var onGround = table.Records.Where(static record => record.Class != "RuntimeObjectCamera").Select(record => Places[record.Key].Position);
        Radius = onGround.Select(static place => new Vector2(place.X, place.Z).Length()).Append(Radius).Max();
    }

    /// <summary>From the middle to the rim.</summary>
    public float Radius { get; private set; }

    /// <summary>Things that only decorate: a template and where it stands.</summary>
    public IEnumerable<JToken> Decoration => _wishes["things"] ?? new JArray();

    /// <summary>By group and name of the record.</summary>
    public Dictionary<string, AreaPlace> Places { get; } = new(StringComparer.Ordinal);

    /// <summary>Where the object of a set stands, while its record says where the child does.</summary>
    public Vector3 CentreOf(AreaTable.RecordRow record) => _centres[SetOf(record)];

    public static float YawOf(Vector3 direction) => MathF.Atan2(direction.X, direction.Z) * 180 / MathF.PI;

    public static Vector3 Inwards(Vector3 place) =>
        new Vector3(place.X, 0, place.Z) is var flat && flat.Length() > 0.5f ? -Vector3.Normalize(flat) : -Vector3.UnitZ;

    private void PlaceSets()
    {
        var sets = _table.Records.Where(static record => record.NeedsPlace).GroupBy(SetOf).ToArray();
        var (ring, used) = (0, 0);
        foreach (var set in sets.Where(set => !IsDoorway(set)))
        {
            var radius = FirstRing + ring * Step;
            var room = (int)(MathF.Tau * radius / Step);
            _centres[set.Key] = Wish(set) ?? set.Select(static record => record.Transform?.Place).FirstOrDefault(static place => place != null) ?? OnRing(radius, (float)used / room);
            if (++used >= room)
                (ring, used) = (ring + 1, 0);
        }

        Radius = FirstRing + (ring + 1) * Step;
        var doorways = sets.Where(IsDoorway).ToArray();
        for (var i = 0; i < doorways.Length; i++)
            _centres[doorways[i].Key] = Wish(doorways[i]) ?? OnRing(Radius, (i + 0.5f) / doorways.Length);
        foreach (var record in _table.Records)
            _centres.TryAdd(SetOf(record), record.Transform?.Place ?? Vector3.Zero);
    }

    private Vector3? Wish(IGrouping<string, AreaTable.RecordRow> set)
    {
        if (set.Select(record => _wishes["places"]?[record.Key]).FirstOrDefault(static wish => wish != null) is not { } wish)
            return null;
        var zone = wish["zone"] is { } name ? _wishes["zones"]?[(string)name!] ?? throw new ContentException($"there is no zone \"{name}\"", $"areas/{_table.Area}.json") : null;
        var middle = zone?["at"] is { } at ? new Vector3((float)at[0]!, 0, (float)at[1]!) : Vector3.Zero;
        if (wish["at"] is { } own)
            return middle + new Vector3((float)own[0]!, (float)own[1]!, (float)own[2]!);
        return middle + OnRing((float?)zone?["radius"] ?? FirstRing, ((float?)wish["angle"] ?? 0) / 360);
    }

    private AreaPlace PlaceOf(AreaTable.RecordRow record)
    {
        var centre = CentreOf(record);
        var inwards = Inwards(centre);
        var side = new Vector3(inwards.Z, 0, -inwards.X);
        var place = record switch
        {
            { Class: "RuntimeObjectCamera" } => Camera(record, centre, inwards),
            { Class: "NewInteractiveRuntimeObject" } => new AreaPlace(centre + inwards * 1.3f, YawOf(-inwards)),
            _ when record.Name.EndsWith("_Player", StringComparison.Ordinal) => new AreaPlace(centre + inwards * 1.6f, YawOf(-inwards)),
            _ when Seat().Match(record.Name) is { Success: true } seat => new AreaPlace(centre + side * (int.Parse(seat.Groups[1].Value) - 1.5f) * 0.8f, YawOf(inwards)),
            _ => new AreaPlace(centre, YawOf(inwards)),
        };
        if (record.Transform is not { } given)
            return place;
        // What is given stays.
        return place with
        {
            Position = given.Place ?? place.Position,
            Turn = given.Rotation is { } turn ? new Quaternion(turn[0], turn[1], turn[2], turn[3]) : place.Turn,
            Scale = given.LocalScale is { } scale ? new Vector3(scale) : place.Scale,
        };
    }

    private AreaPlace Camera(AreaTable.RecordRow record, Vector3 centre, Vector3 inwards)
    {
        var isAlone = _table.Records.Count(other => SetOf(other) == SetOf(record)) == 1;
        var (from, to) = isAlone
            ? (new Vector3(0, Radius * 0.8f, -Radius * 1.5f), Vector3.Zero)
            : (centre + inwards * 7 + Vector3.UnitY * EyeHeight, centre + Vector3.UnitY * 0.7f);
        var look = to - from;
        var pitch = MathF.Atan2(-look.Y, new Vector2(look.X, look.Z).Length()) * 180 / MathF.PI;
        return new AreaPlace(from, YawOf(look)) { Turn = Rotations.FromEuler(new Vector3(pitch, YawOf(look), 0)) };
    }

    private static Vector3 OnRing(float radius, float share)
    {
        var (sine, cosine) = MathF.SinCos(share * MathF.Tau);
        return new Vector3(sine, 0, cosine) * radius;
    }

    private static bool IsDoorway(IGrouping<string, AreaTable.RecordRow> set) => set.Any(static record => record.Class == "RuntimeObjectTriggerDoorWay");

    private static string SetOf(AreaTable.RecordRow record) => $"{record.Group}.{Member().Replace(record.Name, "")}";

    /// <summary>What members of a set have behind the name of the set.</summary>
    [GeneratedRegex(@"(_(InteractedCamera|PlayerCamera|Camera|Cam|Player|Npc|Monkey|(Bench|Lean)Spot\d+)|Obj)$")]
    private static partial Regex Member();

    [GeneratedRegex(@"_(?:Bench|Lean)Spot(\d+)$")]
    private static partial Regex Seat();
}
