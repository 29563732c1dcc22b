using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Calls the Begin, per-frame and application hooks of all components, the per-frame hooks in the order of creation.</summary>
internal sealed class ScriptRunner
{
    private readonly ScriptList _eachFrame = new(static script => script.CallEachFrame());
    private readonly ScriptList _eachFrameLate = new(static script => script.CallEachFrameLate());
    private readonly ScriptList _eachPhysicsStep = new(static script => script.CallEachPhysicsStep());
    private readonly ScriptList _paintGui = new(static script =>
    {
        GuiModule.Current.Begin(script);
        script.CallPaintGui();
    });
    private readonly List<ScriptComponent> _application = [];
    private readonly List<ScriptComponent> _beginning = [];

    /// <summary>Whether any component takes part in the immediate-mode GUI.</summary>
    public bool PaintsGui => _paintGui.Count > 0;

    /// <summary>The number of live components that handle pointer events on colliders.</summary>
    public int ColliderPointerCount { get; set; }

    public void Add(ScriptComponent script)
    {
        var hooks = script.Hooks;
        if (hooks.EachFrame)
            _eachFrame.Add(script);
        if (hooks.EachFrameLate)
            _eachFrameLate.Add(script);
        if (hooks.EachPhysicsStep)
            _eachPhysicsStep.Add(script);
        if (hooks.PaintGui)
            _paintGui.Add(script);
        if (!hooks.Application)
            return;
        // Prune here, because these hooks may not be called for hours.
        _application.RemoveAll(static script => script.IsDestroyed);
        _application.Add(script);
    }

    public void QueueBegin(ScriptComponent script) => _beginning.Add(script);

    /// <summary>Begins all waiting components, including any that their hooks add.</summary>
    public void BeginNew()
    {
        for (var i = 0; i < _beginning.Count; i++)
        {
            var script = _beginning[i];
            // A component that was deactivated before its first frame begins when it is next activated.
            if (script.HasBegun || !script.IsLive)
                continue;
            script.HasBegun = true;
            Call(script, static component => component.CallBegin());
        }

        _beginning.Clear();
    }

    public void EachFrame() => _eachFrame.CallAll();

    public void EachFrameLate() => _eachFrameLate.CallAll();

    public void EachPhysicsStep() => _eachPhysicsStep.CallAll();

    public void PaintGui() => _paintGui.CallAll();

    public void CallPaused(bool paused) => CallApplicationHook(script => script.CallAppPaused(paused));

    public void CallFocused(bool focused) => CallApplicationHook(script => script.CallAppFocused(focused));

    public void CallQuitting() => CallApplicationHook(static script => script.CallAppQuitting());

    internal static void Call(ScriptComponent script, Action<ScriptComponent> hook)
    {
        try
        {
            hook(script);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, script);
        }
    }

    private void CallApplicationHook(Action<ScriptComponent> hook)
    {
        foreach (var script in _application.ToArray())
        {
            if (script.IsLive)
                Call(script, hook);
        }
    }
}
