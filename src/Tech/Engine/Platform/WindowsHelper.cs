using GameEngine;

namespace Tech.Engine;

/// <summary>What the program does with its window.</summary>
public static class WindowsHelper
{
    public static void MinimiseWindow() => Window.Minimise();
}
