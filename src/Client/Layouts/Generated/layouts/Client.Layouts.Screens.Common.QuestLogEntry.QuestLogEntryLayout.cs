///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.QuestLogEntry.QuestLogEntryLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.QuestLogEntry;

/// <summary>
/// Binds nothing: the constructor accepts a root scene object but performs no lookups on it, and
/// the class has no properties.
/// </summary>
public class QuestLogEntryLayout
{
	public QuestLogEntryLayout(global::GameEngine.SceneObject root)
	{
	}
}
