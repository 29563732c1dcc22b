using GameEngine;

namespace Tech.Engine;

/// <summary>Operations on the program's window.</summary>
public static class WindowsHelper
{
    public static void MinimiseWindow() => Window.Minimise();
}
