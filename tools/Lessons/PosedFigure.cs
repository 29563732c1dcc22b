using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>A person of <c>children.txt</c> or another figure, standing still in a pose.</summary>
internal sealed class PosedFigure
{
    public const string People = LessonBuilder.Folder + "children.txt";

    /// <summary>The model of all people.</summary>
    private const string PersonModel = "Kid";

    /// <summary>The radius around the joint of a hand that contains the whole hand, in metres.</summary>
    public const float HandRadius = 0.16f;

    /// <summary>The greatest distance in metres between two hands that hold a thing together. If they are farther apart, only the upper one holds it.</summary>
    private const float MaxHandDistance = 0.36f;

    private readonly Rig _rig;
    private readonly PortraitFigure _figure;
    private readonly List<PortraitPiece> _beard = [];

    /// <param name="name">A person of <see cref="People"/>, or else the name of a figure in content/models.</param>
    /// <param name="poseName">A key pose, written as in clips.</param>
    /// <param name="look">Null for the usual look.</param>
    public PosedFigure(ContentContext context, string name, string poseName, FigureLook? look = null)
    {
        look ??= FigureLook.Usual;
        var people = context.ReadSheet(People).Inside;
        var person = people.Find(person => person.Name == name);
        if (person != null && people.Find(person => person.Name == look.Family) is { } child)
            person = InFamily(person, child);
        var model = person == null ? name : PersonModel;
        var outfit = person == null ? null : ChildOutfit.Read(context, person, poseName.TrimStart('~'), look.Clothes);
        _rig = new ModelReader(context).ReadRigOfFigure(model);
        if (look.Gloves != null)
            outfit?["CommonHands"] = PortraitMaterial.Read(context, KidMaterials.Skin, look.Gloves);
        if (look.Mouth != null)
            outfit?["CommonMouthOverlay"] = PortraitMaterial.Read(context, KidMaterials.Mouths + look.Mouth);
        if (outfit != null && look.Bright.Count > 0)
        {
            foreach (var dull in outfit.Keys.Except(look.Bright).ToArray())
                outfit[dull] = outfit[dull].Paled();
        }

        // Adults and babies use the child's model. A pose moves its joints into their proportions.
        if (person?["build"] is { Length: > 0 } build)
            poseName += "&" + build;
        _figure = new PortraitFigure(context, model, ClipCompiler.Compile(poseName, ClipOf(poseName), _rig), 0, outfit);
        if (person?["beard"] is { Length: > 0 } beard)
            _beard = BeardOf(context, beard, PortraitMaterial.Read(context, KidMaterials.Hair, person["hair"]));
    }

    /// <param name="without">The names of the objects that are hidden.</param>
    public List<PortraitPiece> Pieces(params string[] without) => [.. _figure.Pieces(without), .. _beard];

    /// <summary>The pieces that are hands. They are painted again over what they hold.</summary>
    /// <param name="pieces">The pieces of the whole figure.</param>
    public List<PortraitPiece> HandsIn(List<PortraitPiece> pieces)
    {
        // A pose can stretch the wrists, so the hands are found in the meshes before they are posed.
        var left = RestOf("handL")!.Value;
        var right = RestOf("handR")!.Value;
        return pieces.FindAll(piece => Array.TrueForAll(
            piece.Mesh.Positions, position => MathF.Min(Vector3.Distance(position, left), Vector3.Distance(position, right)) < HandRadius));
    }

    /// <summary>The position at which the figure holds things, relative to its root.</summary>
    public Vector3 HoldingPosition()
    {
        var left = PositionOf("handL");
        var right = PositionOf("handR");
        var upper = left.Y > right.Y ? left : right;
        return Vector3.Distance(left, right) < MaxHandDistance ? (left + right) / 2 : upper;
    }

    /// <summary>The position of a joint relative to the figure's root.</summary>
    public Vector3 PositionOf(string joint) => _figure.PositionOf(PathOf(joint));

    /// <summary>The position of a joint before the figure is posed; null if there is no such joint.</summary>
    public Vector3? RestOf(string joint) => _rig.Joints.FirstOrDefault(known => known.Name == joint)?.Rest;

    /// <summary>The transform from a joint to the figure's root.</summary>
    public Matrix4x4 TransformOf(string joint) => _figure.TransformOf(PathOf(joint));

    /// <summary>Gives a relative the skin and hair of a child. The grey hair of grandparents stays.</summary>
    private static SheetEntry InFamily(SheetEntry person, SheetEntry child)
    {
        string[] shared = person.Name switch
        {
            "Mother" or "Father" or "Sister" or "Baby" => ["skin", "hair"],
            "Grandma" or "Grandpa" => ["skin"],
            _ => [],
        };
        return person with { Inside = person.Inside.ConvertAll(entry => shared.Contains(entry.Name) ? child.Require(entry.Name) : entry) };
    }

    /// <summary>The source of a clip that holds a pose. It is as short as possible, because every frame of a clip is calculated.</summary>
    private static JObject ClipOf(string pose)
    {
        const float Seconds = 0.01f;
        return new JObject { ["seconds"] = Seconds, ["keys"] = new JArray(new JArray(0, pose), new JArray(Seconds, pose)) };
    }

    /// <summary>The visible meshes of a beard. The wardrobe has none, because nobody in the world is grown up.</summary>
    private List<PortraitPiece> BeardOf(ContentContext context, string model, PortraitMaterial hair)
    {
        var pieces = PortraitStep.PropPieces(context, new JObject { ["model"] = model }, TransformOf("head"));
        return [.. pieces.Select(piece => piece with { Material = hair })];
    }

    private string PathOf(string joint) => _rig.Joints.FirstOrDefault(known => known.Name == joint)?.Path
        ?? throw new ContentException($"the figure has no joint \"{joint}\"");
}
