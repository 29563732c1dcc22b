using System;
using System.Collections;
using GameEngine;

namespace Gallery;

/// <summary>Calls a scene back in every frame.</summary>
internal sealed class FrameCall : ScriptComponent
{
    private Action? _call;

    public static void Add(Action call) => new SceneObject("Frames").Add<FrameCall>()._call = call;

    /// <summary>Takes one step a frame, for as long as the scene lasts that is active now.</summary>
    public static void Run(IEnumerator steps) => new SceneObject("Steps").Add<FrameCall>().StartRoutine(steps);

    protected override void EachFrame() => _call?.Invoke();
}
