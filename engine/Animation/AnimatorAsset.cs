using System.Collections.Generic;

namespace GameEngine;

/// <summary>What an animator can do: layers of named states, the clips that they play, and the ways between them.</summary>
public sealed class AnimatorAsset : EngineObject
{
    private ClipSet? _set;

    public AnimatorAsset(string name, IReadOnlyList<AnimatorLayer> layers, IReadOnlyList<AnimatorParameter>? parameters = null) : base(name)
    {
        Layers = layers;
        Parameters = parameters ?? [];
        Clips = PlayedClips(layers);
    }

    public IReadOnlyList<AnimatorLayer> Layers { get; }

    public IReadOnlyList<AnimatorParameter> Parameters { get; }

    /// <summary>All clips that a state plays, each once; the first clip of the default state comes first.</summary>
    public IReadOnlyList<AnimationClip> Clips { get; }

    /// <summary>All values that the clips move.</summary>
    internal ClipSet Set => _set ??= new ClipSet(Clips);

    private static List<AnimationClip> PlayedClips(IReadOnlyList<AnimatorLayer> layers)
    {
        var clips = new List<AnimationClip>();
        foreach (var layer in layers)
        {
            layer.Default.Motion?.Collect(clips);
            foreach (var state in layer.States)
                state.Motion?.Collect(clips);
        }

        return clips;
    }
}
