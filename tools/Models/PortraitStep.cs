using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;

namespace WrenfoldTools.Models;

/// <summary>Draws a model where a picture is wanted: <c>Squirrel.portrait</c> stands in place of <c>Squirrel.png</c>.</summary>
/// <remarks>content/models/README.md says how portraits are written.</remarks>
public sealed class PortraitStep : IContentStep
{
    private const string Folder = "assets/";
    public const string Ending = ".portrait";

    public string Name => "portraits";

    public int Version => 343;

    public ContentStage Stage => ContentStage.Portraits;

    public string? JobOf(string file) =>
        file.StartsWith(Folder, StringComparison.Ordinal) && file.EndsWith(Ending, StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var reader = new ModelReader(context);
        var source = reader.ReadJson(context.File);
        var name = (string?)source["portrait"] ?? throw new ContentException("\"portrait\" must name a model");
        var outfit = (string?)source["child"] is { } child ? PortraitOutfit.Of(context, child, (string?)source["mouth"])
            : source["looks"] is JObject looks ? Outfit.Read(context, EntryOf(context.File, looks))
            : null;
        var figure = new PortraitFigure(context, name, ClipOf(reader, name, (string?)source["clip"]), (float?)source["at"] ?? 0.5f, outfit);
        var pieces = figure.Pieces(source["without"]?.ToObject<string[]>() ?? []);
        foreach (var prop in (source["props"] as JArray ?? []).Cast<JObject>())
            pieces.AddRange(PropPieces(context, prop, JointPlace(reader, name, figure, (string?)prop["joint"])));
        var heights = source["heights"] is JArray { Count: 2 } limits ? new Vector2((float)limits[0], (float)limits[1]) : (Vector2?)null;
        var isRounded = (bool?)source["rounded"] ?? true;
        var portrait = PortraitPainter.Paint(pieces, (float?)source["yaw"] ?? 20, heights, (int?)source["size"] ?? 512, isRounded: isRounded);
        Add(context, context.File[Folder.Length..^Ending.Length], portrait);
    }

    internal static void Add(ContentContext context, string path, byte[] picture)
    {
        context.Add(path, nameof(Texture), TextureFile.Write(picture));
        context.Add(path, nameof(Sprite), SpriteFile.Write(path, area: null, pivot: new Vector2(0.5f)));
    }

    /// <summary>The looks of a child, as they are written in <see cref="PosedFigure.People"/>.</summary>
    private static SheetEntry EntryOf(string file, JObject looks) =>
        new(file, 0, "", "", [.. looks.Properties().Select(look => new SheetEntry(file, 0, look.Name, (string)look.Value!, []))]);

    private static Matrix4x4 JointPlace(ModelReader reader, string rig, PortraitFigure figure, string? joint) => joint == null
        ? Matrix4x4.Identity
        : figure.MatrixOf(reader.Animations.Rig(rig).Joints.FirstOrDefault(known => known.Name == joint)?.Path
            ?? throw new ContentException($"{rig} has no joint \"{joint}\""));

    /// <summary>The pieces of a further model, placed by "position", "rotation" and "scale" relative to a joint.</summary>
    internal static IEnumerable<PortraitPiece> PropPieces(ContentContext context, JObject prop, Matrix4x4 jointPlace)
    {
        var place = Matrix4x4.CreateScale((float?)prop["scale"] ?? 1)
            * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(VectorOf(prop["rotation"])))
            * Matrix4x4.CreateTranslation(VectorOf(prop["position"])) * jointPlace;
        var model = (string?)prop["model"] ?? throw new ContentException("a prop must name a \"model\"");
        return new PortraitFigure(context, model, clip: null, at: 0).Pieces().Select(piece => piece with
        {
            Positions = Array.ConvertAll(piece.Positions, position => Vector3.Transform(position, place)),
            Normals = Array.ConvertAll(piece.Normals, normal => Vector3.TransformNormal(normal, place)),
        });
    }

    private static Vector3 VectorOf(JToken? numbers) => numbers == null ? Vector3.Zero : new Vector3(numbers.ToObject<float[]>());

    private static AnimationClip? ClipOf(ModelReader reader, string name, string? clip)
    {
        if (clip == null)
            return null;
        var library = reader.Animations;
        var rig = library.Rig(name);
        return library.Clip(name, clip, rig) ?? throw new ContentException($"{name} has no clip \"{clip}\"");
    }
}
