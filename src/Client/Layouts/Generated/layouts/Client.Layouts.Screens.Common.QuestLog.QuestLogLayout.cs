///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.QuestLog.QuestLogLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.QuestLog;

/// <summary>
/// Binds nothing: the constructor accepts a root scene object, makes no lookups in it and does not
/// keep it.
/// </summary>
public class QuestLogLayout
{
	public QuestLogLayout(global::GameEngine.SceneObject root)
	{
	}
}
