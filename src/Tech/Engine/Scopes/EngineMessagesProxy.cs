using System;
using GameEngine;
using Tech.General;

namespace Tech.Engine;

/// <summary>Forwards the engine's per-frame and application callbacks to the program as events.</summary>
/// <remarks>Handlers run in subscription order, which therefore defines the order of work in a frame.</remarks>
public sealed class EngineMessagesProxy : ScriptComponent
{
    private bool _hasFocus;

    public event Action? OnLateUpdate;

    public event Action? OnUpdate;

    public event Action? ApplicationQuitting;

    /// <summary>Raised with true when the program is paused, and with false when it resumes.</summary>
    public event Action<bool>? ApplicationPausing;

    /// <summary>Raised with whether the program has the focus, when that changes.</summary>
    public event Action<bool>? ApplicationFocusChanged;

    /// <summary>The live proxy; null until <see cref="Initialise"/>.</summary>
    public static EngineMessagesProxy Instance { get; set; } = null!;

    public static void Initialise()
    {
        Assert.True(Instance == null, "Attempting to initialise EngineMessagesProxy when it has already been initialised!");
        new SceneObject("Engine Messages Proxy").Add<EngineMessagesProxy>();
    }

    protected override void Wake()
    {
        _hasFocus = true;
        if (Instance != null)
        {
            Destroy();
            return;
        }

        Instance = this;
        Scenes.Keep(SceneObject);
    }

    protected override void EachFrame() => OnUpdate?.Invoke();

    protected override void EachFrameLate() => OnLateUpdate?.Invoke();

    protected override void AppPaused(bool paused) => ApplicationPausing?.Invoke(paused);

    protected override void AppQuitting() => ApplicationQuitting?.Invoke();

    protected override void AppFocused(bool focused)
    {
        if (focused == _hasFocus)
            return;
        _hasFocus = focused;
        ApplicationFocusChanged?.Invoke(focused);
    }
}
