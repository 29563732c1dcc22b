/*
 * Turns one JSON list into shapes. The values between the kind and the options go into a queue,
 * which ReadLimb or ReadSolid empties from the front, so the order of the reading calls defines
 * the file format. The finished shapes are then mirrored and finally copied around an axis, both
 * through Copy. Malformed entries raise a FormatException where a value is missing, left over or
 * not a vector, or an option is unknown.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;

namespace WrenfoldTools.Models;

/// <summary>Reads the shapes of parts and sheets. Each is a list of its kind, its values and its options.</summary>
internal static class ShapeReader
{
    private const float DefaultRounding = 0.02f;
    private const float DefaultWayHeight = 0.06f;

    /// <summary>The options of all shapes.</summary>
    private static readonly string[] CommonOptions = ["soft", "cut", "both", "around", "about", "axis"];

    /// <summary>The further options of each kind of shape.</summary>
    private static readonly Dictionary<ShapeKind, string[]> OptionsByKind = new()
    {
        [ShapeKind.Ball] = ["turn", "stretch"],
        [ShapeKind.Drum] = ["turn", "stretch", "round"],
        [ShapeKind.Block] = ["turn", "round"],
        [ShapeKind.Ring] = ["turn"],
        [ShapeKind.Limb] = [],
        [ShapeKind.Way] = ["round", "height"],
    };

    /// <summary>Reads one entry, which may stand for several shapes.</summary>
    /// <param name="soft">The blending distance of shapes that do not set their own.</param>
    /// <param name="isCurved">Whether a "way" is a smooth curve through its points instead of straight lines.</param>
    public static IEnumerable<Shape> Read(JArray source, float soft, bool isCurved = false)
    {
        var options = source[^1] as JObject ?? [];
        var values = new Queue<JToken>(source.Skip(1).Where(static value => value is not JObject));
        var kind = EnumWord.Parse<ShapeKind>((string)source[0]!);
        // A misspelt option is an error here instead of being ignored. A new kind of shape needs
        // an entry in OptionsByKind, because the lookup fails for a kind that is not listed.
        if (options.Properties().FirstOrDefault(option => !CommonOptions.Contains(option.Name) && !OptionsByKind[kind].Contains(option.Name)) is { } unknown)
            throw new FormatException($"a {source[0]} has no option \"{unknown.Name}\"");
        Shape[] shapes = kind switch
        {
            ShapeKind.Limb => ReadLimb(kind, values, options, soft, isCurved: false),
            ShapeKind.Way => ReadLimb(kind, values, options, soft, isCurved),
            _ => [ReadSolid(kind, values, options, soft)],
        };
        // Only single solids can get here with values left, since ReadLimb reads points until the
        // queue is empty.
        if (values.Count > 0)
            throw new FormatException($"a {source[0]} takes no further values");
        if ((bool?)options["both"] == true)
            shapes = [.. shapes.SelectMany(static shape => new[] { shape, Mirrored(shape) })];
        // Mirroring comes first, so "both" with "around" 3 gives six shapes. The copies are made
        // only when the result is enumerated, so a malformed "about" or "axis" is reported then
        // and not by this call.
        return (int?)options["around"] is { } count ? shapes.SelectMany(shape => CopiesAround(shape, count, options)) : shapes;
    }

    /// <summary>Reads a vector of three numbers.</summary>
    public static Vector3 Vector(JToken token) => token is JArray { Count: 3 } numbers
        ? new Vector3((float)numbers[0], (float)numbers[1], (float)numbers[2])
        : throw new FormatException($"{token.ToString(Formatting.None)} should be three numbers");

    /// <summary>Reads a row of points with radii, and makes a shape from each point to the next.</summary>
    private static Shape[] ReadLimb(ShapeKind kind, Queue<JToken> values, JObject options, float soft, bool isCurved)
    {
        var height = (float?)options["height"] ?? DefaultWayHeight;
        var points = new List<(string? Joint, Vector3 Position, float Radius)>();
        // Each point is an optional joint name, a position and a radius. The tuple's elements are
        // evaluated from left to right, which keeps them in step with the queue.
        while (values.Count > 0)
            points.Add((JointIn(values), Vector(Next(values)), (float)Next(values)));
        if (points.Count < 2)
            throw new FormatException("a limb or way needs at least two points");
        // The points of the curve replace those that were read, so joint names are dropped here.
        if (isCurved)
        {
            var curve = WayCurve.Through([.. points.Select(static point => (point.Position, point.Radius))]);
            points = [.. curve.Select(static point => ((string?)null, point.Position, point.Radius))];
        }

        // Neighbouring shapes share a point and its radius, so they join without a step: three
        // points give two shapes. A last point without a joint follows the joint of the first, so
        // one name is enough to move the whole piece.
        return [.. points.Zip(points.Skip(1), (first, last) => new Shape
        {
            Kind = kind,
            From = first.Position,
            To = last.Position,
            Size = new Vector3(first.Radius, last.Radius, kind == ShapeKind.Way ? height / 2 : 0),
            Rounding = MathF.Min((float?)options["round"] ?? DefaultRounding, height / 2),
            Soft = (float?)options["soft"] ?? soft,
            Cuts = (bool?)options["cut"] ?? false,
            Joint = first.Joint,
            LastJoint = last.Joint ?? first.Joint,
        })];
    }

    private static Shape ReadSolid(ShapeKind kind, Queue<JToken> values, JObject options, float soft)
    {
        // The joint has to be taken first, as it is optional and stands before the position.
        var joint = JointIn(values);
        var position = Vector(Next(values));
        var stretch = options["stretch"] is { } factors ? Vector(factors) : Vector3.One;
        // Sizes are stored as halves: a drum of radius 0.3 and height 0.2 becomes (0.3, 0.1, 0.3),
        // and a block's full dimensions are divided by two. Stretching multiplies each axis, so a
        // ball of radius 0.1 stretched by (1, 2, 1) is 0.2 from centre to top.
        var size = kind switch
        {
            ShapeKind.Ball => new Vector3((float)Next(values)) * stretch,
            ShapeKind.Drum => DrumSize(radius: (float)Next(values), height: (float)Next(values)) * stretch,
            ShapeKind.Block => Vector(Next(values)) / 2,
            ShapeKind.Ring => new Vector3((float)Next(values), (float)Next(values), 0),
            _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "This is no single solid."),
        };
        // The rounding is capped at the smallest half size, because the distance function moves
        // the faces inwards by it before rounding. A block 0.02 thick therefore gets 0.01 and not
        // the default.
        return new Shape
        {
            Kind = kind,
            From = position,
            Size = size,
            Rounding = MathF.Min((float?)options["round"] ?? DefaultRounding, MathF.Min(size.X, MathF.Min(size.Y, size.Z))),
            Rotation = options["turn"] is { } turn ? Rotations.FromEuler(Vector(turn)) : Quaternion.Identity,
            Soft = (float?)options["soft"] ?? soft,
            Cuts = (bool?)options["cut"] ?? false,
            Joint = joint,
        };
    }

    private static Vector3 DrumSize(float radius, float height) => new(radius, height / 2, radius);

    private static JToken Next(Queue<JToken> values) => values.TryDequeue(out var value) ? value : throw new FormatException("the shape lacks a value");

    /// <summary>Takes the name of a joint from the front of the values; returns null if there is none.</summary>
    private static string? JointIn(Queue<JToken> values) =>
        values.TryPeek(out var first) && first.Type == JTokenType.String ? (string?)values.Dequeue() : null;

    /// <summary>
    /// Reflects at the plane x = 0, whatever "about" says. A reflection keeps turns about the x
    /// axis and reverses those about y and z, hence the signs in the quaternion.
    /// </summary>
    private static Shape Mirrored(Shape shape) => Copy(
        shape,
        static position => position * new Vector3(-1, 1, 1),
        new Quaternion(shape.Rotation.X, -shape.Rotation.Y, -shape.Rotation.Z, shape.Rotation.W),
        shape.Joint == null ? null : Rig.OtherSide(shape.Joint),
        shape.LastJoint == null ? null : Rig.OtherSide(shape.LastJoint));

    private static IEnumerable<Shape> CopiesAround(Shape shape, int count, JObject options)
    {
        var centre = options["about"] is { } about ? Vector(about) : Vector3.Zero;
        var axis = options["axis"] is { } given ? Vector3.Normalize(Vector(given)) : Vector3.UnitY;
        for (var i = 0; i < count; i++)
        {
            // A count of 4 gives 0, 90, 180 and 270 degrees. The first copy stays in place, so the
            // source shape must not be added again.
            var rotation = Quaternion.CreateFromAxisAngle(axis, MathF.Tau * i / count);
            // The product applies the shape's own turn first and then the turn around the axis, so
            // each copy faces the centre in the same way. All copies keep the same joints.
            yield return Copy(
                shape, position => centre + Vector3.Transform(position - centre, rotation), rotation * shape.Rotation, shape.Joint, shape.LastJoint);
        }
    }

    /// <summary>
    /// The sizes are kept, so the move must preserve lengths. A property added to Shape has to be
    /// copied here too, or mirrored and repeated shapes lose it.
    /// </summary>
    private static Shape Copy(Shape shape, Func<Vector3, Vector3> move, Quaternion rotation, string? joint, string? lastJoint) => new()
    {
        Kind = shape.Kind,
        From = move(shape.From),
        To = move(shape.To),
        Size = shape.Size,
        Rounding = shape.Rounding,
        Rotation = rotation,
        Soft = shape.Soft,
        Cuts = shape.Cuts,
        Joint = joint,
        LastJoint = lastJoint,
    };
}
