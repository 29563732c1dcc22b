using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Compiles controllers, clips and rigs from their sources in content/animation.</summary>
/// <param name="read">Reads a file below content/animation; returns null if it does not exist.</param>
public sealed class AnimationLibrary(Func<string, JObject?> read)
{
    private readonly Dictionary<string, Rig> _rigs = [];
    private readonly Dictionary<string, JObject> _clipFiles = [];
    private readonly Dictionary<(string, string), AnimationClip> _clips = [];

    private FaceMotion Faces => field ??= new FaceMotion(read("faces.json"));

    /// <summary>The rig of that name, including everything that it inherits.</summary>
    public Rig Rig(string name)
    {
        if (!_rigs.TryGetValue(name, out var rig))
        {
            rig = new Rig(name, [.. RigSources.Chain(read, name).Select(static layer => layer.Source)]);
            _rigs[name] = rig;
        }

        return rig;
    }

    /// <summary>Compiles a clip; returns null if there is no such clip.</summary>
    /// <param name="owner">The name of the rig, or the path of the controller for an object without a rig.</param>
    public AnimationClip? Clip(string owner, string name, Rig? rig)
    {
        if (_clips.TryGetValue((owner, name), out var known))
            return known;
        if (Source(owner, name) is not { } source)
            return null;
        try
        {
            return _clips[(owner, name)] = ClipCompiler.Compile(name, source, rig, Faces);
        }
        catch (FormatException fault)
        {
            var written = read($"clips/{owner}.json")?[name];
            var folder = written == null ? "generated/clips" : "clips";
            throw new ContentException(fault.Message, $"animation/{folder}/{owner}.json", written?.Line ?? 0, name);
        }
    }

    /// <summary>The hand-written or generated source of a clip; null if there is no such clip.</summary>
    public JObject? Source(string owner, string name)
    {
        if (!_clipFiles.TryGetValue(owner, out var file))
        {
            file = SourceMerge.Entries(read($"generated/clips/{owner}.json"), read($"clips/{owner}.json"));
            _clipFiles[owner] = file;
        }

        return file[name] as JObject;
    }

    /// <summary>Compiles a clip of a rig from a source that is not in any file.</summary>
    public AnimationClip Compile(string rig, string name, JObject source) => ClipCompiler.Compile(name, source, Rig(rig), Faces);

    /// <summary>The clip with a path that begins with its owner, such as "Kid/Wave_1"; null if there is no such clip.</summary>
    public AnimationClip? Clip(string path)
    {
        if (path.LastIndexOf('/') is not (> 0 and var slash))
            return null;
        var owner = path[..slash];
        return Clip(owner, path[(slash + 1)..], read($"rigs/{owner}.json") == null ? null : Rig(owner));
    }

    /// <summary>Compiles the controller at a path below "controllers", with its clips.</summary>
    public AnimatorAsset Controller(string path)
    {
        var source = SourceMerge.Controllers(read($"generated/controllers/{path}.json"), read($"controllers/{path}.json"))
            ?? throw new FormatException($"there is no controller \"{path}\"");
        var name = PathHelper.GetFileName(path);
        var rig = (string?)source["rig"] is { } rigName ? Rig(rigName) : null;
        return new ControllerCompiler(clip => Clip(rig?.Name ?? path, clip, rig)).Compile(name, source);
    }
}
