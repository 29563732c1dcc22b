///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens;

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
