using System;

namespace Client.UIs.DebugMenu;

/// <summary>One thing that the user could do at a decision point.</summary>
/// <param name="action">Performs the action exactly as the user's input would.</param>
/// <param name="isCorrect">Whether the action is a correct answer.</param>
public sealed class AutomationAction(Action action, bool isCorrect)
{
    public Action Action { get; } = action;

    public bool IsCorrect { get; } = isCorrect;
}
