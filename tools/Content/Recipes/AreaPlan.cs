using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.EditorWorldData;

namespace WrenfoldTools.Content.Recipes;

/// <summary>The ground plan of an area: the extent of its walkable ground, its records and its obstacles.</summary>
internal sealed class AreaPlan
{
    private const float SmallestRadius = 6;

    /// <summary>Free ground beyond the outermost record, in metres.</summary>
    private const float Margin = 3;

    /// <summary>The distance in front of a camera within which no scenery is generated, in metres.</summary>
    private const float ClearViewDistance = 8;

    private const int RoundRimCorners = 32;

    private readonly IReadOnlyList<AreaRecord> _records;

    public AreaPlan(ContentContext context, AreaRecords records)
    {
        _records = records.All;
        Source = AreaSource.Read(context, records.Area);
        Obstacles = new Obstacles(context);
        foreach (var thing in Source.Things)
            Obstacles.Add(thing.Template, new Vector3(thing.At), thing.Yaw, thing.Size);
        foreach (var model in AreaSource.CopiesOf(Source.Scenery).Concat(Source.Models.Select(pair => pair.Value.At(RecordOf(pair.Key, records.Area)))))
            Obstacles.Add(model.Template, model.Position, model.Yaw, model.Size);

        // Cameras need no ground, and records at the origin only serve as parents.
        var points = _records.Where(static record => !record.Is<EditorObjectCamera>() && record.Position != Vector3.Zero)
            .Select(static record => Flat(record.Position)).DefaultIfEmpty().ToArray();
        var middle = Source.Middle is { } given ? new Vector2(given) : Vector2.Round(points.Aggregate(Vector2.Add) / points.Length);
        Middle = new Vector3(middle.X, 0, middle.Y);
        Radius = points.Select(point => Vector2.Distance(point, middle)).Append(SmallestRadius).Max();
    }

    public AreaSource Source { get; }

    public Obstacles Obstacles { get; }

    public Vector3 Middle { get; }

    /// <summary>The distance from the middle to the outermost record.</summary>
    public float Radius { get; }

    public IEnumerable<Vector3> Doors => _records.Where(static record => record.Is<EditorObjectTriggerDoorWay>()).Select(static record => record.Position);

    /// <summary>The corners of the walkable ground.</summary>
    public IEnumerable<Vector2> Rim() => Source.Outline?.Select(static corner => new Vector2(corner)) ?? RoundRim();

    /// <summary>Whether a place keeps clear of all records, of the paths to the doors and of the cameras' views.</summary>
    public bool IsAside(Vector3 place, float room) =>
        _records.All(record => DistanceToSegment(place, record.Position, EndOfView(record)) > room)
        && Doors.All(door => DistanceToSegment(place, Middle, door) > room);

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static Vector3 EndOfView(AreaRecord record) =>
        record.Is<EditorObjectCamera>() ? record.Position + Vector3.Transform(Vector3.UnitZ, record.Rotation) * ClearViewDistance : record.Position;

    private static float DistanceToSegment(Vector3 place, Vector3 from, Vector3 to)
    {
        var segment = Flat(to - from);
        var offset = Flat(place - from);
        var along = Math.Clamp(Vector2.Dot(offset, segment) / MathF.Max(0.01f, segment.LengthSquared()), 0, 1);
        return Vector2.Distance(offset, segment * along);
    }

    private AreaRecord RecordOf(string key, string area) => _records.FirstOrDefault(record => record.Key == key)
        ?? throw new ContentException("the area has no such record", AreaSource.FileOf(area), place: key);

    private IEnumerable<Vector2> RoundRim()
    {
        for (var corner = 0; corner < RoundRimCorners; corner++)
        {
            var (sine, cosine) = MathF.SinCos((corner + 0.5f) * MathF.Tau / RoundRimCorners);
            yield return Flat(Middle) + new Vector2(sine, cosine) * (Radius + Margin);
        }
    }
}
