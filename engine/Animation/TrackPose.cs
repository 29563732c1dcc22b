using System.Collections.Generic;

namespace GameEngine;

/// <summary>The pose that a timeline's <see cref="AnimationTrack"/> blends over the states of an animator.</summary>
internal sealed class TrackPose(IReadOnlyList<AnimationClip> clips)
{
    private readonly List<PoseInput> _inputs = [];
    private AnimatorAsset? _controller;
    private ClipSet? _set;
    private AnimationClip[] _clips = [];

    /// <summary>The total weight of the current clips.</summary>
    public float Weight { get; private set; }

    /// <summary>The events that were passed since the animator's last update.</summary>
    public List<ClipEvent> PassedEvents { get; } = [];

    /// <summary>The current clips, in the order of the track.</summary>
    public IReadOnlyList<AnimationClip> Clips => _clips;

    /// <summary>Returns the properties of the track's clips combined with those of the animator's controller.</summary>
    public ClipSet SetFor(AnimatorAsset? controller)
    {
        if (_set != null && _controller == controller)
            return _set;
        _controller = controller;
        _set = new ClipSet([.. clips, .. controller?.Clips ?? []]);
        return _set;
    }

    /// <summary>Sets the clips with their current times and weights.</summary>
    public void SetInputs(PoseInput[] inputs)
    {
        _inputs.Clear();
        Weight = 0;
        foreach (var input in inputs)
        {
            if (input.Clip == null || input.Weight <= 0)
                continue;
            _inputs.Add(input);
            Weight += input.Weight;
        }

        _clips = ClipArray.Update(_clips, _inputs, static input => input.Clip!);
    }

    public void Sample(ClipSet set, Pose pose)
    {
        foreach (var input in _inputs)
            set.Sample(input.Clip!, input.Clip!.TimeInClip(input.Time), pose, input.Weight);
    }
}
