///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names UI pieces shared between screens; the related child namespace is spelled Common_ because
/// C# forbids a type and a namespace with the same full name.
/// </summary>
public enum Common
{
	CloudTransition,
	CommonUI,
	Crown,
	CultureDisplayButton,
	DebriefPopup,
	EffortMeter,
	FastTravel,
	InGameMenu,
	LevelUpPrefab,
	NPCPrompt,
	QuestLog,
	QuestLogEntry,
	StickerProgressionBar,
	WorldMap,
}
