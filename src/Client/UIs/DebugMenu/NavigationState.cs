namespace Client.UIs.DebugMenu;

/// <summary>One entry of the debug menu's back history.</summary>
/// <param name="page">Which group of nine elements was showing, from 0.</param>
/// <param name="state">The menu page.</param>
public readonly record struct NavigationState(int page, MenuState state);
