using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Finds a place for every record of an area. Records that belong together form a set: a door with its way in, a prop with the child's place and the camera.</summary>
/// <remarks>Sets stand on rings around the middle of the area or of their zone, doorways on the rim and turned inwards, wherever nothing is in the way. <see cref="AreaWishes"/> may move any of them.</remarks>
internal sealed partial class AreaPlan
{
    private const string Doorway = "RuntimeObjectTriggerDoorWay";
    private const string Prop = "NewInteractiveRuntimeObject";
    private const string Camera = "RuntimeObjectCamera";

    private const float Step = 4;
    private const float FirstRing = 6;
    private const float Farthest = 100;

    /// <summary>The share of the rim on which doorways lie: the south is free, since cameras look in from there.</summary>
    private const float DoorArc = 0.66f;

    private const float EyeHeight = 2.4f;

    /// <summary>How far in front of a thing a child stands.</summary>
    private const float Reach = 0.45f;

    /// <summary>Free ground behind the outermost places.</summary>
    private const float Margin = 3;

    private readonly AreaTable _table;
    private readonly AreaWishes _wishes;
    private readonly ThingWriter _things;
    private readonly Dictionary<string, AreaObject> _objects = new(StringComparer.Ordinal);

    public AreaPlan(ContentContext context, AreaTable table, ThingWriter things)
    {
        _table = table;
        _things = things;
        _wishes = AreaWishes.Read(context, table.Area);
        Walls = new Walls(context);
        foreach (var thing in _wishes.Things)
            Walls.Add(thing.Template, new Vector3(thing.At), thing.Yaw, thing.Size);
        foreach (var (model, place, yaw, size) in CopiesOf(_wishes.Scenery))
            Walls.Add("Models/" + model, place, yaw, size);
        Middle = _wishes.Middle is { } middle ? new Vector3(middle[0], 0, middle[1]) : MiddleOfGiven();
        PlaceSets();
        foreach (var record in table.Records)
            Places[record.Key] = PlaceOf(record);
    }

    public Vector3 Middle { get; }

    /// <summary>From the middle to the rim.</summary>
    public float Radius { get; private set; }

    public AreaWishes Wishes => _wishes;

    public Walls Walls { get; }

    /// <summary>By group and name of the record.</summary>
    public Dictionary<string, AreaPlace> Places { get; } = new(StringComparer.Ordinal);

    /// <summary>What stands in the middle of the sets, by their names.</summary>
    public IReadOnlyDictionary<string, AreaObject> Objects => _objects;

    /// <summary>What stands in the middle of a record's set, while the record may say where the child does.</summary>
    public AreaObject ObjectOf(AreaTable.RecordRow record) => _objects[SetOf(record)];

    /// <summary>Where one enters.</summary>
    public IEnumerable<Vector3> Doors => _table.Records.Where(static record => record.Class == Doorway).Select(record => ObjectOf(record).Place);

    /// <summary>Whether nobody has business there: it lies beside all places, and beside the ways to the doors.</summary>
    public bool IsAside(Vector3 place, float room) =>
        Places.Values.All(other => Vector2.Distance(new Vector2(other.Position.X, other.Position.Z), new Vector2(place.X, place.Z)) > room)
        && Doors.All(door => DistanceToWay(new Vector2(place.X - Middle.X, place.Z - Middle.Z), new Vector2(door.X - Middle.X, door.Z - Middle.Z)) > room)
        && IsBesideWays(place, room)
        && _table.Records.Where(static record => record.Class == Camera && record.HasPlace).All(camera => !IsBefore(Places[camera.Key], place, room));

    /// <summary>Each copy of the scenery that the author has set out.</summary>
    public static IEnumerable<(string Model, Vector3 Place, float Yaw, float Size)> CopiesOf(Dictionary<string, float[][]> scenery) => scenery.SelectMany(static model => model.Value.Select(at =>
        (model.Key, new Vector3(at[0], at.ElementAtOrDefault(4), at[1]), at.ElementAtOrDefault(2), at.Length > 3 ? at[3] : 1)));

    /// <summary>The corners of the ground.</summary>
    public IEnumerable<Vector2> Rim() => _wishes.Outline?.Select(static corner => new Vector2(corner)) ?? RoundRim();

    private IEnumerable<Vector2> RoundRim()
    {
        var half = _wishes.Size is { } size ? new Vector2(size[0], size[1]) / 2 : new Vector2(Radius + Margin);
        // Straight sides with round corners where a size is given, else a circle.
        var round = _wishes.Size == null ? half.X : MathF.Min(8, MathF.Min(half.X, half.Y) / 2);
        for (var corner = 0; corner < 32; corner++)
        {
            var (sine, cosine) = MathF.SinCos((corner + 0.5f) * MathF.Tau / 32);
            var bend = new Vector2(MathF.Sign(sine), MathF.Sign(cosine)) * (half - new Vector2(round));
            yield return new Vector2(Middle.X, Middle.Z) + bend + new Vector2(sine, cosine) * round;
        }
    }

    public static float YawOf(Vector3 direction) => MathF.Atan2(direction.X, direction.Z) * 180 / MathF.PI;

    private static Vector3 Towards(Vector3 middle, Vector3 place) =>
        new Vector3(middle.X - place.X, 0, middle.Z - place.Z) is var way && way.Length() > 0.5f ? Vector3.Normalize(way) : -Vector3.UnitZ;

    private Vector3 MiddleOfGiven()
    {
        var given = _table.Records.Where(static record => record.Class != Camera).Select(static record => record.Transform?.Place)
            .OfType<Vector3>().Where(static place => place != Vector3.Zero).ToArray();
        return given.Length < 3 ? Vector3.Zero : new Vector3(MathF.Round(given.Average(static place => place.X)), 0, MathF.Round(given.Average(static place => place.Z)));
    }

    private void PlaceSets()
    {
        var sets = _table.Records.Where(static record => record.NeedsPlace).GroupBy(SetOf).ToArray();
        var open = new List<IGrouping<string, AreaTable.RecordRow>>();
        foreach (var set in sets)
        {
            var given = set.Select(static record => record.Transform?.Place).FirstOrDefault(static place => place != null);
            if (set.Select(record => _wishes.Places.GetValueOrDefault(record.Key)).FirstOrDefault(static wish => wish != null) is { } wish)
                Put(set, ZoneOf(wish), wish);
            else if (given != null)
                Put(set, given.Value, Middle, null);
            else
                open.Add(set);
        }

        var onRim = open.Where(IsDoorway).ToArray();
        var toRim = Enumerable.Range(1, onRim.Length).Select(number => OnRing(1, DoorArc * ((float)number / (onRim.Length + 1) - 0.5f))).ToArray();
        foreach (var zone in open.Except(onRim).GroupBy(set => _wishes.Zones.Values.FirstOrDefault(zone => zone.Has(set.Key))))
            Radius = MathF.Max(Radius, PutOnRings([.. zone], zone.Key, toRim));
        // Cameras need no ground.
        var given2 = _table.Records.Where(static record => record.Class != Camera).Select(static record => record.Transform?.Place).OfType<Vector3>()
            .Where(static place => place != Vector3.Zero).Select(place => Vector2.Distance(new Vector2(place.X, place.Z), new Vector2(Middle.X, Middle.Z)));
        Radius = given2.Append(Radius).Append(FirstRing).Max() + (onRim.Length > 0 ? Step : 0);
        for (var i = 0; i < onRim.Length; i++)
            Put(onRim[i], Middle + toRim[i] * Radius, Middle, null);
        foreach (var record in _table.Records)
            _objects.TryAdd(SetOf(record), new AreaObject(record.Transform?.Place ?? Middle, Towards(Middle, record.Transform?.Place ?? Middle), null, 1, 0));
    }

    /// <param name="toRim">The directions from the middle in which ways lead to doorways.</param>
    /// <returns>How far the last ring reaches from the middle of the area.</returns>
    private float PutOnRings(IReadOnlyList<IGrouping<string, AreaTable.RecordRow>> sets, AreaWishes.ZoneWish? zone, Vector3[] toRim)
    {
        var middle = zone == null ? Middle : new Vector3(zone.At[0], 0, zone.At[1]);
        var radius = zone?.From ?? FirstRing;
        var used = 0;
        var room = RoomOn(radius);
        foreach (var set in sets)
        {
            Vector3 place;
            do
            {
                if (used == room)
                {
                    room = RoomOn(radius + Step);
                    used = 0;
                    radius = radius + Step;
                }
                place = middle + OnRing(radius, (float)used++ / room);
            }
            while (!Walls.IsFree(place, 1.6f) || !IsBesideWays(place, 2.2f)
                || Array.Exists(toRim, way => DistanceToWay(new Vector2(place.X - Middle.X, place.Z - Middle.Z), new Vector2(way.X, way.Z) * Farthest) < 1.8f));
            Put(set, place, middle, null);
        }

        return Vector3.Distance(middle, Middle) + radius;
    }

    private static int RoomOn(float radius) => Math.Max(1, (int)(MathF.Tau * radius / Step));

    private Vector3 ZoneOf(AreaWishes.SetWish wish)
    {
        if (wish.Zone == null)
            return Middle;
        return _wishes.Zones.TryGetValue(wish.Zone, out var zone)
            ? new Vector3(zone.At[0], 0, zone.At[1])
            : throw new ContentException($"there is no zone \"{wish.Zone}\"", AreaWishes.FileOf(_table.Area));
    }

    private void Put(IGrouping<string, AreaTable.RecordRow> set, Vector3 middle, AreaWishes.SetWish wish)
    {
        var radius = wish.Zone == null ? FirstRing : _wishes.Zones[wish.Zone].Radius;
        Put(set, middle + (wish.At is { } at ? new Vector3(at) : OnRing(radius, wish.Angle / 360)), middle, wish);
    }

    private void Put(IGrouping<string, AreaTable.RecordRow> set, Vector3 place, Vector3 middle, AreaWishes.SetWish? wish)
    {
        var inwards = wish?.Yaw is { } yaw ? Walls.Turned(Vector3.UnitZ, yaw) : Towards(middle, place);
        var prop = set.FirstOrDefault(static record => record.ComesFromScene("SceneObjRef"));
        var model = wish?.Model ?? (prop != null ? _things.FindModel((string)prop.Settings["Name"]!, prop.Settings["CustomNameTag"] as string) : ModelOfCrowd(set.Key));
        var size = wish?.Size ?? 1;
        var front = 0f;
        if (model != null)
        {
            front = Walls.FrontOf("Models/" + model, size, wish?.Facing - YawOf(inwards) ?? 0);
            Walls.Add("Models/" + model, place, wish?.Facing ?? YawOf(inwards), size);
        }

        _objects[set.Key] = new AreaObject(place, inwards, model, size, front) { Wish = wish };
    }

    /// <summary>Classmates sit on benches and lean at trees.</summary>
    private static string? ModelOfCrowd(string set) => Bench().IsMatch(set) ? "Village/Bench" : set.EndsWith("Lean", StringComparison.Ordinal) ? "Scenery/Tree" : null;

    private AreaPlace PlaceOf(AreaTable.RecordRow record)
    {
        if (_wishes.Spots.TryGetValue(record.Key, out var spot))
            return PlaceOf(spot);
        var thing = ObjectOf(record);
        var centre = thing.Place;
        var inwards = thing.Front;
        var side = new Vector3(inwards.Z, 0, -inwards.X);
        var isSeat = Bench().IsMatch(record.Name);
        var place = record switch
        {
            { Class: Camera } when HotspotOf(record) is { } hotspot => TalkView(record, hotspot),
            { Class: Camera } => View(record, centre, inwards),
            { Class: Prop } when isSeat => new AreaPlace(centre + inwards * (thing.Reach + Reach), YawOf(inwards)),
            { Class: Prop } => new AreaPlace(centre + inwards * (thing.Reach > 0 ? thing.Reach + Reach : 1.3f), YawOf(-inwards)),
            { Class: Doorway } => new AreaPlace(centre + inwards * thing.Reach, YawOf(inwards)),
            _ when record.Name.EndsWith("_Player", StringComparison.Ordinal) => new AreaPlace(centre + inwards * 1.6f, YawOf(-inwards)),
            _ when Seat().Match(record.Name) is { Success: true } seat => new AreaPlace(centre + side * (int.Parse(seat.Groups[1].Value) % 2 - 0.5f) * 0.8f, YawOf(inwards)),
            // Doors swing about one side of the opening.
            _ when record.Name.EndsWith("Obj", StringComparison.Ordinal) => new AreaPlace(centre + inwards * thing.Reach - side * 0.62f, YawOf(inwards)),
            _ => new AreaPlace(centre + inwards * (thing.Reach > 0 ? thing.Reach + Reach : 0), YawOf(inwards)),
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

    private static AreaPlace PlaceOf(AreaWishes.SpotWish spot)
    {
        var at = new Vector3(spot.At);
        var place = spot.Look is { } look ? Looking(at, new Vector3(look)) : new AreaPlace(at, spot.Yaw);
        return place with
        {
            Scale = spot.Scale is { } scale ? new Vector3(scale) : Vector3.One,
            InteractionPoint = spot.InteractionPoint is { } point ? new Vector3(point) : null,
            ExitPoint = spot.ExitPoint is { } exit ? new Vector3(exit) : null,
        };
    }

    private AreaPlace View(AreaTable.RecordRow record, Vector3 centre, Vector3 inwards)
    {
        // Of a camera that follows the child only the direction counts.
        if ((string?)record.Settings["Mode"] == "FollowPlayer")
            return Looking(Middle + new Vector3(0, 4.8f, -14.2f), Middle + new Vector3(0, 0.7f, 0));
        if (record.Name.EndsWith("_InteractedCamera", StringComparison.Ordinal))
            return PlayView(record, centre + inwards * (ObjectOf(record).Reach + Reach) / 2, inwards);
        var isAlone = _table.Records.Count(other => SetOf(other) == SetOf(record)) == 1;
        return isAlone
            ? Looking(Middle + new Vector3(0, Radius * 0.8f, -Radius * 1.5f), Middle)
            : Looking(centre + inwards * 7 + Vector3.UnitY * EyeHeight, centre + Vector3.UnitY * 0.7f);
    }

    private AreaTable.RecordRow? HotspotOf(AreaTable.RecordRow camera) => _table.Records.FirstOrDefault(record =>
        record.Class == "RuntimeObjectNpcHotspot" && record.Group == camera.Group && (string?)record.Settings["Camera"] == camera.Name);

    /// <summary>Past the child's shoulder at the animal, with both to the left of the answers and above the box in which it talks.</summary>
    private AreaPlace TalkView(AreaTable.RecordRow camera, AreaTable.RecordRow hotspot)
    {
        var animal = PlaceNamed("NpcPosition");
        var child = PlaceNamed("PlayerPosition");
        var back = Towards(child, animal);
        var right = new Vector3(-back.Z, 0, back.X);
        var middle = Vector3.Lerp(animal, child, 0.35f);
        var lens = Convert.ToSingle(camera.Settings["Fov"], CultureInfo.InvariantCulture) is > 0 and var fieldOfView ? fieldOfView : 45;
        var distance = (1.15f + 0.2f * Vector3.Distance(animal, child)) / MathF.Tan(float.DegreesToRadians(lens) / 2);
        return Looking(middle + Vector3.Normalize(back * 0.58f + right * 0.8f + Vector3.UnitY * 0.25f) * distance + Vector3.UnitY * 0.45f, middle + Vector3.UnitY * 0.45f);

        Vector3 PlaceNamed(string setting) =>
            PlaceOf(_table.Records.First(record => record.Group == camera.Group && record.Name == (string?)hotspot.Settings[setting])).Position;
    }

    /// <summary>Close enough to see the child's hands, and from the south like the usual camera, so that the way there is short.</summary>
    private static AreaPlace PlayView(AreaTable.RecordRow camera, Vector3 middle, Vector3 inwards)
    {
        var opening = MathF.Tan(float.DegreesToRadians(Convert.ToSingle(camera.Settings["Fov"], CultureInfo.InvariantCulture)) / 2);
        var target = middle + Vector3.UnitY * 0.7f;
        // A wide lens looks down more, or it would take in the whole area.
        return Looking(target + Vector3.Normalize(new Vector3(inwards.X * -0.2f, 0.1f + opening * 1.1f, -1)) * 1.45f / opening, target);
    }

    private static AreaPlace Looking(Vector3 from, Vector3 to)
    {
        var look = to - from;
        var pitch = MathF.Atan2(-look.Y, new Vector2(look.X, look.Z).Length()) * 180 / MathF.PI;
        return new AreaPlace(from, YawOf(look)) { Turn = Rotations.FromEuler(new Vector3(pitch, YawOf(look), 0)) };
    }

    /// <summary>Whether it would stand in the picture, close to the camera.</summary>
    private static bool IsBefore(AreaPlace camera, Vector3 place, float room)
    {
        var look = Vector3.Transform(Vector3.UnitZ, camera.Turn);
        return DistanceToWay(new Vector2(place.X - camera.Position.X, place.Z - camera.Position.Z), new Vector2(look.X, look.Z) * Step * 2) < room;
    }

    private bool IsBesideWays(Vector3 place, float room) => _wishes.Ways.All(way => way.Zip(way.Skip(1)).All(part =>
        DistanceToWay(new Vector2(place.X - part.First[0], place.Z - part.First[1]), new Vector2(part.Second[0] - part.First[0], part.Second[1] - part.First[1])) > room));

    private static float DistanceToWay(Vector2 place, Vector2 end) =>
        Vector2.Distance(place, end * Math.Clamp(Vector2.Dot(place, end) / MathF.Max(0.01f, end.LengthSquared()), 0, 1));

    private static Vector3 OnRing(float radius, float share)
    {
        var (sine, cosine) = MathF.SinCos(share * MathF.Tau);
        return new Vector3(sine, 0, cosine) * radius;
    }

    private static bool IsDoorway(IGrouping<string, AreaTable.RecordRow> set) => set.Any(static record => record.Class == Doorway);

    public static string SetOf(AreaTable.RecordRow record) => $"{record.Group}.{Member().Replace(record.Name, "")}";

    /// <summary>What members of a set have behind the name of the set.</summary>
    [GeneratedRegex(@"(_(InteractedCamera|PlayerCamera|Camera|Cam|Player|Npc|Monkey|(Bench|Lean)Spot\d+)|Obj)$")]
    private static partial Regex Member();

    [GeneratedRegex(@"_(?:Bench|Lean)Spot(\d+)$")]
    private static partial Regex Seat();

    [GeneratedRegex(@"Bench\d*$")]
    private static partial Regex Bench();
}
