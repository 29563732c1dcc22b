using System.Collections.Generic;

namespace GameEngine;

/// <summary>The pose that a timeline track applies to an animator instead of its states.</summary>
internal sealed class TrackPose(IReadOnlyList<AnimationClip> clips)
{
    private readonly List<PoseInput> _playing = [];
    private AnimatorAsset? _controller;
    private ClipSet? _set;
    private AnimationClip[] _shown = [];

    /// <summary>The track's weight in the final pose.</summary>
    public float Weight { get; private set; }

    /// <summary>The events passed since the animator's last update.</summary>
    public List<ClipEvent> Passed { get; } = [];

    /// <summary>The clips that are shown now, in the order of the track.</summary>
    public IReadOnlyList<AnimationClip> Shown => _shown;

    /// <summary>Returns the properties of the track's clips combined with those of the animator's controller.</summary>
    public ClipSet SetFor(AnimatorAsset? controller)
    {
        if (_set != null && _controller == controller)
            return _set;
        _controller = controller;
        return _set = new ClipSet([.. clips, .. controller?.Clips ?? []]);
    }

    public void Show(PoseInput[] playing)
    {
        _playing.Clear();
        Weight = 0;
        foreach (var input in playing)
        {
            if (input.Clip == null || input.Weight <= 0)
                continue;
            _playing.Add(input);
            Weight += input.Weight;
        }

        if (!IsUpToDate())
            _shown = _playing.ConvertAll(static input => input.Clip!).ToArray();
    }

    public void Sample(ClipSet set, Pose pose)
    {
        foreach (var input in _playing)
            set.Sample(input.Clip!, input.Clip!.Within(input.Time), pose, input.Weight);
    }

    private bool IsUpToDate()
    {
        if (_shown.Length != _playing.Count)
            return false;
        for (var i = 0; i < _shown.Length; i++)
        {
            if (_shown[i] != _playing[i].Clip)
                return false;
        }

        return true;
    }
}
