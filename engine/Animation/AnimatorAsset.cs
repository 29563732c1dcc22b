using System.Collections.Generic;

namespace GameEngine;

/// <summary>An animator controller: layers of named states, their clips, and the transitions between them.</summary>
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

    /// <summary>All clips of all states, each listed once. The clips of the first layer's default state come first.</summary>
    public IReadOnlyList<AnimationClip> Clips { get; }

    /// <summary>The properties that the clips animate.</summary>
    internal ClipSet Set => _set ??= new ClipSet(Clips);

    private static List<AnimationClip> PlayedClips(IReadOnlyList<AnimatorLayer> layers)
    {
        var clips = new List<AnimationClip>();
        foreach (var layer in layers)
        {
            layer.Default.Motion?.CollectClips(clips);
            foreach (var state in layer.States)
                state.Motion?.CollectClips(clips);
        }

        return clips;
    }
}
