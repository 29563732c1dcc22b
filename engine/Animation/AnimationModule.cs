using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Updates all animators: first their states, events and transitions, then their poses.</summary>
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
        // Animators that a pose activates are too late for this pass.
        _new.Clear();
        ForEach(_animators, static (_, animator) => animator.ApplyPose());
    }

    /// <summary>Poses animators that were activated after the animation pass, so that they never appear in their template's pose.</summary>
    public override void LayOut()
    {
        if (_new.Count == 0)
            return;
        ForEach(_new, static (_, animator) => animator.ApplyPose());
        _new.Clear();
    }

    // Iterates over a snapshot, because events and active flags can create and destroy animators.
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
