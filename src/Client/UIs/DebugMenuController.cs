using GameEngine;

namespace Client.UIs;

/// <summary>The menu of the developers. It has no pages yet.</summary>
public sealed class DebugMenuController : ScriptComponent
{
    public new static bool Enabled { get; set; }
}
