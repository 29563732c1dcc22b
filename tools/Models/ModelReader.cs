using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>Reads models, and the rigs, colours and neighbours that they name.</summary>
/// <remarks>content/models/README.md says how they are written.</remarks>
internal sealed class ModelReader(ContentContext context)
{
    public const string Folder = "models/";
    public const string Ending = ".model.json";
    public const string PaletteEnding = ".palette.json";

    public const string CommonPalette = "Scenery";

    /// <summary>Where the assets of a source file lie in the pack: "models/Kid/Head.model.json" is "Models/Kid/Head".</summary>
    public static string AssetOf(string file, string ending) => "Models/" + file[Folder.Length..^ending.Length];

    public Model Read(string name)
    {
        var file = Folder + name + Ending;
        var source = ReadJson(file);
        if ((string?)source["like"] is { } like)
        {
            var original = ReadJson(Folder + like + Ending);
            original.Merge(source);
            source = original;
        }

        var rig = (string?)source["rig"] is { } rigName ? ReadRig(rigName) : null;
        var beside = (source["beside"] as JArray ?? []).SelectMany(other => ReadParts(Folder + other + Ending, ReadJson(Folder + other + Ending))).ToList();
        var below = (source["on"] as JArray ?? []).SelectMany(other => ReadParts(Folder + other + Ending, ReadJson(Folder + other + Ending))).ToList();
        beside.AddRange(below);
        var parts = ReadParts(file, source);
        var sheets = ReadSheets(file, source);
        var patches = ReadPatches(file, source, [.. parts, .. beside]);
        if (source["mouth"] is JObject mouth)
            patches.AddRange(ReadMouth(file, mouth, rig ?? throw Fault(file, mouth, "a mouth needs a rig"), parts));
        var palette = source["colours"] is JObject
            ? new Palette(AssetOf(file, Ending), source)
            : ReadPalette((string?)source["palette"] ?? CommonPalette);
        var colours = parts.Select(static part => (Group: "parts", part.Name, part.Colour))
            .Concat(sheets.Select(static sheet => (Group: "sheets", sheet.Name, sheet.Colour)));
        foreach (var patch in patches.Where(patch => patch.Colour != null && palette.PlaceOf(patch.Colour) == null))
            throw Fault(file, source["patches"]!, $"there is no colour \"{patch.Colour}\"");
        foreach (var (group, part, colour) in colours.Where(used => palette.PlaceOf(used.Colour) == null))
            throw Fault(file, source[group]![part]!, $"there is no colour \"{colour}\"");
        return new Model
        {
            Rig = rig,
            StandsOnGround = (bool?)source["stands"] ?? rig == null,
            HasFineMesh = rig != null && ((bool?)source["fine"] ?? true),
            ShadowStrength = (float?)source["shade"] ?? 1,
            Tile = (float?)source["tile"] ?? 0,
            Facing = source["facing"] is { } facing ? Vector(facing) : Vector3.Zero,
            Parts = parts,
            Sheets = sheets,
            Patches = patches,
            Beside = beside,
            Below = below,
            Palette = palette,
            Joints = rig == null ? [] : JointsOf(file, source, rig, parts, patches),
        };
    }

    /// <summary>The path of a model's material, whatever its shapes and colours are.</summary>
    public string MaterialOf(string name)
    {
        var file = Folder + name + Ending;
        return context.Member(file, "colours") != null
            ? AssetOf(file, Ending)
            : PathOfPalette(context.Member(file, "palette") ?? CommonPalette);
    }

    public Palette ReadPalette(string name) => new(PathOfPalette(name), ReadPaletteSource(name));

    /// <summary>The rigs and clips of all figures.</summary>
    public AnimationLibrary Animations => field ??= new AnimationLibrary(file => context.Exists("animation/" + file) ? ReadJson("animation/" + file) : null);

    public Rig ReadRig(string name) => Animations.Rig(name);

    public JObject ReadJson(string file)
    {
        try
        {
            return JObject.Parse(context.ReadText(file));
        }
        catch (JsonReaderException fault)
        {
            throw new ContentException(fault.Message, file, fault.LineNumber, fault.Path ?? "");
        }
    }

    private string PathOfPalette(string name) =>
        context.Member(Folder + name + PaletteEnding, "asset") ?? AssetOf(Folder + name + PaletteEnding, PaletteEnding);

    /// <summary>A palette that is like another one says only what differs, and so keeps the order of the colours.</summary>
    private JObject ReadPaletteSource(string name)
    {
        var file = Folder + name + PaletteEnding;
        var source = ReadJson(file);
        if ((string?)source["like"] is not { } like)
            return source;
        var model = ReadPaletteSource(like);
        foreach (var (colour, value) in (JObject)source["colours"]!)
        {
            if (model["colours"]![colour] == null)
                throw Fault(file, source["colours"]![colour]!, $"{like} has no colour \"{colour}\"");
        }

        model.Merge(source);
        return model;
    }

    private static int[] JointsOf(string file, JObject source, Rig rig, List<Part> parts, List<Patch> patches)
    {
        var used = parts.SelectMany(static part => part.Shapes).SelectMany(static shape => new[] { shape.Joint, shape.LastJoint })
            .Concat(patches.SelectMany(static patch => patch.Joint != null
                ? [patch.Joint]
                : patch.Below.SelectMany(static part => part.Shapes).Select(static shape => shape.Joint)))
            .Where(static joint => joint != null)
            .ToHashSet();
        // The engine takes a mesh's winding order from its first bone. That must not be the eyes' joint, which is mirrored while they are shut.
        if (used.Contains(ModelMesh.EyesJoint))
            used.Add(rig.ParentOf(ModelMesh.EyesJoint) ?? ModelMesh.EyesJoint);
        var joints = Enumerable.Range(0, rig.Joints.Count).Where(joint => used.Remove(rig.Joints[joint].Name)).ToArray();
        return used.Count == 0 ? joints : throw Fault(file, source, $"the rig {rig.Name} has no joint \"{used.First()}\"");
    }

    private static List<Part> ReadParts(string file, JObject source)
    {
        var parts = new List<Part>();
        foreach (var part in (source["parts"] as JObject ?? []).Properties())
        {
            try
            {
                var soft = (float?)part.Value["soft"] ?? 0.04f;
                parts.Add(new Part(part.Name, [.. part.Value["shapes"]!.SelectMany(shape => ReadShape((JArray)shape, soft))])
                {
                    Colour = (string?)part.Value["colour"] ?? part.Name,
                    Grid = (float?)part.Value["grid"] ?? 0.02f,
                    Triangles = (int?)part.Value["triangles"] ?? 300,
                    IsLoose = (bool?)part.Value["loose"] ?? false,
                    Print = Enum.Parse<PrintKind>((string?)part.Value["print"] ?? nameof(PrintKind.None), ignoreCase: true),
                });
            }
            catch (Exception exception)
                when (exception is FormatException or ArgumentException or InvalidCastException or InvalidOperationException or NullReferenceException)
            {
                throw Fault(file, part, exception.Message);
            }
        }

        return parts;
    }

    private static List<Sheet> ReadSheets(string file, JObject source)
    {
        var sheets = new List<Sheet>();
        foreach (var sheet in (source["sheets"] as JObject ?? []).Properties())
        {
            try
            {
                sheets.Add(new Sheet
                {
                    Name = sheet.Name,
                    Colour = (string?)sheet.Value["colour"] ?? sheet.Name,
                    Height = (float?)sheet.Value["height"] ?? 0.03f,
                    Soft = (float?)sheet.Value["soft"] ?? 0.3f,
                    Wider = (float?)sheet.Value["wider"] ?? 0,
                    Scallop = (float?)sheet.Value["scallop"] ?? 0,
                    Grid = (float?)sheet.Value["grid"] ?? 0.01f,
                    Picture = (string?)sheet.Value["picture"],
                    Tile = (float?)sheet.Value["tile"] ?? 2.4f,
                    Flow = sheet.Value["flow"] is JArray { Count: 2 } flow ? new Vector2((float)flow[0], (float)flow[1]) : null,
                    Place = sheet.Value["at"] is { } at ? Vector(at) : Vector3.Zero,
                    Turn = sheet.Value["turn"] is { } turn ? Rotations.FromEuler(Vector(turn)) : Quaternion.Identity,
                    Shapes = [.. sheet.Value["shapes"]!.SelectMany(static shape => ReadShape((JArray)shape, 0, isCurved: true))],
                });
            }
            catch (Exception exception)
                when (exception is FormatException or ArgumentException or InvalidCastException or InvalidOperationException or NullReferenceException)
            {
                throw Fault(file, sheet, exception.Message);
            }
        }

        return sheets;
    }

    /// <param name="source">The shape's kind, values and options.</param>
    /// <param name="soft">The blending distance of shapes that do not state their own.</param>
    /// <param name="isCurved">Whether a way runs through its points as a curve, and not in straight lines.</param>
    private static IEnumerable<Shape> ReadShape(JArray source, float soft, bool isCurved = false)
    {
        var options = source[^1] as JObject ?? [];
        var values = new Queue<JToken>(source.Skip(1).Where(static value => value is not JObject));
        var kind = (string)source[0]!;
        var made = kind is "limb" or "way" ? ReadLimb(kind, values, options, soft, isCurved && kind == "way") : [ReadSolid(kind, values, options, soft)];
        if ((bool?)options["both"] == true)
            made = [.. made.SelectMany(static shape => new[] { shape, Mirrored(shape) })];
        return (int?)options["around"] is { } count ? made.SelectMany(shape => Around(shape, count, options)) : made;
    }

    private static Shape[] ReadLimb(string kind, Queue<JToken> values, JObject options, float soft, bool isCurved)
    {
        var height = (float?)options["height"] ?? 0.06f;
        var ends = new List<(string? Joint, Vector3 Place, float Radius)>();
        while (values.Count > 0)
            ends.Add((JointIn(values), Vector(values.Dequeue()), (float)values.Dequeue()));
        if (isCurved)
        {
            var curve = WayCurve.Through([.. ends.Select(static end => (end.Place, end.Radius))]);
            ends = [.. curve.Select(static point => ((string?)null, point.Place, point.Radius))];
        }

        return [.. ends.Zip(ends.Skip(1), (first, last) => new Shape
        {
            Kind = kind == "way" ? ShapeKind.Way : ShapeKind.Limb,
            From = first.Place,
            To = last.Place,
            Size = new Vector3(first.Radius, last.Radius, kind == "way" ? height / 2 : 0),
            Round = MathF.Min((float?)options["round"] ?? 0.02f, height / 2),
            Soft = (float?)options["soft"] ?? soft,
            Cuts = (bool?)options["cut"] ?? false,
            Joint = first.Joint,
            LastJoint = last.Joint ?? first.Joint,
        })];
    }

    private static Shape ReadSolid(string kind, Queue<JToken> values, JObject options, float soft)
    {
        var joint = JointIn(values);
        var place = Vector(values.Dequeue());
        var stretch = options["stretch"] is { } by ? Vector(by) : Vector3.One;
        var size = kind switch
        {
            "ball" => new Vector3((float)values.Dequeue()) * stretch,
            "drum" => new Vector3((float)values.Peek(), (float)values.Last() / 2, (float)values.Peek()) * stretch,
            "block" => Vector(values.Dequeue()) / 2,
            "ring" => new Vector3((float)values.Peek(), (float)values.Last(), 0),
            _ => throw new FormatException($"there is no shape \"{kind}\""),
        };
        return new Shape
        {
            Kind = Enum.Parse<ShapeKind>(kind, ignoreCase: true),
            From = place,
            Size = size,
            Round = MathF.Min((float?)options["round"] ?? 0.02f, MathF.Min(size.X, MathF.Min(size.Y, size.Z))),
            Turn = options["turn"] is { } turn ? Rotations.FromEuler(Vector(turn)) : Quaternion.Identity,
            Soft = (float?)options["soft"] ?? soft,
            Cuts = (bool?)options["cut"] ?? false,
            Joint = joint,
        };
    }

    private static List<Patch> ReadPatches(string file, JObject source, IReadOnlyList<Part> below)
    {
        var patches = new List<Patch>();
        foreach (var patch in source["patches"] as JArray ?? [])
        {
            var turn = patch["turn"] is { } by ? Vector(by) : Vector3.Zero;
            Part[] on = [.. below.Where(part => patch["on"] == null ? !part.IsLoose : part.Name == (string)patch["on"]!)];
            if (on.Length == 0)
                throw Fault(file, patch, "a patch needs a part to lie on");
            var one = new Patch
            {
                Colour = (string?)patch["colour"],
                Lift = (float?)patch["lift"] ?? 0.004f,
                Centre = Vector(patch["at"] ?? throw Fault(file, patch, "a patch needs a place")),
                Size = new Vector2((float)patch["size"]![0]!, (float)patch["size"]![1]!) / 2,
                Turn = Rotations.FromEuler(turn),
                Form = (bool?)patch["round"] == true ? PatchForm.Oval : PatchForm.Rectangle,
                Joint = (string?)patch["joint"],
                Below = on,
            };
            patches.Add(one);
            if ((bool?)patch["both"] == true)
            {
                patches.Add(new Patch
                {
                    Colour = one.Colour,
                    Lift = one.Lift,
                    Centre = one.Centre * new Vector3(-1, 1, 1),
                    Size = one.Size,
                    Turn = Rotations.FromEuler(turn * new Vector3(1, -1, -1)),
                    Form = one.Form,
                    Joint = OtherSide(one.Joint),
                    Below = on,
                });
            }
        }

        return patches;
    }

    /// <summary>Reads a mouth that opens with its joint: a smile on the head, and below it the opening and the tongue.</summary>
    private static IEnumerable<Patch> ReadMouth(string file, JObject mouth, Rig rig, List<Part> parts)
    {
        const float DistanceInFront = 1;
        Part[] on = [.. parts.Where(part => part.Name == (string?)mouth["on"])];
        if (on.Length == 0)
            throw Fault(file, mouth, "a mouth needs a part to lie on");
        var rest = rig.Joints.First(static joint => joint.Name == ModelMesh.MouthJoint).Rest;
        var size = new Vector2((float)mouth["size"]![0]!, (float)mouth["size"]![1]!) / 2;
        (PatchForm Form, string Joint, string Colour)[] pieces =
        [
            (PatchForm.OpenMouth, ModelMesh.MouthJoint, (string)mouth["colour"]!),
            (PatchForm.Tongue, ModelMesh.MouthJoint, (string)mouth["tongue"]!),
            (PatchForm.Smile, "head", (string)mouth["colour"]!),
        ];
        return pieces.Select((piece, layer) => new Patch
        {
            Colour = piece.Colour,
            Lift = size.X * (0.07f + layer * 0.03f),
            Centre = new Vector3(0, rest.Y - MouthOutline.SmileMiddle * size.Y, rest.Z + DistanceInFront),
            Size = size,
            Turn = Rotations.FromEuler(0, 180, 0),
            Form = piece.Form,
            Joint = piece.Joint,
            Below = on,
        });
    }

    private static Shape Mirrored(Shape shape) => Moved(
        shape,
        static place => place * new Vector3(-1, 1, 1),
        new Quaternion(shape.Turn.X, -shape.Turn.Y, -shape.Turn.Z, shape.Turn.W),
        OtherSide(shape.Joint),
        OtherSide(shape.LastJoint));

    private static IEnumerable<Shape> Around(Shape shape, int count, JObject options)
    {
        var middle = options["about"] is { } about ? Vector(about) : Vector3.Zero;
        var axis = options["axis"] is { } given ? Vector3.Normalize(Vector(given)) : Vector3.UnitY;
        for (var i = 0; i < count; i++)
        {
            var turn = Quaternion.CreateFromAxisAngle(axis, MathF.Tau * i / count);
            yield return Moved(shape, place => middle + Vector3.Transform(place - middle, turn), turn * shape.Turn, shape.Joint, shape.LastJoint);
        }
    }

    private static Shape Moved(Shape shape, Func<Vector3, Vector3> move, Quaternion turn, string? joint, string? lastJoint) => new()
    {
        Kind = shape.Kind,
        From = move(shape.From),
        To = move(shape.To),
        Size = shape.Size,
        Round = shape.Round,
        Turn = turn,
        Soft = shape.Soft,
        Cuts = shape.Cuts,
        Joint = joint,
        LastJoint = lastJoint,
    };

    private static string? OtherSide(string? joint) => joint switch
    {
        null => null,
        _ when joint.EndsWith('L') => joint[..^1] + "R",
        _ when joint.EndsWith('R') => joint[..^1] + "L",
        _ => joint,
    };

    private static string? JointIn(Queue<JToken> values) => values.Peek().Type == JTokenType.String ? (string?)values.Dequeue() : null;

    private static Vector3 Vector(JToken token) => token is JArray { Count: 3 } numbers
        ? new Vector3((float)numbers[0], (float)numbers[1], (float)numbers[2])
        : throw new FormatException($"{token.ToString(Formatting.None)} should be three numbers");

    private static ContentException Fault(string file, JToken place, string reason) =>
        new(reason, file, ((IJsonLineInfo)place).LineNumber, place.Path);
}
