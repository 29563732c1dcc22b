namespace Client.UIs.DebugMenu;

/// <summary>One entry of the debug menu's back history.</summary>
/// <param name="page">The index of the group of nine elements that was showing.</param>
/// <param name="state">The menu page.</param>
public readonly record struct NavigationState(int page, MenuState state);
