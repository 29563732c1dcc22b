using GameEngine;
using Tech.Engine;

namespace Client.Screens;

/// <summary>Knows the screen under which everything lives that lasts from entering the program to the next restart.</summary>
public static class RuntimeInstance
{
    private static Scope? _runtime;

    /// <summary>None before the first runtime was made. Tools get the scope of the editor.</summary>
    public static Scope? Runtime
    {
        get => Application.IsEditor ? EditorScope.Instance : _runtime;
        set => _runtime = value;
    }

    public static void SetRuntime(Scope runtime) => Runtime = runtime;
}
