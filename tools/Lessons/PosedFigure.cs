using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;
using WrenfoldTools.Models;

namespace WrenfoldTools.Lessons;

/// <summary>A person of <c>children.txt</c>, or else the figure of that name, standing still in a pose.</summary>
internal sealed class PosedFigure
{
    public const string People = LessonBuilder.Folder + "children.txt";

    private const string Model = "Kid";

    private readonly Rig _rig;
    private readonly PortraitFigure _figure;

    /// <param name="poseName">A key pose, as it is written in clips.</param>
    /// <param name="clothes">Clothes that replace those of their kind, such as "GirlTops/GirlJacket/BlueBlazer".</param>
    /// <param name="gloves">The colour of the hands; null for bare ones.</param>
    public PosedFigure(ContentContext context, string name, string poseName, IReadOnlyList<string>? clothes = null, string? gloves = null)
    {
        var person = SheetEntry.Read(context, People).Inside.Find(person => person.Name == name);
        var model = person == null ? name : Model;
        var outfit = person == null ? null : Outfit.Read(context, person, poseName.TrimStart('~'), clothes);
        _rig = new ModelReader(context).ReadRig(context.Member($"models/{model}.figure.json", "rig") ?? model);
        if (gloves != null)
            outfit?["CommonHands"] = PortraitMaterial.Read(context, "Models/Kid/Skin", gloves);
        // Grown-ups and babies have the joints of a child in other proportions, which are a pose too.
        if (person?["build"] is { Length: > 0 } build)
            poseName += "&" + build;
        // As short as can be, since every moment of a clip is worked out.
        var pose = new JObject { ["seconds"] = 0.01f, ["keys"] = new JArray(new JArray(0, poseName), new JArray(0.01f, poseName)) };
        _figure = new PortraitFigure(context, model, ClipCompiler.Compile(poseName, pose, _rig), 0, outfit);
    }

    public List<PortraitPiece> Pieces() => _figure.Pieces();

    public Vector3 PlaceOf(string joint) => _figure.PlaceOf(PathOf(joint));

    /// <summary>The transform from a joint to the figure's root.</summary>
    public Matrix4x4 MatrixOf(string joint) => _figure.MatrixOf(PathOf(joint));

    private string PathOf(string joint) => _rig.Joints.FirstOrDefault(known => known.Name == joint)?.Path
        ?? throw new ContentException($"the figure has no joint \"{joint}\"");
}
