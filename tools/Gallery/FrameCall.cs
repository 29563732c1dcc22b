using System;
using System.Collections;
using GameEngine;

namespace Gallery;

/// <summary>Runs the code of a gallery scene in every frame.</summary>
internal sealed class FrameCall : ScriptComponent
{
    private Action? _call;

    public static void Add(Action call) => new SceneObject("Frames").Add<FrameCall>()._call = call;

    /// <summary>Runs a routine, one step in each frame, until the currently active scene is unloaded.</summary>
    public static void Run(IEnumerator steps) => new SceneObject("Steps").Add<FrameCall>().StartRoutine(steps);

    protected override void EachFrame() => _call?.Invoke();
}
