using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Writes the placeholder template of a world object: with its model if one exists, otherwise with a picture card or a simple figure.</summary>
internal sealed class ThingWriter
{
    private const string Font = "FontData/Fredoka/Fredoka SDF";

    /// <summary>The height of a picture at scale 1, in metres.</summary>
    private const float PictureHeight = 2.56f;

    /// <summary>The height of the picture of the sky at scale 1, in metres.</summary>
    private const float SkyHeight = 7.84f;

    /// <summary>The height of all kinds of content that are not listed, in metres.</summary>
    private const float DefaultHeight = 0.8f;

    // The sizes of pictures behind others and of those in front, relative to the height of the object.
    private const float BehindSize = 1.15f;
    private const float FrontSize = 0.9f;

    /// <summary>The distance in metres of the spots around an object from its middle.</summary>
    private const float SpotDistance = 1.2f;

    /// <summary>The distance in metres by which each visible child is nearer than the one before.</summary>
    private const float LayerDistance = 0.01f;

    private const float FontSizePerMetre = 3.5f;

    /// <summary>The share of white in the colour of a picture behind others.</summary>
    private const float BehindLightening = 0.35f;

    /// <summary>The sorting order of a picture in front, before its place among the children is added.</summary>
    private const int FrontOrder = 10;

    // The greatest thickness of a box in metres, and the radius of a capsule relative to its height.
    private const float MaxBoxDepth = 0.4f;
    private const float CapsuleRadius = 0.3f;

    /// <summary>The place of a right hand, relative to the height of the object.</summary>
    private static readonly Vector3 HandPlace = new(0.3f, 0.55f, 0.2f);

    private static readonly string[] ModelFolders = ["Things", "Animals", "Scenery", "Props"];

    /// <summary>Heights by kind of content, in metres.</summary>
    private static readonly Dictionary<string, float> Heights = new()
    {
        ["hand prop"] = 0.35f,
        ["answer prop"] = 0.4f,
        ["costume hat"] = 0.4f,
        ["hat"] = 0.4f,
        ["pickup"] = 0.5f,
        ["learning object"] = 0.7f,
        ["word figure"] = 1.2f,
        ["activity launcher"] = 1.5f,
        ["instrument"] = 0.9f,
        ["character"] = 1.1f,
        ["monster"] = 1.5f,
        ["little creature"] = 0.6f,
        ["door"] = 2.2f,
        ["reward object"] = 0.7f,
        ["backdrop"] = 8,
        ["background"] = 8,
        ["stage"] = 8,
        ["game theme"] = 8,
        ["nursery rhyme"] = 3,
    };

    private static readonly HashSet<string> Figures = ["character", "monster", "little creature"];
    private static readonly HashSet<string> Backdrops = ["backdrop", "background", "stage", "game theme"];
    private static readonly HashSet<string> ParticleEffects = ["particle effect", "firework burst", "firework dud", "spell effect"];
    private static readonly HashSet<string> InvisibleContent = ["place", "invisible collider", "trigger volume", "camera rig"];
    private static readonly HashSet<string> Shadows = ["shadow"];

    /// <summary>The name endings of the components that hold a model's animation events.</summary>
    private static readonly string[] CueTables = ["FMODEventDict", "FXEventDict"];

    private readonly RecipeCatalog _catalog;
    private readonly Sketch _sketch;
    private readonly string _content;
    private readonly string? _hint;
    private readonly bool _isBackdrop;

    /// <summary>The height of the object, in metres.</summary>
    private readonly float _height;

    public ThingWriter(RecipeCatalog catalog, Sketch sketch, string content, string? hint)
    {
        _catalog = catalog;
        _sketch = sketch;
        _content = content;
        _hint = hint;
        var isScenery = Backdrops.Contains(content);
        _isBackdrop = isScenery && Root.Children.Count == 0;
        _height = isScenery && !_isBackdrop ? DefaultHeight : Heights.GetValueOrDefault(content, DefaultHeight);
    }

    private SketchObject Root => _sketch.Roots[0];

    /// <summary>A vector as it stands in templates and scenes: a list of three rounded numbers.</summary>
    public static JArray Three(Vector3 value) => [MathF.Round(value.X, 3), MathF.Round(value.Y, 3), MathF.Round(value.Z, 3)];

    public JObject Write()
    {
        if (_catalog.Context.Exists($"models/{Root.Name}.figure.json"))
            return new JObject { ["name"] = Root.Name, ["template"] = "Models/" + Root.Name, ["components"] = Components(Root) };

        var source = Object(Root);
        if (ParticleEffects.Contains(_content))
            AddParticles(source);
        else
            AddVisual(source);

        var isSolid = !_isBackdrop && _content != "place" && !ParticleEffects.Contains(_content);
        var hasCollider = Root.All.Any(static thing => thing.Kinds.Exists(static kind => kind.Contains("ollider", StringComparison.Ordinal)));
        var hasSpriteOrText = Root.All.Any(static thing => thing.Is("spriteRenderer", "worldText"));
        if (isSolid && !hasCollider && !hasSpriteOrText)
            ((JArray)source["components"]!).Add(Collider(typeof(BoxCollider)));
        return source;
    }

    private void AddParticles(JObject source)
    {
        if (!Root.All.Any(static thing => thing.Is("particleSystem", "particleSystemRenderer")))
            ((JArray)source["components"]!).Add(_catalog.Effects.Write(Root.Name));
    }

    /// <summary>Adds a child that shows what the template stands for, unless the template has visible components already.</summary>
    private void AddVisual(JObject source)
    {
        if (Figures.Contains(_content))
        {
            Add(source, Figure(Root.Name));
        }
        else if (_content == "word figure")
        {
            ((JArray)source["components"]!).Add(new JObject { ["type"] = nameof(Animator), ["controller"] = PresentationOf(_hint) });
            // Always a card, because all word figures must have the same size.
            Add(source, Card(isBackdrop: false));
        }
        else if (!InvisibleContent.Contains(_content) && !Root.All.Any(IsVisible))
        {
            Add(source, Model() ?? Card(_isBackdrop));
        }
    }

    private static bool IsVisible(SketchObject thing) => thing.Is("spriteRenderer", "meshRenderer", "meshFilter", "worldText", "textMesh", "canvas");

    private JObject Object(SketchObject thing)
    {
        var source = new JObject { ["name"] = thing.Name, ["components"] = Components(thing) };
        if (thing.Parent != null && PlaceOf(thing) is var place && place != Vector3.Zero)
            source["position"] = Three(place);
        if (thing is { Parent: not null, Children.Count: 0 } && thing.Is("spriteRenderer"))
            source["scale"] = MathF.Round((IsBehind(thing) ? BehindSize : FrontSize) * _height / PictureHeight, 3);
        foreach (var child in thing.Children)
            Add(source, Object(child));
        return source;
    }

    /// <summary>The position of a child: hands are in front of the body, and spots to stand on around it.</summary>
    private Vector3 PlaceOf(SketchObject thing)
    {
        var words = Names.Words(thing.Name);
        var index = thing.Parent!.Children.IndexOf(thing);
        if (words.Contains("prop") || words.Contains("hand"))
            return (index % 2 == 0 ? HandPlace : HandPlace with { X = -HandPlace.X }) * _height;
        if (words.Contains("spot") || words.Contains("point") || words.Contains("position"))
            return new Vector3(index - thing.Parent.Children.Count / 2f, 0, SpotDistance);
        // The layers keep one child from hiding another.
        return thing.Is("worldText", "textMesh", "spriteRenderer", "meshRenderer") && thing.Parent.Parent == null
            ? new Vector3(0, _height / 2, -LayerDistance * index)
            : Vector3.Zero;
    }

    private JArray Components(SketchObject thing)
    {
        var types = _catalog.Kinds.TypesOf(thing.Kinds);
        var components = new JArray(types.Select(type => Component(thing, type)));
        // The components with the animation events of a model begin with its name.
        foreach (var table in thing.Parent == null && types.Contains(typeof(Animator)) ? CueTables : [])
        {
            if (_catalog.Context.ComponentType(thing.Name + table) is { } cues)
                components.Add(new JObject { ["type"] = ProgramTypes.NameOf(cues) });
        }

        return components;
    }

    private JObject Component(SketchObject thing, Type type)
    {
        if (type == typeof(ParticleSystem))
            return _catalog.Effects.Write(thing.Name + " " + thing.Root.Name);
        if (type.IsAssignableTo(typeof(Collider)))
            return Collider(type);
        var component = new JObject { ["type"] = ProgramTypes.NameOf(type) };
        if (type == typeof(Animator) && _catalog.Controllers.Find(thing, _sketch.Path) is { } controller)
            component["controller"] = controller;
        else if (type == typeof(UiRect))
            component["sizeDelta"] = new JArray(2 * _height, _height);
        else if (type.IsAssignableTo(typeof(RichText)))
            WriteText(component, thing);
        else if (type == typeof(SpriteRenderer))
            WriteSprite(component, thing);
        else if (type == typeof(MeshRenderer) && !thing.Is("worldText", "textMesh"))
        {
            component["mesh"] = "Shapes/Quad";
            component["sharedMaterial"] = "Looks/Paint/" + (Names.HasWord(thing.Name, Shadows) ? "grey" : "cream");
        }

        return component;
    }

    private void WriteText(JObject component, SketchObject thing)
    {
        component["text"] = Names.Sentence(Names.Words(thing.Name).Where(static word => word is not ("text" or "label" or "content")).DefaultIfEmpty("abc"));
        component["font"] = Font;
        component["fontSize"] = MathF.Round(FontSizePerMetre * _height, 2);
        component["alignment"] = nameof(UiAlignment.MiddleCentre);
        component["colour"] = _catalog.Colours["ink"].ToHex();
    }

    private void WriteSprite(JObject component, SketchObject thing)
    {
        var isBehind = IsBehind(thing);
        component["sprite"] = isBehind ? "Looks/Board" : _catalog.Pictures.Find(thing.Name) ?? _catalog.Pictures.Find(thing.Root.Name) ?? "Looks/Board";
        if (isBehind)
            component["colour"] = Color.Lerp(_catalog.Colours.For(thing.Root.Name), Color.White, BehindLightening).ToHex();
        component["sortingOrder"] = thing.Parent == null ? 0 : thing.Parent.Children.IndexOf(thing) + (isBehind ? 0 : FrontOrder);
    }

    private static bool IsBehind(SketchObject thing) =>
        Names.Words(thing.Name).Any(static word => word is "bg" or "background" or "card" or "back" or "circle" or "board" or "renderer");

    private JObject Collider(Type type)
    {
        var component = new JObject { ["type"] = type.Name };
        if (type == typeof(BoxCollider))
        {
            component["centre"] = Three(new Vector3(0, _height / 2, 0));
            component["size"] = Three(new Vector3(_height, _height, MathF.Min(_height, MaxBoxDepth)));
        }
        else if (type == typeof(SphereCollider))
        {
            component["centre"] = Three(new Vector3(0, _height / 2, 0));
            component["radius"] = _height / 2;
        }
        else if (type == typeof(CapsuleCollider))
        {
            component["centre"] = Three(new Vector3(0, _height / 2, 0));
            component["radius"] = _height * CapsuleRadius;
            component["height"] = _height;
        }

        return component;
    }

    /// <summary>The first model that is named after a word of the name or the hint, as a path below <c>content/models</c>.</summary>
    private string? FindModel() =>
        Names.Words(Root.Name).Concat(Names.Words(_hint ?? "")).Select(static word => char.ToUpperInvariant(word[0]) + word[1..])
            .SelectMany(static word => ModelFolders.Select(folder => $"{folder}/{word}"))
            .FirstOrDefault(model => _catalog.Context.Exists($"models/{model}.model.json"));

    private JObject? Model()
    {
        if (FindModel() is not { } model)
            return null;
        var material = new Models.ModelReader(_catalog.Context).MaterialOf(model);
        // World objects face along z, but models without a rig face the other way.
        return new JObject { ["name"] = "Model", ["rotation"] = new JArray(0, 180, 0), ["components"] = new JArray(Mesh("Models/" + model, material)) };
    }

    /// <summary>An object that shows a picture.</summary>
    private JObject Card(bool isBackdrop)
    {
        var scale = _height / (isBackdrop ? SkyHeight : PictureHeight);
        var renderer = new JObject { ["type"] = nameof(SpriteRenderer), ["sprite"] = isBackdrop ? "Looks/Sky" : FindPicture(Root.Name, _hint) };
        if (isBackdrop)
            renderer["sortingOrder"] = -100;
        else
            renderer["sharedMaterial"] = "Looks/Sticker";
        return new JObject
        {
            ["name"] = "Card",
            // World objects face along z, but sprites are visible from the other side.
            ["rotation"] = new JArray(0, isBackdrop ? 0 : 180, 0),
            ["position"] = Three(new Vector3(0, isBackdrop ? 0 : _height / 2, 0)),
            ["scale"] = MathF.Round(scale, 3),
            ["components"] = new JArray(renderer),
        };
    }

    private string FindPicture(string name, string? hint)
    {
        var isHintOneWord = hint != null && !hint.Contains(' ');
        if (isHintOneWord)
            return _catalog.Pictures.Match(hint!) ?? LetterOf(hint!);
        return _catalog.Pictures.Find(name) ?? (hint == null ? null : _catalog.Pictures.Find(hint)) ?? LetterOf(name);
    }

    /// <summary>The animator controller that moves the card of a word in a way that suits the word.</summary>
    private string PresentationOf(string? word)
    {
        const string Folder = "Activities/AlphabetPhonics/Alphabet/";
        var line = TableLines.Read(_catalog.Context, "rules/presents.tsv").FirstOrDefault(line => line.Cells[1].Split(' ').Contains(word));
        return Folder + (line.Cells?[0] ?? "Swing");
    }

    private static string LetterOf(string word) => "Looks/Letters/" + char.ToUpperInvariant(word[0]);

    /// <summary>A simple figure in the shape of a bean, with eyes, hands and feet.</summary>
    private JObject Figure(string name)
    {
        var colour = _catalog.Colours.NameFor(name);
        var figure = new JObject { ["name"] = "Bean", ["scale"] = _height };
        AddBall("Body", colour, new Vector3(0, 0.5f, 0), new Vector3(0.66f, 1, 0.6f));
        AddBall("Belly", "cream", new Vector3(0, 0.38f, 0.1f), new Vector3(0.44f, 0.56f, 0.44f));
        foreach (var side in new[] { -1, 1 })
        {
            AddBall("Eye", "white", new Vector3(0.12f * side, 0.72f, 0.21f), new Vector3(0.17f, 0.2f, 0.14f));
            AddBall("Pupil", "ink", new Vector3(0.115f * side, 0.72f, 0.275f), new Vector3(0.09f, 0.11f, 0.05f));
            AddBall("Foot", colour, new Vector3(0.16f * side, 0.05f, 0.08f), new Vector3(0.22f, 0.12f, 0.3f));
            AddBall("Hand", colour, new Vector3(0.35f * side, 0.45f, 0.08f), new Vector3(0.15f, 0.24f, 0.17f));
        }

        return figure;

        void AddBall(string part, string paint, Vector3 place, Vector3 size) => Add(figure, new JObject
        {
            ["name"] = part,
            ["position"] = Three(place),
            ["scale"] = Three(size),
            ["components"] = new JArray(Mesh("Shapes/Ball", "Looks/Paint/" + paint)),
        });
    }

    private static JObject Mesh(string mesh, string material) => new() { ["type"] = nameof(MeshRenderer), ["mesh"] = mesh, ["sharedMaterial"] = material };

    private static void Add(JObject source, JObject child)
    {
        if (source["children"] is not JArray children)
        {
            children = [];
            source["children"] = children;
        }

        children.Add(child);
    }
}
