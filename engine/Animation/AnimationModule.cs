using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Runs all animators: first the states, events and ways of each, then all pictures.</summary>
internal sealed class AnimationModule : FrameModule
{
    private readonly List<Animator> _animators = [];
    private readonly List<Animator> _new = [];
    private readonly List<ClipEvent> _passed = [];
    private Animator[] _running = [];

    public static AnimationModule Current { get; private set; } = null!;

    public override void Start(EngineHost host)
    {
        Current = this;
        ContentPack.Register<AnimationClip>(AnimatorFormat.ReadClip, static path => new AnimationClip(PackPath.NameOf(path)));
        AuthoredValues.Register(CurveFormat.Read);
        ContentPack.Register<AnimatorAsset>(AnimatorFormat.ReadController, static path =>
            new AnimatorAsset(PackPath.NameOf(path), [new AnimatorLayer("Base", [new AnimatorState("Default")])]));
    }

    public void Add(Animator animator)
    {
        _animators.Add(animator);
        _new.Add(animator);
    }

    public void Remove(Animator animator)
    {
        _animators.Remove(animator);
        _new.Remove(animator);
    }

    public override void RunAnimators()
    {
        ForEach(_animators, static (module, animator) => animator.Advance(Clock.Delta, module._passed));
        // Who is shown by a picture comes too late for this round.
        _new.Clear();
        ForEach(_animators, static (_, animator) => animator.WritePicture());
    }

    /// <summary>Who was shown after the animators' turn must not be seen in the pose of its template.</summary>
    public override void LayOut()
    {
        if (_new.Count == 0)
            return;
        ForEach(_new, static (_, animator) => animator.WritePicture());
        _new.Clear();
    }

    // Events and switches build and destroy whole interfaces: the walk stays on what was there.
    private void ForEach(List<Animator> animators, Action<AnimationModule, Animator> work)
    {
        var count = animators.Count;
        if (_running.Length < count)
            _running = new Animator[count * 2];
        animators.CopyTo(_running);
        for (var i = 0; i < count; i++)
        {
            if (!_running[i].IsLive)
                continue;
            try
            {
                work(this, _running[i]);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, _running[i]);
            }
        }

        Array.Clear(_running, 0, count);
    }
}
