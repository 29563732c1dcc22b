using System.Collections.Generic;

namespace GameEngine;

/// <summary>Runs all animators: first each one's states, events and ways, then all pictures.</summary>
internal sealed class AnimationModule : FrameModule
{
    private static AnimationModule? _current;

    private readonly List<Animator> _animators = [];
    private Animator[] _running = [];

    public static AnimationModule Current => _current!;

    public override void Start(EngineHost host) => _current = this;

    public override void Stop() => _current = null;

    public void Add(Animator animator) => _animators.Add(animator);

    public void Remove(Animator animator) => _animators.Remove(animator);

    public override void RunAnimators()
    {
        // Event handlers build and destroy whole interfaces: the walk stays on what was there.
        var count = _animators.Count;
        if (_running.Length < count)
            _running = new Animator[count * 2];
        _animators.CopyTo(_running);
        for (var i = 0; i < count; i++)
        {
            if (_running[i].IsLive)
                _running[i].Advance(Clock.Delta);
        }

        System.Array.Clear(_running, 0, count);
    }
}
