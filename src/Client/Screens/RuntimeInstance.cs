using GameEngine;
using Tech.Engine;

namespace Client.Screens;

/// <summary>Holds the root scope of the running edition, which owns everything that lasts until the program restarts.</summary>
public static class RuntimeInstance
{
    private static Scope? _runtime;

    /// <summary>The root scope, or null before the first runtime has been created. In the editor it is the editor's own scope.</summary>
    public static Scope? Runtime
    {
        get => Application.IsEditor ? EditorScope.Instance : _runtime;
        set => _runtime = value;
    }

    public static void SetRuntime(Scope runtime) => Runtime = runtime;
}
