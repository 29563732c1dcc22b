using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Makes controllers, clips and rigs from the sources in content/animation.</summary>
/// <param name="read">Reads a source file below that folder, or returns null.</param>
public sealed class AnimationLibrary(Func<string, JObject?> read)
{
    private readonly Dictionary<string, Rig> _rigs = [];
    private readonly Dictionary<string, JObject> _clipFiles = [];
    private readonly Dictionary<(string, string), AnimationClip> _clips = [];

    private FaceMotion Faces => field ??= new FaceMotion(read("faces.json"));

    /// <summary>The rig of that name, with all that it takes from those that it is like.</summary>
    public Rig Rig(string name)
    {
        if (!_rigs.TryGetValue(name, out var rig))
            _rigs[name] = rig = new Rig(name, [.. RigSources.Chain(read, name).Select(static layer => layer.Source)]);
        return rig;
    }

    /// <summary>A clip of a rig, or of a controller whose thing has none; null if there is no such clip.</summary>
    public AnimationClip? Clip(string owner, string name, Rig? rig)
    {
        if (_clips.TryGetValue((owner, name), out var known))
            return known;
        if (Source(owner, name) is not { } source)
            return null;
        return _clips[(owner, name)] = ClipCompiler.Compile(name, source, rig, Faces);
    }

    /// <summary>The source of a clip, hand-made or planned; null if there is no such clip.</summary>
    public JObject? Source(string owner, string name)
    {
        if (!_clipFiles.TryGetValue(owner, out var file))
            _clipFiles[owner] = file = SourceMerge.Entries(read($"generated/clips/{owner}.json"), read($"clips/{owner}.json"));
        return file[name] as JObject;
    }

    /// <summary>Makes a clip of a rig from a source that stands in no file.</summary>
    public AnimationClip Compile(string rig, string name, JObject source) => ClipCompiler.Compile(name, source, Rig(rig), Faces);

    /// <summary>The clip that others than controllers name with its owner, as in "Kid/Wave_1"; null if there is none.</summary>
    public AnimationClip? Clip(string path)
    {
        if (path.LastIndexOf('/') is not (> 0 and var slash))
            return null;
        var owner = path[..slash];
        return Clip(owner, path[(slash + 1)..], read($"rigs/{owner}.json") == null ? null : Rig(owner));
    }

    /// <summary>The controller at a path below "controllers", with its clips.</summary>
    public AnimatorAsset Controller(string path)
    {
        var source = SourceMerge.Controllers(read($"generated/controllers/{path}.json"), read($"controllers/{path}.json"))
            ?? throw new FormatException($"there is no controller \"{path}\"");
        var name = path[(path.LastIndexOf('/') + 1)..];
        var rig = (string?)source["rig"] is { } rigName ? Rig(rigName) : null;
        return new ControllerCompiler(clip => Clip(rig?.Name ?? path, clip, rig)).Compile(name, source);
    }
}
