using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Updates all animators. First it advances their states, events and transitions, and then it applies their poses.</summary>
internal sealed class AnimationModule : FrameModule
{
    private readonly List<Animator> _animators = [];
    private readonly List<Animator> _newAnimators = [];
    private readonly List<ClipEvent> _passedEvents = [];
    private Animator[] _snapshot = [];

    public static AnimationModule Current { get; private set; } = null!;

    public override void Start(EngineHost host)
    {
        Current = this;
        ContentPack.Register<AnimationClip>(AnimatorFormat.ReadClip, static path => new AnimationClip(PackPath.NameOf(path)));
        AuthoredValues.Register(CurveFormat.Read);
        ContentPack.Register<AnimatorAsset>(AnimatorFormat.ReadController, static path =>
            new AnimatorAsset(PackPath.NameOf(path), [new AnimatorLayer("Base", [new AnimatorState(AnimatorState.DefaultName)])]));
    }

    public void Add(Animator animator)
    {
        _animators.Add(animator);
        _newAnimators.Add(animator);
    }

    public void Remove(Animator animator)
    {
        _animators.Remove(animator);
        _newAnimators.Remove(animator);
    }

    public override void RunAnimators()
    {
        ForEach(_animators, static (module, animator) => animator.Advance(Clock.Delta, module._passedEvents));
        // From here on, the list collects animators that are activated too late for this pass.
        _newAnimators.Clear();
        ForEach(_animators, static (_, animator) => animator.ApplyPose());
    }

    /// <summary>Poses animators that were activated after the animation pass, so that they never appear in their template's pose.</summary>
    public override void LayOut()
    {
        // A pose can activate further animators, which then wait in the list, too.
        while (_newAnimators.Count > 0)
        {
            var animator = _newAnimators[0];
            _newAnimators.RemoveAt(0);
            Call(animator, static (_, animator) => animator.ApplyPose());
        }
    }

    // Iterates over a snapshot, because animations can create, activate and destroy animators.
    private void ForEach(List<Animator> animators, Action<AnimationModule, Animator> work)
    {
        var count = animators.Count;
        if (_snapshot.Length < count)
            _snapshot = new Animator[count * 2];
        animators.CopyTo(_snapshot);
        for (var i = 0; i < count; i++)
        {
            if (_snapshot[i].IsLive)
                Call(_snapshot[i], work);
        }

        Array.Clear(_snapshot, 0, count);
    }

    private void Call(Animator animator, Action<AnimationModule, Animator> work)
    {
        try
        {
            work(this, animator);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, animator);
        }
    }
}
